// Icons in two tones, from the game-icons set.
import { createRequire } from 'node:module';
import { Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import type { Color } from './numbers.ts';

type Set = { icons: Record<string, { body: string }> };
let set: Set['icons'] | undefined;
const icons = (): Set['icons'] => {
  // 6 MB: read by whoever draws the first icon.
  set ??= (createRequire(import.meta.url)('@iconify-json/game-icons/icons.json') as Set).icons;
  return set;
};
export const isIcon = (name: string): boolean => Object.hasOwn(icons(), name);

const paths = new Map<string, Path2D>();
function path(name: string): Path2D {
  let found = paths.get(name);
  if (!found) {
    const body = icons()[name]?.body ?? '';
    found = new Path2D([...body.matchAll(/ d="([^"]+)"/g)].map(([, d]) => d).join(' '));
    paths.set(name, found);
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
  ['heart blood health standing', '#ffd9cf', '#e2483a'],
  ['potion flask water drop ice', '#e6f8ff', '#3f9be0'],
  ['fire flame candle comet flag', '#fff0b0', '#f0692a'],
  ['lightning soul ghost magic', '#f6ecff', '#9a72e8'],
  ['lotus leaf tree snake emerald', '#ecffd0', '#55b04c'],
  ['scroll paper card map cloth', '#fffaf0', '#d3a970'],
  ['coin gold ring crown medal necklace', '#fff6c8', '#e3a32e'],
  ['crystal gem rune', '#f2fbff', '#49b6c8'],
  ['chest box bag boot leather tower', '#ffe6bd', '#b0713a'],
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
/** Icons from that size on have body. */
const ROUND_FROM = 30;
/** Fills the square with its corner at x, y. */
export function icon(g: SKRSContext2D, name: string, x: number, y: number, size: number, [from, to]: Tones, glow = 5): void {
  g.save();
  shade(g, 'rgba(0,0,0,.9)', glow, glow / 3);
  g.translate(x, y);
  g.scale(size / 512, size / 512);
  const ramp = g.createLinearGradient(0, 0, 0, 512);
  ramp.addColorStop(0, from);
  ramp.addColorStop(1, to);
  g.fillStyle = ramp;
  const shape = path(name);
  g.fill(shape);
  if (size >= ROUND_FROM) {
    // Light along its upper edges, shade along the lower ones.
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
  g.restore();
}
