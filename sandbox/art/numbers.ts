// Numbers, colours and dice that fall the same way for the same name.
const { PI, sin, max, min } = Math;

export const BOTH = [-1, 1] as const;
export const clamp = (v: number, a = 0, b = 1): number => max(a, min(b, v));
export const mix = (a: number, b: number, t: number): number => a + (b - a) * t;
export const smooth = (a: number, b: number, v: number): number => {
  const t = clamp((v - a) / (b - a));
  return t * t * (3 - 2 * t);
};
export const wave = (t: number, late = 0): number => sin((t + late) * 2 * PI);
export const within = (x: number, y: number, cx: number, cy: number, rx: number, ry: number): boolean =>
  ((x - cx) / rx) ** 2 + ((y - cy) / ry) ** 2 < 1;

export type Color = `#${string}`;
export type Rgb = readonly [number, number, number];
const known = new Map<string, Rgb>();
export function rgb(color: Color): Rgb {
  let parts = known.get(color);
  if (!parts) {
    const n = Number.parseInt(color.slice(1), 16);
    parts = [n >> 16, (n >> 8) & 255, n & 255];
    known.set(color, parts);
  }
  return parts;
}
export const tint = (color: Color, alpha: number): string => `rgba(${rgb(color)},${clamp(alpha)})`;

export type Dice = () => number;
export function hash(name: string): number {
  let n = 7;
  for (const c of name) n = ((n * 31 + c.charCodeAt(0)) % 2147483646) + 1;
  return n;
}
/** Every picture is made by its name: the same name throws the same numbers from 0 to 1. */
export function dice(name: string): Dice {
  let s = hash(name);
  const roll = () => {
    s = (s * 16807) % 2147483647;
    return s / 2147483647;
  };
  roll();
  roll();
  return roll;
}
/** One of them, always the same for the same name. */
export const choose = <T>(name: string, from: readonly T[]): T => from[Math.floor(dice(name)() * from.length)] as T;
