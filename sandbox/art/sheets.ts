// Sheets of figures: all directions and frames of an action in one picture, each frame trimmed.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { Frames } from '../../src/engine/sheet.ts';
import { Film, type View } from './film.ts';
import { model, NUMBERS } from './models.ts';
import { ACTIONS, MOVES } from './movement.ts';

const { max, min, round } = Math;

/** `fine`: pixels for each of the frames' measures, when there are more than one. */
export type Moving = { canvas: Canvas; frames: Frames; fine?: number };
/** The part of a picture where something is. */
type Cut = { canvas: Canvas; left: number; top: number; w: number; h: number };
export function trim(canvas: Canvas): Cut {
  const { width, height } = canvas;
  const { data } = canvas.getContext('2d').getImageData(0, 0, width, height);
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0, i = 3; y < height; y++)
    for (let x = 0; x < width; x++, i += 4) {
      if (!data[i]) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  return right < left ? { canvas, left: 0, top: 0, w: 1, h: 1 } : { canvas, left, top, w: right - left + 1, h: bottom - top + 1 };
}

/** Lays pictures in rows of falling height, a pixel apart. */
export function pack(cuts: readonly Cut[]): { canvas: Canvas; frames: Frames['frames'] } {
  const area = cuts.reduce((sum, { w, h }) => sum + (w + 1) * (h + 1), 0);
  const wide = Math.max(Math.ceil(Math.sqrt(area * 1.1)), ...cuts.map(({ w }) => w + 1));
  const frames: Frames['frames'] = new Array(cuts.length);
  let [x, y, row] = [0, 0, 0];
  const order = cuts.map((cut, i) => ({ cut, i })).sort((a, b) => b.cut.h - a.cut.h);
  for (const { cut, i } of order) {
    if (x + cut.w > wide) [x, y, row] = [0, y + row, 0];
    frames[i] = { x, y, w: cut.w, h: cut.h, left: cut.left, top: cut.top };
    x += cut.w + 1;
    row = Math.max(row, cut.h + 1);
  }
  const canvas = createCanvas(wide, y + row);
  const g = canvas.getContext('2d');
  cuts.forEach((cut, i) => {
    const { x, y, w, h } = frames[i] as Frames['frames'][number];
    g.drawImage(cut.canvas, cut.left, cut.top, w, h, x, y, w, h);
  });
  return { canvas, frames };
}

/** Persons and monsters stand at 58 % of the height of their square. */
const FOOT = 0.42;
const SIZE = 1.1;
export const standing = (side: number): View => ({ w: side, h: side, foot: Math.round(side * FOOT), size: SIZE });

/** Pixels of the larger side of whatever is posed: as many as a window shows on a sharp screen. */
const POSED = 460;
/** From a little lower than on the map one sees more of a face. */
const EYES = 22;
/** Half turned and breathing, in the measures of the map and many times as fine. `still`: a single frame. */
export function posedSheet(id: number, still = false): Moving {
  const found = model(id);
  if (!found) return figureSheet(id, 0, still);
  const { frames: all, time } = (found.kind === 'monster' ? MOVES : ACTIONS).stand;
  const film = (t: number, fine: number, view: View) => {
    const film = new Film({ ...view, size: SIZE * fine, dir: 3, pitch: EYES, close: fine });
    found.draw(film, 'stand', t);
    return trim(film.develop());
  };
  // How much room it takes, wherever it sways.
  const room = standing(found.room);
  const { w = 0, h = 0, foot = 0 } = room;
  const small = [0, 0.25, 0.5, 0.75].map((t) => film(t, 1, room));
  const wide = 2 * max(...small.map(({ left, w: across }) => max(w / 2 - left, left + across - w / 2))) + 12;
  const top = min(...small.map(({ top }) => top)) - 8;
  const low = max(...small.map(({ top, h }) => top + h)) + 6;
  // A whole number: with any other, sizes that are divided and multiplied again differ by a hair, and the renderer makes its picture anew.
  const fine = min(round(POSED / max(wide, low - top)), 6);
  const view = { w: wide * fine, h: (low - top) * fine, foot: (foot - (h - low)) * fine };
  const cuts = Array.from({ length: still ? 1 : all }, (_, i) => film(i / all, fine, view));
  const { canvas, frames } = pack(cuts);
  const about = { width: view.w, height: view.h, ox: view.w / 2, oy: view.h - view.foot, count: cuts.length, time, frames };
  return { canvas, frames: shrunk(about, fine), fine };
}
/** The same in other measures: pictures that are finer take no more room. */
function shrunk({ width, height, ox, oy, frames, ...rest }: Frames, fine: number): Frames {
  const each = frames.map((frame) => Object.fromEntries(Object.entries(frame).map(([name, n]) => [name, n / fine])) as typeof frame);
  return { ...rest, width: width / fine, height: height / fine, ox: ox / fine, oy: oy / fine, frames: each };
}

/**
 * `action` as the game counts, for weapons and wings of a rider 100 higher. One that stands `still` faces whoever looks, in the first frame
 * for all others. `times` draws it larger.
 */
export function figureSheet(id: number, action: number, still = false, times = 1): Moving {
  const found = model(id, action >= 100);
  const name = NUMBERS[action % 100] ?? 'stand';
  const side = (found?.room ?? 272) * times;
  const { frames: all, time, loop } = (found?.kind === 'monster' ? MOVES : ACTIONS)[name];
  const count = still ? 1 : all;
  const view = { ...standing(side), size: SIZE * times };
  const cuts: Cut[] = [];
  const empty = createCanvas(1, 1);
  for (let dir = 4; dir >= (still ? 4 : 0); dir--)
    for (let i = 0; i < count; i++) {
      if (!found) {
        cuts.push({ canvas: empty, left: 0, top: 0, w: 1, h: 1 });
        continue;
      }
      const film = new Film({ ...view, dir });
      found.draw(film, name, i / (loop ? all : all - 1));
      cuts.push(trim(film.develop()));
    }
  const {
    canvas,
    frames: [...frames],
  } = pack(cuts);
  while (frames.length < 5 * count) frames.push(...frames.slice(0, 1));
  return { canvas, frames: { width: side, height: side, ox: side / 2, oy: side - (view.foot as number), count, time, frames } };
}
