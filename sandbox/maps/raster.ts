// Areas and things as a coarse picture, to ask what lies where.
import { createCanvas, Path2D } from '@napi-rs/canvas';
import type { Area, Kind, Land, Liquid, Placed } from './types.ts';

/** Map pixels that one pixel stands for: a cell is 6 by 4 of them. */
export const GRAIN = 8;

/** What a thing covers at size 1, seen from where it stands. Figures are drawn over things, so nobody may stand where a crown or a roof is. */
const COVER: Record<Kind, { round?: [x: number, y: number, rx: number, ry: number]; box?: [x: number, y: number, w: number, h: number] }> =
  {
    oak: { round: [0, -62, 42, 40], box: [-14, -30, 28, 38] },
    maple: { round: [0, -58, 42, 38], box: [-14, -30, 28, 38] },
    blossom: { round: [0, -60, 42, 38], box: [-14, -30, 28, 38] },
    bush: { round: [0, -5, 34, 32] },
    pine: { round: [0, -34, 33, 44] },
    snowpine: { round: [0, -34, 33, 44] },
    slate: { box: [-76, -92, 152, 114] },
    clay: { box: [-76, -92, 152, 114] },
    rock: { round: [2, -6, 30, 20] },
    gate: { box: [-108, -120, 216, 126] },
    fence: { box: [-39, -16, 78, 20] },
    lily: {},
    deadwood: { round: [0, -48, 24, 36], box: [-12, -30, 24, 34] },
    wall: { box: [-42, -62, 84, 72] },
    column: { box: [-21, -92, 42, 98] },
    brazier: { box: [-18, -60, 36, 66] },
    nest: { round: [0, -10, 62, 40] },
    bones: {},
    post: { box: [-18, -56, 36, 62] },
    banner: { box: [-21, -96, 42, 102] },
    crack: {},
    crag: { round: [0, -14, 32, 28] },
    sword: { box: [-8, -40, 16, 44] },
    altar: { box: [-66, -70, 132, 104] },
    hoard: { round: [0, -8, 46, 30] },
    crystal: { round: [0, -22, 28, 32] },
    bamboo: { round: [0, -80, 34, 40], box: [-14, -50, 28, 54] },
    ridge: { round: [0, -12, 48, 30] },
    tent: { round: [0, -18, 56, 46] },
    palace: { box: [-150, -130, 300, 176] },
  };

type Pen = ReturnType<ReturnType<typeof createCanvas>['getContext']>;

function pen(land: Land): Pen {
  const g = createCanvas(Math.ceil(land.width / GRAIN), Math.ceil(land.height / GRAIN)).getContext('2d');
  g.scale(1 / GRAIN, 1 / GRAIN);
  g.lineCap = 'round';
  g.lineJoin = 'round';
  return g;
}
/** `edge`: pixels that it reaches beyond its line. */
function fill(g: Pen, { path, road }: Pick<Area, 'path' | 'road'>, edge: number): void {
  const line = new Path2D(path);
  g.lineWidth = (road ?? 0) + 2 * edge;
  if (g.lineWidth > 0) g.stroke(line);
  if (road === undefined) g.fill(line);
}
function cover(g: Pen, { kind, x, y, size = 1 }: Placed): void {
  const { round, box } = COVER[kind];
  g.beginPath();
  if (round) g.ellipse(x + round[0] * size, y + round[1] * size, round[2] * size, round[3] * size, 0, 0, 7);
  if (box) g.rect(x + box[0] * size, y + box[1] * size, box[2] * size, box[3] * size);
  g.fill();
}
/** The alpha of every grain. */
const read = (g: Pen): Uint8Array => {
  const { width, height } = g.canvas;
  const { data } = g.getImageData(0, 0, width, height);
  return new Uint8Array(width * height).map((_, i) => data[i * 4 + 3] as number);
};

/** Some things only lie there: one walks over them. */
export const isFlat = ({ kind }: Placed): boolean => Object.keys(COVER[kind]).length === 0;

export const isLiquid = (kind: Area['kind']): kind is Liquid => kind === 'water' || kind === 'lava';
/** Where one cannot walk: in water that no road crosses, and where something stands. */
export function blocked(land: Land): Uint8Array {
  const g = pen(land);
  for (const area of land.areas) {
    g.globalCompositeOperation = isLiquid(area.kind) ? 'source-over' : 'destination-out';
    fill(g, area, 8);
  }
  g.globalCompositeOperation = 'source-over';
  for (const thing of land.things) cover(g, thing);
  return read(g);
}
/** Where nothing may be planted: roads, places and water with some room round them, and what stands already. */
export function taken(land: Land, room: number): Uint8Array {
  const g = pen(land);
  for (const area of land.areas) if (area.kind !== 'forest') fill(g, area, room);
  g.lineWidth = 2 * room;
  for (const thing of land.things) {
    cover(g, thing);
    g.stroke();
  }
  return read(g);
}
export function inside(land: Land, path: string): Uint8Array {
  const g = pen(land);
  fill(g, { path }, 0);
  return read(g);
}
