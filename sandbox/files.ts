// The files that the game loads when it starts: tables, the maps' data, what resources there are.
import { setImmediate } from 'node:timers/promises';
import { zlibSync } from 'fflate';
import { activitiesNow, periodOf } from './activities/weeks.ts';
import { MAIN_SCREEN } from './art/hud.ts';
import { KIT } from './art/kit.ts';
import type { Game } from './game/Game.ts';
import { cellFile, mapBlock, maps, minimapFrames, sheetFrames } from './maps/maps.ts';
import type { SampleMap } from './maps/types.ts';
import { sampleTables } from './tables.ts';

/** The tables that each file begins with; all others stand in the last one. */
const FIRST = [['map'], ['item'], ['lang'], ['level'], ['monthCard', 'wayGeter', 'vip', 'announce']];

function config(n: number, game?: Game): object {
  const all = Object.entries({ ...sampleTables(), ...(game && { activitys: activitiesNow(game) }) });
  return Object.fromEntries(all.filter(([name]) => (FIRST.findIndex((names) => names.includes(name)) + 6) % 6 === n));
}
/** Big-endian: a 16-bit count, then for each map its 32-bit id, a 32-bit length and that many bytes. */
export function packMaps(maps: Record<number, Uint8Array>): Uint8Array {
  const all = Object.entries(maps);
  const packed = new Uint8Array(all.reduce((size, [, data]) => size + 8 + data.length, 2));
  const view = new DataView(packed.buffer);
  view.setInt16(0, all.length);
  let at = 2;
  for (const [id, data] of all) {
    view.setInt32(at, Number(id));
    view.setInt32(at + 4, data.length);
    packed.set(data, at + 8);
    at += 8 + data.length;
  }
  return zlibSync(packed);
}
/** What nearly every window and the main screen show is there when the game begins, and the painting over which it opens. */
const pictures = [...Object.keys(KIT), ...MAIN_SCREEN, 'resource/jpg/bg_fuguhy_01_1.png'];
const resources = { resources: [], groups: { game: pictures, quickGame: pictures } };

const json = (value: object): Uint8Array => new TextEncoder().encode(JSON.stringify(value));

const made = new Map<string, { file: Uint8Array; period: number }>();
/** What belongs to a period is made anew for the next one. */
const once = (name: string, make: () => Uint8Array, period = 0): Uint8Array => {
  const known = made.get(name);
  if (known?.period === period) return known.file;
  const file = make();
  made.set(name, { file, period });
  return file;
};
const block = (map: SampleMap): Uint8Array => once(`block ${map.id}`, () => mapBlock(map));
/** Each is made when it is read. */
export function mapBlocks(): Record<number, Uint8Array> {
  const blocks = {};
  for (const map of Object.values(maps)) Object.defineProperty(blocks, map.id, { enumerable: true, get: () => block(map) });
  return blocks;
}
/** Makes all before anybody asks, and leaves room between: at once they hold everybody up for half a second. */
export async function prepareMaps(): Promise<void> {
  for (const map of Object.values(maps)) {
    block(map);
    await setImmediate();
  }
}

/** What the names mean; between name and ending stands the version that the game asks for. */
const FILES: [RegExp, (part: string, game?: Game) => Uint8Array | undefined][] = [
  [/^data\/([0-5])config[\w.-]*\.json$/, (n, game) => once(`tables ${n}`, () => json(config(Number(n), game)), game && periodOf(game))],
  [/^data\/map[\d.]*$/, () => once('maps', () => packMaps(mapBlocks()))],
  [/^cells\/hh00(\d+)$/, (id) => maps[Number(id)] && once(`cells ${id}`, () => cellFile(maps[Number(id)] as SampleMap))],
  [/^(map\/.+)$/, (name) => (sheetFrames(name) ? once(name, () => json(sheetFrames(name) as object)) : undefined)],
  [/^data\/minimap\.json$/, () => once('minimap', () => json(minimapFrames()))],
  [/^data\/default\.res\.json$/, () => once('resources', () => json(resources))],
  // Every resource has its plain address and its first version.
  [/^(?:data\/resourceVersion|data\/pos|allmanifest[\w.-]*)(?:\.json)?$/, () => once('nothing', () => json({}))],
];

/** A file by the address under which the game asks for it; made once. Of a server's game the tables know the time. */
export function dataFile(address: string, game?: Game): Uint8Array | undefined {
  const path = address.split('?')[0] as string;
  for (const [name, make] of FILES) {
    const found = name.exec(path);
    if (found) return make(found[1] ?? '', game);
  }
  return undefined;
}
