// All maps of the sandbox, and the files that the game reads them from.
import { zlibSync } from 'fflate';
import { battlefields } from './battlefields.ts';
import { capital } from './capital.ts';
import { flags } from './cells.ts';
import { field } from './field.ts';
import * as apart from './halls.ts';
import { objects } from './objects.ts';
import { groundFrames, objectSheet, SHEET } from './sheets.ts';
import { town } from './town.ts';
import type { Land, SampleMap } from './types.ts';
import { valleys } from './valley.ts';
import { war } from './war.ts';

const { halls, altars, garden, gorge, trainings, digSite, guardedHall, huntGround, guildYard, domains, towers, lair, bossLand, homes } =
  apart;
export const maps: Record<number, SampleMap> = Object.fromEntries(
  [
    ...[town, field, war, capital, ...valleys, ...battlefields],
    ...[...halls, ...altars, garden, gorge, ...trainings, digSite, guardedHall, huntGround, guildYard, ...domains, ...apart.wilds],
    ...[...Object.values(towers), lair, bossLand, ...Object.values(homes).filter((home) => home !== undefined)],
  ].map((map) => [map.id, map]),
);

const CELL = 11;

/** A map's block in the packed file: columns and rows with the high byte first, then a byte of flags for each cell. */
export function mapBlock(map: SampleMap): Uint8Array {
  const { columns, rows, flags: bytes } = flags(map);
  const block = new Uint8Array(4 + bytes.length);
  const head = new DataView(block.buffer);
  head.setUint16(0, columns);
  head.setUint16(2, rows);
  block.set(bytes, 4);
  return block;
}

/** What to draw on each cell, column by column. A map's ground and objects are a set of their own, which has the map's number. */
export function cellFile({ id, set = id, land }: SampleMap): Uint8Array {
  const columns = land.width / 48;
  const rows = land.height / 32;
  const file = new Uint8Array(4 + CELL * columns * rows + 1);
  const view = new DataView(file.buffer);
  view.setInt16(0, columns, true);
  view.setInt16(2, rows, true);
  const at = (x: number, y: number) => 4 + CELL * (x * rows + y);
  const across = Math.ceil(land.width / SHEET.w);
  for (let x = 0; x < columns; x++)
    for (let y = 0; y < rows; y++) {
      const [tx, ty] = [x >> 1, y >> 1];
      const sheet = Math.floor(ty / SHEET.rows) * across + Math.floor(tx / SHEET.columns);
      const picture = (ty % SHEET.rows) * SHEET.columns + (tx % SHEET.columns);
      view.setInt16(at(x, y), x % 2 || y % 2 ? -1 : sheet * SHEET.columns * SHEET.rows + picture, true);
      view.setInt16(at(x, y) + 2, -1, true);
      view.setInt16(at(x, y) + 4, -1, true);
      view.setInt8(at(x, y) + 6, set);
      view.setInt8(at(x, y) + 8, set);
    }
  for (const { x, y, strip } of objects(land).cells) view.setInt16(at(x, y) + 4, strip, true);
  view.setUint8(file.length - 1, 1);
  return zlibSync(file);
}

/** Where the frames lie in `map/Tiles/Tiles2_7`, the seventh sheet of ground of map 1, or in `map/Objects/Objects2_1`. */
export function sheetFrames(name: string): object | undefined {
  const map = mapOf(name);
  return map && (name.includes('Tiles') ? groundFrames : objectSheet(map.land).frames);
}
export const mapOfSet = (set: number): SampleMap | undefined => maps[set] ?? Object.values(maps).find((map) => map.set === set);
export const mapOf = (sheet: string): SampleMap | undefined => mapOfSet(Number(/^map\/(Tiles|Objects)\/\1(\d+)_\d+$/.exec(sheet)?.[2]) - 1);

/** All lands one below the other in one small picture, `minimap`: one pixel for 16 by 16 of theirs. Many maps share one. */
export const MINI = 16;
export const landsOf = (): Land[] => [...new Set(Object.values(maps).map(({ land }) => land))];
export function minimapFrames(): object {
  let y = 0;
  const frames = new Map(
    landsOf().map((land) => {
      const frame = { x: 0, y, w: land.width / MINI, h: land.height / MINI };
      y += frame.h;
      return [land, frame];
    }),
  );
  return { frames: Object.fromEntries(Object.values(maps).map(({ id, land }) => [`${id}_png`, frames.get(land)])) };
}
