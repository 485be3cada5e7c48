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

/** How many pixels one of the drawing's units takes now: shadows and pictures within pictures do not grow by themselves. */
export const fineness = (g: SKRSContext2D): number => Math.hypot(g.getTransform().a, g.getTransform().b);
export function shade(g: SKRSContext2D, color: string, blur: number, down = 0): void {
  const fine = fineness(g);
  g.shadowColor = color;
  g.shadowBlur = blur * fine;
  g.shadowOffsetY = down * fine;
}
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
  g.fill(path(name));
  g.restore();
}
