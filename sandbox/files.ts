// The files that the game loads when it starts: tables, the maps' data, what resources there are.
import { zlibSync } from 'fflate';
import { cellFile, mapBlock, maps, sheetFrames } from './maps/maps.ts';
import { sampleTables } from './tables.ts';

/** The table that each file begins with; those without a place go into the last. */
const FIRST = ['map', 'item', 'lang', 'level', 'monthCard', 'nLingbao'];

function config(n: number): object {
  const all = Object.entries(sampleTables());
  return Object.fromEntries(all.filter(([name]) => (FIRST.includes(name) ? FIRST.indexOf(name) : FIRST.length - 1) === n));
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
/** Pictures that nearly every window shows. */
const resources = { resources: [], groups: { game: ['panel', 'btn'], quickGame: ['panel', 'btn'] } };

const json = (value: object): Uint8Array => new TextEncoder().encode(JSON.stringify(value));

/** Maps take a while to work out and never change. */
const made = new Map<string, Uint8Array>();
const once = (name: string, make: () => Uint8Array): Uint8Array => {
  const file = made.get(name) ?? make();
  made.set(name, file);
  return file;
};
/** Each is made when it is read. */
export function mapBlocks(): Record<number, Uint8Array> {
  const blocks = {};
  for (const map of Object.values(maps))
    Object.defineProperty(blocks, map.id, { enumerable: true, get: () => once(`block ${map.id}`, () => mapBlock(map)) });
  return blocks;
}

/** A file by the address under which the game asks for it, whatever its version. */
export function dataFile(address: string): Uint8Array | undefined {
  const cells = /^cells\/hh00(\d+)$/.exec(address)?.[1];
  const map = maps[Number(cells)];
  if (map) return once(address, () => cellFile(map));
  const frames = sheetFrames(address);
  if (frames) return json(frames);
  const name = /^data\/([^?]+)/.exec(address)?.[1] ?? '';
  const table = /^(\d)config.*\.json$/.exec(name);
  if (table) return json(config(Number(table[1])));
  if (/^map[\d.]*$/.test(name)) return once('maps', () => packMaps(mapBlocks()));
  if (name === 'default.res.json') return json(resources);
  if (name === 'resourceVersion.json') return json({});
  return undefined;
}
