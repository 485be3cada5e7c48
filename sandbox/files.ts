// The files that the game loads when it starts: tables, the maps' data, what resources there are.
import { zlibSync } from 'fflate';
import { sampleTables } from './tables.ts';

/** The tables that each file begins with; all others stand in the last one. */
const FIRST = [['map'], ['item'], ['lang'], ['level'], ['monthCard', 'wayGeter', 'vip', 'announce']];

function config(n: number): object {
  const all = Object.entries(sampleTables());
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
/** Pictures that nearly every window shows. */
const resources = { resources: [], groups: { game: ['panel', 'btn'], quickGame: ['panel', 'btn'] } };

const json = (value: object): Uint8Array => new TextEncoder().encode(JSON.stringify(value));

/** What the names mean; between name and ending stands the version that the game asks for. */
const FILES: [RegExp, (found: string) => Uint8Array][] = [
  [/^data\/([0-5])config[\w.-]*\.json$/, (n) => json(config(Number(n)))],
  [/^data\/map[\d.]*$/, () => packMaps({})],
  [/^data\/default\.res\.json$/, () => json(resources)],
  // Every resource has its plain address and its first version.
  [/^(?:data\/resourceVersion|data\/pos|allmanifest[\w.-]*)(?:\.json)?$/, () => json({})],
];
const made = new Map<string, Uint8Array>();

/** A file by the address under which the game asks for it; made once. */
export function dataFile(address: string): Uint8Array | undefined {
  const path = address.split('?')[0] as string;
  for (const [name, make] of FILES) {
    const [found, part = ''] = name.exec(path) ?? [];
    if (found === undefined) continue;
    const key = `${name} ${part}`;
    const file = made.get(key) ?? make(part);
    made.set(key, file);
    return file;
  }
  return undefined;
}
