// What stands on a map as the game lays it: cut along the cells' columns, each strip standing on the cell of its lower edge.
import type { Kind, Land, Placed } from './types.ts';

/** How far a thing's picture reaches from where it stands: left, up, right, down. */
const REACH: Record<Kind, [left: number, up: number, right: number, down: number]> = {
  oak: [52, 110, 52, 12],
  maple: [52, 110, 52, 12],
  blossom: [52, 110, 52, 12],
  bush: [40, 46, 40, 32],
  pine: [42, 100, 42, 14],
  snowpine: [42, 100, 42, 14],
  slate: [80, 100, 80, 26],
  clay: [80, 100, 80, 26],
  rock: [36, 34, 36, 16],
  gate: [112, 142, 112, 8],
  fence: [42, 30, 42, 6],
  lily: [40, 22, 40, 18],
  deadwood: [30, 94, 30, 8],
  wall: [43, 82, 43, 24],
  column: [22, 110, 22, 12],
  brazier: [20, 88, 20, 8],
  nest: [66, 53, 66, 32],
  bones: [35, 26, 35, 18],
  post: [28, 67, 28, 8],
  banner: [26, 105, 26, 7],
  crack: [52, 12, 68, 12],
  crag: [40, 62, 40, 18],
  sword: [30, 66, 30, 10],
  altar: [80, 120, 80, 44],
  hoard: [52, 62, 52, 26],
  crystal: [36, 78, 36, 16],
  bamboo: [44, 140, 44, 14],
  ridge: [56, 66, 56, 24],
  tent: [62, 84, 62, 36],
  palace: [170, 186, 170, 60],
};
/** Different pictures of the same kind. */
const VARIANTS = 3;
export const CELL = { w: 48, h: 32 };

/** One drawn thing; `left` and `up` say where it stands in its picture. */
export type Picture = {
  key: string;
  kind: Kind;
  variant: number;
  size: number;
  yaw: number;
  w: number;
  h: number;
  left: number;
  up: number;
};
/** `at` pixels from the picture's left edge, which may be negative; `foot` pixels of air below it. */
export type Strip = { picture: Picture; at: number; foot: number };
export type Objects = { pictures: Picture[]; strips: Strip[]; cells: { x: number; y: number; strip: number }[] };

export function picture({ kind, x, y, size = 1, yaw = 0 }: Placed): Picture {
  const variant = Math.floor(x / 24 + y / 16) % VARIANTS;
  const turned = yaw ? 1.2 : 1;
  const [left, up, right, down] = REACH[kind].map((reach) => Math.ceil(reach * size * turned)) as [number, number, number, number];
  return { key: `${kind} ${variant} ${size} ${yaw}`, kind, variant, size, yaw, w: left + right, h: up + down, left, up };
}

export function objects(land: Land): Objects {
  const pictures = new Map<string, Picture>();
  const strips = new Map<string, number>();
  const made: Strip[] = [];
  const cells: Objects['cells'] = [];
  const taken = new Set<string>();
  const rows = land.height / CELL.h;
  for (const thing of [...land.things].sort((a, b) => a.y - b.y)) {
    const found = picture(thing);
    const one = pictures.get(found.key) ?? found;
    pictures.set(one.key, one);
    const left = thing.x - one.left;
    const bottom = thing.y - one.up + one.h;
    for (let column = Math.floor(left / CELL.w); column * CELL.w < left + one.w; column++) {
      // A cell holds one object: whoever comes later stands a row further down, on a higher foot; at the map's edge, further up.
      const first = Math.min(Math.ceil(bottom / CELL.h), rows) - 1;
      let row = first;
      while (row < rows && taken.has(`${column} ${row}`)) row++;
      if (row === rows) for (row = first; taken.has(`${column} ${row}`); ) row--;
      if (column < 0 || column * CELL.w >= land.width) continue;
      taken.add(`${column} ${row}`);
      const strip = { picture: one, at: column * CELL.w - left, foot: (row + 1) * CELL.h - bottom };
      const key = `${one.key} ${strip.at} ${strip.foot}`;
      const index = strips.get(key) ?? made.push(strip) - 1;
      strips.set(key, index);
      cells.push({ x: column, y: row, strip: index });
    }
  }
  return { pictures: [...pictures.values()], strips: made, cells };
}
