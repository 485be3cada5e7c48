// Woods and meadows: things strewn over a round place, never on roads, in water or into each other, always the same.
import { GRAIN, taken } from './raster.ts';
import type { Kind, Land, Placed } from './types.ts';

/** `kinds` are taken in turn by chance; one named twice comes twice as often. `apart`: pixels between two of them. */
export type Grove = { x: number; y: number; rx: number; ry: number; kinds: Kind[]; count: number; apart?: number };

/** Things stand on a fine grid, so that equal ones share their pictures. */
const STEP = { x: 24, y: 16 };
const SIZES = [0.85, 1, 1.15];

/** So many pieces of fence or wall from the left on, post on post. */
export const fence = (x: number, y: number, pieces: number, kind: Kind = 'fence'): Placed[] =>
  Array.from({ length: pieces }, (_, i) => ({ kind, x: x + i * 64, y }));

/** They grow when somebody first looks: most who load a map's data never do. */
export function plant(land: Omit<Land, 'things'>, things: Placed[], groves: Grove[]): Land {
  let all: Placed[] | undefined;
  return {
    ...land,
    get things() {
      all ??= grow(land, things, groves);
      return all;
    },
  };
}

function grow(land: Omit<Land, 'things'>, things: Placed[], groves: Grove[]): Placed[] {
  const columns = Math.ceil(land.width / GRAIN);
  const full = taken({ ...land, things }, 40);
  let seed = 99;
  const roll = () => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  };
  const rows = Math.ceil(land.height / GRAIN);
  const isFull = (x: number, y: number) => full[Math.max(0, Math.min(Math.floor(y / GRAIN), rows - 1)) * columns + Math.floor(x / GRAIN)];
  const grown: Placed[] = [];
  for (const { x, y, rx, ry, kinds, count, apart = 84 } of groves) {
    for (let tries = count * 6, left = count; tries && left; tries--) {
      const turn = roll() * 2 * Math.PI;
      const far = Math.sqrt(roll());
      const at = {
        x: Math.round((x + Math.cos(turn) * far * rx) / STEP.x) * STEP.x,
        y: Math.round((y + Math.sin(turn) * far * ry) / STEP.y) * STEP.y,
      };
      const kind = kinds[Math.floor(roll() * kinds.length)] as Kind;
      const size = SIZES[Math.floor(roll() * SIZES.length)] as number;
      if (at.x < 0 || at.y < 0 || at.x >= land.width || at.y >= land.height + 60) continue;
      // Neither its foot nor its crown may be where something else is.
      if (isFull(at.x, at.y) || isFull(at.x, at.y - 50) || isFull(at.x, at.y - 90)) continue;
      if (grown.some((other) => (other.x - at.x) ** 2 + ((other.y - at.y) * 1.5) ** 2 < apart ** 2)) continue;
      grown.push({ kind, ...at, size });
      left--;
    }
  }
  return [...things, ...grown].sort((a, b) => a.y - b.y);
}
