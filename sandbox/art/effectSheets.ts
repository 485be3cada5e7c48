// Effects as sheets: by name, by the number of a model, and anything else that moves.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { Frames } from '../../src/engine/sheet.ts';
import { EFFECTS, type Effect, type Effects } from './effects.ts';
import type { Pen } from './light.ts';
import { type Color, choose, dice } from './numbers.ts';
import { pack, trim } from './sheets.ts';

/** By model number: 10001 is the first, 1C001 the same in colour C. */
export const NUMBERED: readonly Effects[] = [
  'slash',
  'fireball',
  'lightning',
  'healing',
  'levelup',
  'hit',
  'chosen',
  'tapped',
  'portal',
  'treasure',
  'gather',
  'frost',
  'meteor',
  'firewall',
  'poison',
  'shield',
  'dizzy',
  'footprint',
  'halo',
  'swords',
  'formation',
  'whirl',
  'thrust',
  'talisman',
  'death',
  'success',
  'blast',
  'trail',
  'flames',
  'shovel',
];
/** As the qualities of items; the last three are for whoever needs more. */
const COLORS: readonly (Color | undefined)[] = [
  undefined,
  '#7be07f',
  '#7cc0ff',
  '#d58cff',
  '#ffb066',
  '#ff8a7a',
  '#ffe27a',
  '#ffffff',
  '#7affd8',
  '#ff9ad8',
];
export function numbered(model: number): { canvas: Canvas; frames: Frames } {
  const name = NUMBERED[(model % 100) - 1] ?? choose(`effect ${model}`, NUMBERED);
  return effectSheet(name, COLORS[Math.floor(model / 1000) % 10]);
}

/** Draws one at x, y into whatever is there. */
export function effect(g: Pen, name: Effects, x: number, y: number, t: number, color: Color = EFFECTS[name].color): void {
  g.save();
  g.translate(x, y);
  g.globalCompositeOperation = 'lighter';
  EFFECTS[name].draw(g, t, color, dice(name));
  g.restore();
}
export type Timing = Pick<Effect, 'frames' | 'time' | 'loop' | 'w' | 'h' | 'foot'>;
/** All frames of something that moves in one picture. */
export function filmed(
  { frames: count, time, loop, w, h, foot }: Timing,
  draw: (g: Pen, t: number) => void,
): { canvas: Canvas; frames: Frames } {
  const cuts = Array.from({ length: count }, (_, i) => {
    const canvas = createCanvas(w, h);
    draw(canvas.getContext('2d'), i / (loop ? count : count - 1));
    return trim(canvas);
  });
  const { canvas, frames } = pack(cuts);
  return { canvas, frames: { width: w, height: h, ox: w / 2, oy: foot, count, time, frames } };
}
export function effectSheet(name: Effects, color?: Color): { canvas: Canvas; frames: Frames } {
  const about: Effect = EFFECTS[name];
  return filmed(about, (g, t) => effect(g, name, about.w / 2, about.foot, t, color));
}
