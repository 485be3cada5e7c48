// Evening over the valley: sky, mountains, mist and lanterns of the large paintings.
import type { SKRSContext2D } from '@napi-rs/canvas';
import { type Color, clamp, dice, mix, smooth, tint } from './numbers.ts';

const { abs, exp, max, min, sin } = Math;
export type Pen = SKRSContext2D;

/** Paintings are made for this size; the horizon lies at `FAR`. */
export const [W, H, FAR] = [1280, 720, 268];
export const HAZE: Color = '#f0a878';
export const SUN = { x: 640, y: 262 };

export function fade(g: Pen, x0: number, y0: number, x1: number, y1: number, rows: readonly (readonly [number, Color, number?])[]) {
  const ramp = g.createLinearGradient(x0, y0, x1, y1);
  for (const [at, color, alpha = 1] of rows) ramp.addColorStop(at, tint(color, alpha));
  return ramp;
}
export function glow(g: Pen, x: number, y: number, r: number, color: Color, alpha: number): void {
  const light = g.createRadialGradient(x, y, 0, x, y, r);
  for (const [at, share] of [
    [0, 1],
    [0.3, 0.45],
    [0.65, 0.12],
    [1, 0],
  ] as const)
    light.addColorStop(at, tint(color, alpha * share));
  g.fillStyle = light;
  g.fillRect(x - r, y - r, 2 * r, 2 * r);
}

export function sky(g: Pen): void {
  g.fillStyle = fade(g, 0, 0, 0, FAR + 20, [
    [0, '#1b2350'],
    [0.3, '#43366f'],
    [0.58, '#96507a'],
    [0.8, '#e2795c'],
    [1, '#ffcb82'],
  ]);
  g.fillRect(0, 0, W, H);
  const roll = dice('stars');
  for (let i = 0; i < 90; i++) {
    const y = roll() ** 2 * 150;
    g.fillStyle = tint('#fff4dc', (1 - y / 150) * roll());
    g.fillRect(roll() * W, y, 1.4, 1.4);
  }
  // Bands of cloud, lit from below.
  for (let i = 0; i < 46; i++) {
    const y = 60 + roll() * 180;
    const x = roll() * W;
    const [wide, high] = [90 + roll() * 240, 4 + roll() * 11];
    for (const [dy, color, alpha] of [
      [0, '#5a3f74', 0.24],
      [high * 0.5, '#ffb27a', 0.2 * smooth(60, 220, y)],
    ] as const) {
      g.save();
      g.translate(x, y + dy);
      g.scale(1, high / wide);
      glow(g, 0, 0, wide, color, alpha * 1.6);
      g.restore();
    }
  }
  glow(g, SUN.x, SUN.y, 460, '#ffb45a', 0.55);
  glow(g, SUN.x, SUN.y, 170, '#ffe9b0', 0.95);
  g.fillStyle = '#fff6d8';
  g.beginPath();
  g.arc(SUN.x, SUN.y - 12, 30, 0, 7);
  g.fill();
}

/** Steep, round-headed mountains that leave the middle free, one row behind the other. */
export function peaks(g: Pen): void {
  const rows: readonly [foot: number, high: number, open: number, color: Color, count: number][] = [
    [FAR + 4, 150, 130, '#c27a80', 15],
    [FAR + 6, 205, 220, '#8f5c7c', 13],
    [FAR + 8, 236, 330, '#5b4870', 11],
    [FAR + 10, 120, 420, '#3c3a54', 15],
  ];
  for (const [n, [foot, high, open, color, count]] of rows.entries()) {
    const roll = dice(`peaks${n}`);
    const tops = Array.from({ length: count }, (_, i) => {
      const x = ((i + 0.2 + roll() * 0.6) / count) * (W + 200) - 100;
      const side = smooth(open * 0.5, open * 1.7, abs(x - W / 2));
      return { x, wide: 34 + roll() * 46, top: high * (0.35 + 0.65 * roll()) * mix(0.12, 1, side) };
    });
    const line = (x: number) => {
      let top = 5 + 5 * sin(x / 60 + n * 3);
      for (const p of tops) {
        const d = abs(x - p.x) / p.wide;
        top = max(top, p.top * (1 - clamp(d) ** 2.6) + 4 * sin(x / 9 + n) * (1 - clamp(d)), p.top * 0.42 * exp(-d * 0.7));
      }
      return foot - top;
    };
    g.beginPath();
    g.moveTo(0, foot + 30);
    for (let x = 0; x <= W; x += 2) g.lineTo(x, line(x));
    g.lineTo(W, foot + 30);
    g.fillStyle = fade(g, 0, foot - high, 0, foot + 14, [
      [0, color],
      [0.55, color],
      [1, HAZE],
    ]);
    g.fill();
    // Woods on the slopes, as strokes of a dry brush.
    for (let i = 0; i < 900; i++) {
      const x = roll() * W;
      const top = line(x);
      const y = mix(top + 3, foot, roll() ** 1.5);
      g.fillStyle = tint(roll() < 0.5 ? '#2c2c44' : '#f0a080', 0.1 * (1 - (y - top) / (foot - top + 1)));
      g.fillRect(x, y, 1.5, 5 + roll() * 16);
    }
    // The sun touches the slopes that look at it.
    for (let x = 0; x < W; x += 2) {
      const [a, b] = [line(x), line(x + 4)];
      const towards = x < SUN.x ? b - a : a - b;
      if (towards > 0.6) {
        g.fillStyle = tint('#ffc08a', min(0.5, towards * 0.07) * exp(-abs(x - SUN.x) / 420));
        g.fillRect(x, a, 2, 26 + towards * 4);
      }
    }
  }
}

/** Mist over the fields, and lanterns that somebody let rise. */
export function air(g: Pen): void {
  const roll = dice('air');
  g.globalCompositeOperation = 'lighter';
  for (let i = 0; i < 26; i++) {
    const y = FAR + 8 + roll() * 120;
    g.save();
    g.translate(roll() * W, y);
    g.scale(1, 0.05);
    glow(g, 0, 0, 150 + roll() * 200, '#ffb48a', 0.13 * (1 - (y - FAR) / 200));
    g.restore();
  }
  g.globalCompositeOperation = 'source-over';
  for (let i = 0; i < 26; i++) {
    const near = roll() ** 2;
    const x = W * roll();
    const y = 50 + 230 * roll();
    const r = 2.4 + near * 9;
    glow(g, x, y, r * 4.5, '#ff8a3c', 0.45);
    g.fillStyle = fade(g, 0, y - r, 0, y + r * 1.3, [
      [0, '#e8682c'],
      [0.6, '#ffb04a'],
      [1, '#fff0b0'],
    ]);
    g.beginPath();
    g.roundRect(x - r * 0.75, y - r, r * 1.5, r * 2.1, [r * 0.75, r * 0.75, r * 0.3, r * 0.3]);
    g.fill();
  }
}
