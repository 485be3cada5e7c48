// Where the pictures lie in the sheets that a map is drawn from.
import { objects, type Picture } from './objects.ts';
import type { Land } from './types.ts';

/** A sheet of ground holds 5 by 4 pictures of 96 by 64 pixels. */
export const SHEET = { columns: 5, rows: 4, w: 480, h: 256 };
/** Every strip of an object stands in a picture of this size. */
const STRIP = { w: 48, h: 288 };
const WIDTH = 1024;

type Frame = { x: number; y: number; w: number; h: number; left: number; top: number };
export type Frames = { width: number; height: number; ox: number; oy: number; count: number; time: number; frames: Frame[] };
const still = (width: number, height: number, frames: Frame[]): Frames => ({
  width,
  height,
  ox: 0,
  oy: 0,
  count: frames.length,
  time: 0,
  frames,
});

export const groundFrames = still(
  96,
  64,
  Array.from({ length: SHEET.columns * SHEET.rows }, (_, i) => ({
    x: (i % SHEET.columns) * 96,
    y: Math.floor(i / SHEET.columns) * 64,
    w: 96,
    h: 64,
    left: 0,
    top: 0,
  })),
);

export type Packed = { w: number; h: number; places: (Picture & { x: number; y: number })[]; frames: Frames };
/** All things of a map in one picture, in rows of falling height. */
export function objectSheet(land: Land): Packed {
  const { pictures, strips } = objects(land);
  const places = new Map<string, Packed['places'][number]>();
  let [x, y, row] = [0, 0, 0];
  for (const one of [...pictures].sort((a, b) => b.h - a.h)) {
    if (x + one.w > WIDTH) [x, y, row] = [0, y + row, 0];
    places.set(one.key, { ...one, x, y });
    x += one.w;
    row = Math.max(row, one.h);
  }
  const frames = strips.map(({ picture, at, foot }) => {
    const place = places.get(picture.key) as Packed['places'][number];
    const from = Math.max(0, at);
    return {
      x: place.x + from,
      y: place.y,
      w: Math.min(picture.w, at + STRIP.w) - from,
      h: picture.h,
      left: from - at,
      top: STRIP.h - foot - picture.h,
    };
  });
  return { w: WIDTH, h: y + row, places: [...places.values()], frames: still(STRIP.w, STRIP.h, frames) };
}
