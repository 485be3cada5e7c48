// Icons in two tones, from the game-icons set.
import { createRequire } from 'node:module';
import { Path2D, type SKRSContext2D, StrokeCap, StrokeJoin } from '@napi-rs/canvas';
import type { Color } from './numbers.ts';
import { OWN, type Part } from './ownIcons.ts';

export const FONT = '"Noto Sans CJK SC", "Noto Sans SC", sans-serif';

type Set = { icons: Record<string, { body: string }> };
let set: Set['icons'] | undefined;
const icons = (): Set['icons'] => {
  // 6 MB: read by whoever draws the first icon.
  set ??= (createRequire(import.meta.url)('@iconify-json/game-icons/icons.json') as Set).icons;
  return set;
};
export const isIcon = (name: string): boolean => Object.hasOwn(OWN, name) || Object.hasOwn(icons(), name);

const paths = new Map<string, Path2D>();
/** Of an icon of the set, or as it is written; a line's with its width. */
function path(shape: string, width = 0): Path2D {
  const key = `${shape}${width}`;
  let found = paths.get(key);
  if (!found) {
    const body = shape.startsWith('M') ? undefined : (icons()[shape]?.body ?? '');
    found = new Path2D(body === undefined ? shape : [...body.matchAll(/ d="([^"]+)"/g)].map(([, d]) => d).join(' '));
    if (width) found.stroke({ width, cap: StrokeCap.Round, join: StrokeJoin.Round });
    paths.set(key, found);
  }
  return found;
}

/** From above to below. */
export type Tones = readonly [from: Color, to: Color];
/** By quality: the ground of a cell, and its edge, which is also the lower tone of what lies in it. */
export const QUALITY: readonly Tones[] = [
  ['#6b6256', '#cfc6b4'],
  ['#2f7d32', '#7be07f'],
  ['#1e5fa8', '#7cc0ff'],
  ['#7a2fa0', '#d58cff'],
  ['#b0521c', '#ffb066'],
  ['#a81f1f', '#ff8a7a'],
  ['#9a7416', '#ffe27a'],
  ['#0f7a76', '#7affe6'],
  ['#96306a', '#ff9ad8'],
  ['#5a5f9a', '#dfe6ff'],
];
export const quality = (n: number): Tones => QUALITY[n] ?? (QUALITY[0] as Tones);

const THINGS: readonly (readonly [words: string, light: Color, dark: Color])[] = [
  ['pill', '#ffe3b8', '#b04a24'],
  ['heart blood health standing', '#ffd9cf', '#e2483a'],
  ['potion flask water drop ice', '#e6f8ff', '#3f9be0'],
  ['fire flame candle comet flag lamp', '#fff0b0', '#f0692a'],
  ['lightning soul ghost magic', '#f6ecff', '#9a72e8'],
  ['lotus leaf tree snake emerald', '#ecffd0', '#55b04c'],
  ['scroll paper card map cloth', '#fffaf0', '#d3a970'],
  ['coin gold ring crown medal necklace', '#fff6c8', '#e3a32e'],
  ['crystal gem rune', '#f2fbff', '#49b6c8'],
  ['chest box bag boot leather tower wood ruler', '#ffe6bd', '#b0713a'],
  [
    'wolf bear boar bull tiger lion fox deer horse dragon bird eagle raven spider crab fish beast paw claw fang tooth feather wing horn bone egg',
    '#fff3e0',
    '#c98a6a',
  ],
];
const STEEL: Tones = ['#ffffff', '#8ea3bd'];
/** A thing has the colours of what it is made of; the first line counts of which a word begins one of the name. */
export function thing(name: string): Tones {
  const parts = name.split('-');
  const [, light, dark] = THINGS.find(([words]) => words.split(' ').some((word) => parts.some((part) => part.startsWith(word)))) ?? [];
  return light && dark ? [light, dark] : STEEL;
}

/** How many pixels one of the drawing's units takes now: shadows and pictures within pictures do not grow by themselves. */
export const fineness = (g: SKRSContext2D): number => Math.hypot(g.getTransform().a, g.getTransform().b);
export function shade(g: SKRSContext2D, color: string, blur: number, down = 0): void {
  const fine = fineness(g);
  g.shadowColor = color;
  g.shadowBlur = blur * fine;
  g.shadowOffsetY = down * fine;
}
/** Light along its upper edges, shade along the lower ones. */
function round(g: SKRSContext2D, shape: Path2D): void {
  g.shadowColor = 'transparent';
  g.clip(shape);
  g.lineWidth = 22;
  for (const [ink, down] of [
    ['rgba(40,18,6,.5)', -8],
    ['rgba(255,255,255,.5)', 8],
  ] as const) {
    g.strokeStyle = ink;
    g.translate(0, down);
    g.stroke(shape);
    g.translate(0, -down);
  }
}
/** Icons from that size on have body. */
const ROUND_FROM = 30;
/** On the icon's square of 512. */
function lay(g: SKRSContext2D, [shape, ink, size = 0, x, y = 256]: Part, tones: Tones, rounded: boolean): void {
  const ramp = g.createLinearGradient(0, 0, 0, 512);
  for (const [i, color] of [ink ?? tones].flat().entries()) ramp.addColorStop(i, color);
  g.fillStyle = ramp;
  if (x !== undefined) {
    g.translate(x - size / 2, y - size / 2);
    g.scale(size / 512, size / 512);
  }
  if (shape.length === 1) {
    g.font = `bold 512px ${FONT}`;
    g.textAlign = 'center';
    g.textBaseline = 'middle';
    g.fillText(shape, 256, 256);
    return;
  }
  const drawn = path(shape, x === undefined ? size : 0);
  g.fill(drawn);
  if (rounded && typeof ink !== 'string') round(g, drawn);
}
/** Fills the square with its corner at x, y. */
export function icon(g: SKRSContext2D, name: string, x: number, y: number, size: number, tones: Tones, glow = 5): void {
  g.save();
  shade(g, 'rgba(0,0,0,.9)', glow, glow / 3);
  g.translate(x, y);
  g.scale(size / 512, size / 512);
  for (const part of OWN[name] ?? [[name] as const]) {
    g.save();
    lay(g, part, tones, size >= ROUND_FROM);
    g.restore();
    // Only what lies lowest throws a shadow.
    g.shadowColor = 'transparent';
  }
  g.restore();
}
