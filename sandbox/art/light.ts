// Strokes of light, of which effects are made.
import { Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import { shape } from './ground.ts';
import { type Color, clamp, type Dice, mix, smooth, tint, wave } from './numbers.ts';

const { cos, max, PI, sin, sqrt } = Math;
export type Pen = SKRSContext2D;
export const ROUND = 2 * PI;
/** Rises from a to b, falls from c to d. */
export const bump = (a: number, b: number, c: number, d: number, t: number) => smooth(a, b, t) * (1 - smooth(c, d, t));

type Stop = readonly [at: number, alpha: number, color?: Color];
export function stops(ramp: CanvasGradient, color: Color, rows: readonly Stop[]): CanvasGradient {
  for (const [at, alpha, own = color] of rows) ramp.addColorStop(at, tint(own, alpha));
  return ramp;
}
/** A white heart, its colour, nothing. */
export function spark(g: Pen, x: number, y: number, r: number, color: Color, alpha = 1, heart = 0.25): void {
  if (r <= 0 || alpha <= 0) return;
  g.fillStyle = stops(g.createRadialGradient(x, y, 0, x, y, r), color, [
    [0, alpha, '#ffffff'],
    [heart, alpha * 0.8],
    [0.6, alpha * 0.22],
    [1, 0],
  ]);
  g.fillRect(x - r, y - r, r * 2, r * 2);
}
export function star(g: Pen, x: number, y: number, r: number, color: Color, alpha = 1): void {
  spark(g, x, y, r, color, alpha * 0.7);
  shape(g, tint('#ffffff', alpha), () => {
    for (let i = 0; i < 8; i++) {
      const far = r * (i % 2 ? 0.12 : 0.8);
      g.lineTo(x + sin((i * PI) / 4) * far, y - cos((i * PI) / 4) * far);
    }
  });
}
export function plus(g: Pen, x: number, y: number, r: number, color: Color, alpha: number): void {
  spark(g, x, y, r * 2, color, alpha * 0.7);
  g.fillStyle = tint('#f4fff0', alpha);
  g.fillRect(x - r / 2, y - r / 6, r, r / 3);
  g.fillRect(x - r / 6, y - r / 2, r / 3, r);
}
/** Wide and faint, narrow and white. */
export function neon(g: Pen, path: Path2D, width: number, color: Color, alpha: number): void {
  for (const [wider, share, own] of [
    [5, 0.14, color],
    [2.4, 0.35, color],
    [0.8, 1, '#ffffff'],
  ] as const) {
    g.lineWidth = width * wider;
    g.strokeStyle = tint(own, alpha * share);
    g.stroke(path);
  }
}
/** Lies on the ground; with points it is a seal. */
export function ring(g: Pen, y: number, r: number, width: number, color: Color, alpha: number, points = 0, turn = 0): void {
  const path = new Path2D();
  path.arc(0, 0, max(r, 0), 0, 7);
  for (let k = 0; k < 2 && points; k++)
    for (let i = 0; i <= points; i++) {
      const q = turn + ((i + k / 2) * ROUND) / points;
      path[i ? 'lineTo' : 'moveTo'](sin(q) * r * 0.72, cos(q) * r * 0.72);
    }
  g.save();
  g.translate(0, y);
  g.scale(1, 0.5);
  neon(g, path, width, color, alpha);
  g.restore();
}
/** Stands on the ground, strongest below and in the middle. */
export function beam(g: Pen, wide: number, high: number, color: Color, alpha: number): void {
  g.fillStyle = stops(g.createLinearGradient(0, 0, 0, -high), color, [
    [0, alpha * 0.7],
    [0.5, alpha * 0.35],
    [1, 0],
  ]);
  for (let x = -wide; x < wide; x += 2) {
    const q = 1 - (x / wide) ** 2;
    g.globalAlpha = q * q;
    g.fillRect(x, -high, 2, high + sqrt(q) * wide * 0.42);
  }
  g.globalAlpha = 1;
}
/** The edge breathes, and two lights run round it. */
export function frame(g: Pen, w: number, h: number, t: number, color: Color): void {
  const path = new Path2D();
  const long = 2 * (w + h) - 10;
  path.roundRect(-w / 2, -h / 2, w, h, 6);
  neon(g, path, 1.6, color, 0.45 + 0.15 * wave(t));
  g.lineCap = 'round';
  for (let i = 0; i < 7; i++) {
    const dash = long * 0.2 * (1 - i / 7);
    g.setLineDash([dash, long / 2 - dash]);
    g.lineDashOffset = dash - (t * long) / 2;
    g.lineWidth = 1 + i * 0.7;
    g.strokeStyle = tint(i > 4 ? '#ffffff' : color, 0.3);
    g.stroke(path);
  }
  g.setLineDash([]);
}
export type Draw = (g: Pen, t: number, color: Color, roll: Dice) => void;
type Mark = (g: Pen, x: number, y: number, r: number, color: Color, alpha: number) => void;
/** A seal opens, light stands on it, rings and marks rise. */
export const blessing =
  (points: number, rings: number, mark: Mark): Draw =>
  (g, t, c, roll) => {
    const a = bump(-0.05, 0.15, 0.7, 1, t);
    const high = 110 + rings * 15;
    ring(g, 0, 46 * smooth(-0.1, 0.3, t), 1.7, c, a, points, t * 1.4);
    beam(g, 40, high * smooth(-0.1, 0.45, t) + 1, c, a);
    for (let i = 0; i < rings; i++) {
      const b = t * 1.5 - i * 0.2;
      if (b > 0 && b < 1) ring(g, -b * 120, 44 - b * 14, 1.4, c, (1 - b) * 0.8);
    }
    for (let i = 0; i < 16; i++) {
      const b = (t * 1.2 + roll()) % 1;
      const q = roll() * ROUND + b * 4;
      const d = 40 - b * 10;
      mark(g, cos(q) * d, sin(q) * d * 0.4 - b * high, 4 + 7 * roll(), c, a * sin(b * PI));
    }
  };
/** Something that falls from the sky again and again over an area, and where it strikes. */
export const rain =
  (count: number, fall: (g: Pen, x: number, y: number, c: Color, a: number) => void): Draw =>
  (g, t, c, roll) => {
    const a = bump(-0.05, 0.12, 0.75, 1, t);
    ring(g, 0, 78, 1.5, c, a * 0.8, 6, t);
    for (let i = 0; i < count; i++) {
      const b = (t * 1.8 + roll()) % 1;
      const q = roll() * ROUND;
      const d = sqrt(roll()) * 70;
      const [x, y] = [cos(q) * d, sin(q) * d * 0.5];
      if (b < 0.6) fall(g, x + (0.6 - b) * 60, y - (0.6 - b) * 260, c, a);
      else {
        const hit = (b - 0.6) / 0.4;
        spark(g, x, y, 18 * (1 - hit) + 3, c, a * (1 - hit));
        g.save();
        g.translate(x, 0);
        ring(g, y, 4 + hit * 16, 1.2, c, a * (1 - hit));
        g.restore();
      }
    }
  };
/** A sickle that thins and fades towards its tail. */
export function sickle(g: Pen, head: number, tail: number, r: number, thick: number, color: Color, a: number): void {
  const part = clamp((head - tail) / ROUND, 0.01, 0.98);
  for (const [grow, own, v] of [
    [10, color, 0.3],
    [4, color, 0.7],
    [0, '#ffffff', 1],
  ] as const) {
    const ramp = stops(g.createConicGradient(tail, 0, 0), own, [
      [0, 0],
      [part, v * a],
      [part + 0.02, v * a],
      [1, 0],
    ]);
    shape(g, ramp, () => {
      for (let i = -24; i <= 24; i++) {
        const q = mix(head, tail, Math.abs(i) / 24);
        const far = i < 0 ? r + grow : r - grow - thick * sin(PI * (1 - i / 24) ** 2);
        g.lineTo(cos(q) * far, sin(q) * far);
      }
    });
  }
}
export function blade(g: Pen, x: number, y: number, turn: number, long: number, color: Color, alpha: number): void {
  g.save();
  g.translate(x, y);
  g.rotate(turn);
  const path = new Path2D(`M0 ${-long} L3 ${-long * 0.75} L2.4 0 L-2.4 0 L-3 ${-long * 0.75} Z M-6 1 L6 1 M0 1 L0 8`);
  neon(g, path, 1.1, color, alpha);
  g.fillStyle = tint(color, alpha * 0.55);
  g.fill(path);
  g.restore();
}
