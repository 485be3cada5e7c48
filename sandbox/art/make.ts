// Makes the file that a name stands for.
import type { Canvas } from '@napi-rs/canvas';
import type { Frames } from '../../src/engine/sheet.ts';
import { landsOf, MINI, mapOfSet } from '../maps/maps.ts';
import { paint, recipe } from './draw.ts';
import { PAINTINGS } from './launcher.ts';
import { groundSheet, minimap, smallMap, thingSheet } from './maps.ts';
import { moving } from './moving.ts';
import { compose, isMusic } from './music.ts';
import { record } from './sounds.ts';

/** `fine`: drawn so many times its size, for sharp screens. */
export type Files = { type: string; body: Uint8Array; frames?: Frames; fine?: number };
const FINE = 2;

const png = async (canvas: Canvas, frames?: Frames, fine?: number): Promise<Files> => ({
  type: 'image/png',
  body: await canvas.encode('png'),
  frames,
  fine,
});
/** Ground has no holes, and takes a third of the room this way. */
const jpeg = async (canvas: Canvas): Promise<Files> => ({ type: 'image/jpeg', body: await canvas.encode('jpeg', 90) });

const land = (id: number) => {
  const map = mapOfSet(id);
  if (!map) throw new Error(`there is no map ${id}`);
  return map.land;
};
const MAKERS: [name: RegExp, make: (one: number, two: number) => Promise<Files>][] = [
  // The sets of a map have its number and one more.
  [/^map\/Tiles\/Tiles(\d+)_(\d+)$/, (set, page) => jpeg(groundSheet(land(set - 1), page))],
  [/^map\/Objects\/Objects(\d+)_1$/, (set) => png(thingSheet(land(set - 1)))],
  [/^minimap$/, () => png(minimap(landsOf(), 1 / MINI))],
  [/^worldmap\/(\d+)$/, (id) => jpeg(smallMap(land(id), 1 / 4))],
];

export async function make(name: string): Promise<Files> {
  const sheet = moving(name);
  if (sheet) return png(sheet.canvas, sheet.frames, sheet.fine);
  const sound = /^sound\/(\w+)$/.exec(name)?.[1];
  if (sound) return { type: 'audio/wav', body: isMusic(sound) ? compose(sound) : record(sound) };
  for (const [pattern, make] of MAKERS) {
    const [found, one, two] = pattern.exec(name) ?? [];
    if (found) return make(Number(one), Number(two));
  }
  const painting = Object.hasOwn(PAINTINGS, name) && PAINTINGS[name];
  return painting ? jpeg(paint(painting)) : png(paint(recipe(name), FINE), undefined, FINE);
}
