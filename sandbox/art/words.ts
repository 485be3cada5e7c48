// Words and numbers as pictures: titles in gold, stamps, the letters of hit numbers.
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas';
import { FONT } from './icons.ts';
import { type Color, tint } from './numbers.ts';
import { box, line, type Paint, type Recipe, ramp, type Shades } from './plates.ts';

const pen = createCanvas(1, 1).getContext('2d');
const font = (size: number, weight = 'bold') => `${weight} ${size}px ${FONT}`;
function width(text: string, size: number, weight?: string): number {
  pen.font = font(size, weight);
  return pen.measureText(text).width;
}

/** `width` is that of its edge. */
export type Lettering = { size: number; shades: Shades; edge?: string; width?: number; weight?: string };
export const GOLD: Shades = ['#fff6d8', '#f7d187', '#c98a3a'];
export const STYLES = {
  gold: { size: 24, shades: GOLD },
  title: { size: 34, shades: GOLD, edge: '#3a1c0a' },
  red: { size: 24, shades: ['#ffd0b8', '#ff5a3a', '#b01c14'] },
  green: { size: 24, shades: ['#e8ffd8', '#7be07f', '#2f9a3a'] },
  blue: { size: 24, shades: ['#eef8ff', '#7cc0ff', '#2a6ac0'] },
  white: { size: 22, shades: ['#ffffff', '#e8e4dc'] },
  orange: { size: 26, shades: ['#fff0c0', '#ffb03a', '#d8501a'] },
  purple: { size: 24, shades: ['#f8e8ff', '#d58cff', '#7a2fa0'] },
  small: { size: 15, shades: ['#ffffff', '#f7e6c0'] },
} satisfies Record<string, Lettering>;

export function write(
  g: SKRSContext2D,
  text: string,
  x: number,
  y: number,
  { size, shades, edge = '#1a0e06', width = size / 5, weight }: Lettering,
): void {
  g.font = font(size, weight);
  g.textAlign = 'center';
  g.textBaseline = 'middle';
  g.lineJoin = 'round';
  g.lineWidth = width;
  g.strokeStyle = edge;
  g.strokeText(text, x, y);
  g.fillStyle = ramp(g, shades, y + size / 2, 0, y - size / 2);
  g.fillText(text, x, y);
}
/** Written in the middle. */
export const text =
  (words: string, style: Lettering): Paint =>
  (g, w, h) =>
    write(g, words, w / 2, h / 2 + style.size * 0.03, style);
/** As large as it needs. */
export const word = (words: string, style: Lettering): Recipe => [
  Math.ceil(width(words, style.size, style.weight) + style.size / 3),
  Math.ceil(style.size * 1.4),
  text(words, style),
];
/** One letter of a number: they stand close together. */
export const letter = (sign: string, style: Lettering): Recipe => [
  Math.max(1, Math.ceil(width(sign, style.size, style.weight) + 1)),
  Math.ceil(style.size * 1.3),
  text(sign, style),
];
/** A seal that was pressed on in haste: received, sold, over. */
export function stamp(words: string, shade = '#ff6b4a', size = 20): Recipe {
  const w = Math.ceil(width(words, size) + size * 1.2);
  const h = Math.ceil(size * 1.8);
  const paint: Paint = (g, w, h) => {
    g.translate(w / 2, h / 2);
    g.rotate(-0.13);
    g.fillStyle = 'rgba(20,10,6,.72)';
    g.beginPath();
    g.roundRect(-w / 2 + 4, -h / 2 + 6, w - 8, h - 12, 4);
    g.fill();
    g.lineWidth = 2;
    g.strokeStyle = shade;
    g.stroke();
    write(g, words, 0, 1, { size, shades: [shade, shade], edge: 'rgba(20,10,6,.6)' });
  };
  return [w, h, paint];
}
/** A small tag with one or two letters, in the corner of a cell. */
export const tag =
  (words: string, shades: Shades, ink: Color = '#fff1dd'): Paint =>
  (g, w, h) => {
    g.fillStyle = ramp(g, shades, h);
    box(g, 0.5, w, h, 3);
    g.fill();
    line(g, tint(ink, 0.5), 1);
    write(g, words, w / 2, h / 2 + 0.5, { size: Math.min(h - 4, (w - 4) / words.length), shades: ['#ffffff', ink] });
  };
