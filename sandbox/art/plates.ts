// What pictures of windows are made of: dark ink and bronze in plates, lines, dots and signs.
import type { SKRSContext2D } from '@napi-rs/canvas';
import { icon, type Tones } from './icons.ts';

export type Paint = (g: SKRSContext2D, w: number, h: number) => void;
export type Recipe = readonly [width: number, height: number, paint: Paint];
export type Shades = readonly string[];

/** From above to below, or from left to right. */
export function ramp(g: SKRSContext2D, shades: Shades, bottom: number, across = 0, top = 0): CanvasGradient {
  const made = g.createLinearGradient(0, top, across, across ? top : bottom);
  for (const [i, shade] of shades.entries()) made.addColorStop(i / (shades.length - 1), shade);
  return made;
}
export function box(g: SKRSContext2D, inset: number, w: number, h: number, r: number): void {
  g.beginPath();
  g.roundRect(inset, inset, w - 2 * inset, h - 2 * inset, r);
}
export function line(g: SKRSContext2D, shade: string, width: number): void {
  g.lineWidth = width;
  g.strokeStyle = shade;
  g.stroke();
}
export const all =
  (...paints: Paint[]): Paint =>
  (g, w, h) => {
    for (const paint of paints) {
      g.save();
      paint(g, w, h);
      g.restore();
    }
  };

export const BRONZE: Shades = ['#b98a45', '#8a6130', '#5d3f1c'];
export const BRIGHT: Shades = ['#e0b060', '#b98a45', '#8a6130'];
export const INK: Shades = ['#3c2a1c', '#241c15'];
export const LIT: Shades = ['#8a6130', '#4a3826'];
export const CREAM: Tones = ['#fff1dd', '#d8b26a'];

/** A face from light to dark with a thin edge: buttons, tabs, cells. */
export const face =
  (shades: Shades, edge: string, r: number, width = 1.5): Paint =>
  (g, w, h) => {
    g.fillStyle = ramp(g, shades, h);
    box(g, 0, w, h, r);
    g.fill();
    box(g, width / 2 + 0.25, w, h, r - 1);
    line(g, edge, width);
  };
/** The ground of a window, with a bracket in each corner, so long. */
export const panel =
  (shades: Shades, long: number): Paint =>
  (g, w, h) => {
    g.fillStyle = ramp(g, shades, h);
    box(g, 0, w, h, 8);
    g.fill();
    box(g, 1.5, w, h, 7);
    line(g, '#6f5128', 3);
    const near = 5;
    g.beginPath();
    for (const [x, dx] of [
      [near, long],
      [w - near, -long],
    ] as const)
      for (const [y, dy] of [
        [near, long],
        [h - near, -long],
      ] as const) {
        g.moveTo(x + dx, y);
        g.lineTo(x, y);
        g.lineTo(x, y + dy);
      }
    line(g, '#e9c47c', 2.5);
  };
/** A hollow in a panel, for pages and pictures: warm light in its middle, a shadow along its upper edge. */
export const well: Paint = (g, w, h) => {
  box(g, 0, w, h, 6);
  g.fillStyle = '#17110c';
  g.fill();
  g.save();
  g.clip();
  const light = g.createRadialGradient(w / 2, h / 2, 0, w / 2, h / 2, Math.max(w, h) / 2);
  light.addColorStop(0, 'rgba(150,104,52,.3)');
  light.addColorStop(1, 'rgba(150,104,52,0)');
  g.fillStyle = light;
  g.fillRect(0, 0, w, h);
  g.fillStyle = ramp(g, ['rgba(0,0,0,.55)', 'rgba(0,0,0,0)'], 14);
  g.fillRect(0, 0, w, 14);
  g.restore();
  box(g, 0.75, w, h, 5);
  line(g, '#5d4524', 1.5);
};
/** A soft light in the middle of a row: titles, lines that are chosen. */
export const sheen =
  (shade = '216,178,106', alpha = 0.28): Paint =>
  (g, w, h) => {
    g.fillStyle = ramp(g, [`rgba(${shade},0)`, `rgba(${shade},${alpha})`, `rgba(${shade},0)`], h, w);
    g.fillRect(0, 0, w, h);
  };
/** Dark, so that the world behind stays the picture. */
export const glass: Paint = (g, w, h) => {
  g.fillStyle = 'rgba(18,13,9,.74)';
  box(g, 0, w, h, 6);
  g.fill();
  box(g, 0.5, w, h, 6);
  line(g, 'rgba(216,178,106,.45)', 1);
};
/** A sign drawn in lines; the points are shares of its size. */
export const sign =
  (shade: string, ...strokes: [x: number, y: number][][]): Paint =>
  (g, w, h) => {
    g.lineCap = g.lineJoin = 'round';
    const thick = Math.min(w, h) / 12;
    for (const [width, ink] of [
      [thick * 2, 'rgba(10,6,3,.8)'],
      [thick, shade],
    ] as const) {
      g.beginPath();
      for (const stroke of strokes) for (const [i, [x, y]] of stroke.entries()) i ? g.lineTo(x * w, y * h) : g.moveTo(x * w, y * h);
      line(g, ink, width);
    }
  };
export const CROSS: [number, number][][] = [
  [
    [0.32, 0.32],
    [0.68, 0.68],
  ],
  [
    [0.68, 0.32],
    [0.32, 0.68],
  ],
];
export const PLUS: [number, number][][] = [
  [
    [0.5, 0.28],
    [0.5, 0.72],
  ],
  [
    [0.28, 0.5],
    [0.72, 0.5],
  ],
];
export const TICK: [number, number][][] = [
  [
    [0.25, 0.52],
    [0.44, 0.72],
    [0.78, 0.28],
  ],
];
export const dot =
  (shades: Shades, edge: string): Paint =>
  (g, w, h) => {
    g.fillStyle = ramp(g, shades, h);
    g.beginPath();
    g.arc(w / 2, h / 2, w / 2 - 1.5, 0, 7);
    g.fill();
    line(g, edge, 1.5);
  };
/** A frame of light, strongest at its edge. */
export const glow =
  (shade: string): Paint =>
  (g, w, h) => {
    for (let inset = 1; inset < 9; inset++) {
      box(g, inset, w, h, 14 - inset);
      line(g, `rgba(${shade},${(inset / 9) ** 2 * 0.6})`, 2);
    }
  };
/** The plate of a round button: dark glass in a bronze ring. */
export const disc =
  (lit = false): Paint =>
  (g, w, h) => {
    const r = Math.min(w, h) / 2 - 2;
    const [x, y] = [w / 2, h / 2];
    const shade = g.createRadialGradient(x, y - r / 2, r / 4, x, y, r);
    shade.addColorStop(0, lit ? '#8a6130' : '#4a3826');
    shade.addColorStop(1, lit ? '#3c2a1c' : '#17110c');
    g.fillStyle = shade;
    g.beginPath();
    g.arc(x, y, r, 0, 7);
    g.fill();
    line(g, lit ? '#d8b26a' : '#8a6a3a', Math.max(2, r / 14));
    g.beginPath();
    g.arc(x, y, r - Math.max(2, r / 14), 0, 7);
    line(g, '#f0cf8a', 1);
  };
/** An icon over a share of the height or width, in the middle or at another part of the width. */
export const badge =
  (name: string, tones = CREAM, share = 0.62, at = 0.5): Paint =>
  (g, w, h) => {
    const size = Math.min(w, h) * share;
    icon(g, name, w * at - size / 2, (h - size) / 2, size, tones);
  };
export const mirrored =
  (paint: Paint): Paint =>
  (g, w, h) => {
    g.translate(w, 0);
    g.scale(-1, 1);
    paint(g, w, h);
  };
export const turned =
  (degrees: number, paint: Paint): Paint =>
  (g, w, h) => {
    g.translate(w / 2, h / 2);
    g.rotate((degrees * Math.PI) / 180);
    g.translate(-w / 2, -h / 2);
    paint(g, w, h);
  };
