// Icons in two tones, from the game-icons set.
import { createRequire } from 'node:module';
import { Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import type { Color } from './numbers.ts';

/** What the set has only as things of another age, or with an arm that could be an arrow. Holes run the other way round. */
const OWN: Record<string, string> = {
  pill: 'M256 56a200 200 0 1 1 0 400a200 200 0 1 1 0-400zM233 126A132 132 0 0 0 125 244L167 232A92 92 0 0 1 225 170z',
  pills:
    'M256 38a112 112 0 1 1 0 224a112 112 0 1 1 0-224zM243 77A74 74 0 0 0 182 144L206 137A52 52 0 0 1 238 102zM138 244a112 112 0 1 1 0 224a112 112 0 1 1 0-224zM125 283A74 74 0 0 0 64 350L88 343A52 52 0 0 1 120 308zM374 244a112 112 0 1 1 0 224a112 112 0 1 1 0-224zM361 283A74 74 0 0 0 300 350L324 343A52 52 0 0 1 356 308z',
  ruler:
    'M10 420L92 502L127 467L91 430L99 421L136 458L170 424L149 403L157 395L178 416L212 382L191 361L199 352L221 373L255 339L218 303L226 294L263 331L297 297L276 276L284 267L305 289L339 255L318 233L327 225L348 246L382 212L345 175L354 167L390 204L424 170L403 149L412 140L433 161L467 127L446 106L454 98L475 119L502 92L420 10z',
  pointing:
    'M218 72a38 38 0 0 1 76 0V214a34 34 0 0 1 64 8a34 34 0 0 1 62 14a32 32 0 0 1 56 20V330c0 40-20 66-40 90H242c-24-34-62-78-98-118c-20-24 8-56 36-38l38 30zM234 440H444V500H234z',
  'wooden-sword':
    'M168 296L216 344L471 89L486 26L423 41zM209 294L421 82L430 91L218 303zM99 283L229 413L252 390L122 260zM27 451L61 485L175 371L141 337z',
};
type Set = { icons: Record<string, { body: string }> };
let set: Set['icons'] | undefined;
const icons = (): Set['icons'] => {
  // 6 MB: read by whoever draws the first icon.
  set ??= (createRequire(import.meta.url)('@iconify-json/game-icons/icons.json') as Set).icons;
  return set;
};
export const isIcon = (name: string): boolean => Object.hasOwn(OWN, name) || Object.hasOwn(icons(), name);

const paths = new Map<string, Path2D>();
function path(name: string): Path2D {
  let found = paths.get(name);
  if (!found) {
    const body = () => icons()[name]?.body ?? '';
    found = new Path2D(OWN[name] ?? [...body().matchAll(/ d="([^"]+)"/g)].map(([, d]) => d).join(' '));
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
  ['pill', '#ffe3b8', '#b04a24'],
  ['heart blood health standing', '#ffd9cf', '#e2483a'],
  ['potion flask water drop ice', '#e6f8ff', '#3f9be0'],
  ['fire flame candle comet flag', '#fff0b0', '#f0692a'],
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
