// Pictures of maps: sheets of ground and of what stands on it, and the whole map in small.
import { type Canvas, createCanvas, Path2D } from '@napi-rs/canvas';
import { picture } from '../maps/objects.ts';
import { objectSheet, SHEET } from '../maps/sheets.ts';
import type { Ground, Kind, Land, Liquid } from '../maps/types.ts';
import { groundPiece } from './ground.ts';
import type { Color } from './numbers.ts';
import { type Look, STAND, shadow, thing } from './things.ts';

const shadows = new Map<string, Canvas>();
function shadowOf(look: Look): Canvas {
  const key = `${look.kind} ${look.variant} ${look.size} ${look.yaw}`;
  const known = shadows.get(key) ?? shadow(look);
  shadows.set(key, known);
  return known;
}
/** How far things shine under a roof. */
const LIGHTS: Partial<Record<Kind, number>> = { brazier: 230, altar: 320, crystal: 120, crack: 120, hoard: 120 };
/** The dark under a roof, and holes in it where something shines. */
function dusk({ things }: Land, x: number, y: number): Canvas {
  const canvas = createCanvas(SHEET.w, SHEET.h);
  const g = canvas.getContext('2d');
  g.fillStyle = 'rgba(10,6,28,.42)';
  g.fillRect(0, 0, SHEET.w, SHEET.h);
  g.globalCompositeOperation = 'destination-out';
  for (const { kind, size = 1, ...at } of things) {
    const far = (LIGHTS[kind] ?? 0) * size;
    if (!far) continue;
    const light = g.createRadialGradient(0, 0, 0, 0, 0, far);
    light.addColorStop(0, 'rgba(0,0,0,.9)');
    light.addColorStop(1, 'rgba(0,0,0,0)');
    g.setTransform(1, 0, 0, 0.6, at.x - x, at.y - y);
    g.fillStyle = light;
    g.fillRect(-far, -far, 2 * far, 2 * far);
  }
  return canvas;
}
/** Sheet `page` of a map's ground, counted from 1 and row by row, with the shadows of what stands there. */
export function groundSheet(land: Land, page: number): Canvas {
  const across = Math.ceil(land.width / SHEET.w);
  const x = ((page - 1) % across) * SHEET.w;
  const y = Math.floor((page - 1) / across) * SHEET.h;
  const canvas = groundPiece(land, x, y, SHEET.w, SHEET.h);
  const g = canvas.getContext('2d');
  for (const at of land.things) {
    if (at.x < x - 200 || at.x > x + SHEET.w + 200 || at.y < y - 200 || at.y > y + SHEET.h + 200) continue;
    g.drawImage(shadowOf(picture(at)), at.x - x - STAND.x, at.y - y - STAND.y);
  }
  if (land.base === 'dark') g.drawImage(dusk(land, x, y), 0, 0);
  return canvas;
}
export function thingSheet(land: Land): Canvas {
  const { w, h, places } = objectSheet(land);
  const canvas = createCanvas(w, h);
  const g = canvas.getContext('2d');
  for (const one of places)
    g.drawImage(thing(one, land.name), STAND.x - one.left, STAND.y - one.up, one.w, one.h, one.x, one.y, one.w, one.h);
  return canvas;
}

const TONES: Record<Ground | Liquid, Color> = {
  grass: '#56713a',
  forest: '#45452a',
  sand: '#c9ab74',
  snow: '#d8e2ec',
  ice: '#a9cbdf',
  dirt: '#8e774d',
  red: '#8e4f34',
  rock: '#4c5357',
  ash: '#3a322e',
  dark: '#18161d',
  stone: '#8c867c',
  slab: '#4e4b6d',
  jade: '#aecbb9',
  mist: '#b4c4bc',
  water: '#2f7084',
  lava: '#d8531c',
};
/** The whole map, `scale` times its size; `drawn` are things of other maps. */
export function smallMap({ width, height, base, areas, things }: Land, scale: number, drawn = new Map<string, Canvas>()): Canvas {
  // Drawn larger and then shrunk: so its edges are soft and its trees still trees.
  const fine = Math.max(scale, 1 / 4);
  const large = createCanvas(width * fine, height * fine);
  const g = large.getContext('2d');
  g.scale(fine, fine);
  g.fillStyle = TONES[base];
  g.fillRect(0, 0, width, height);
  g.lineCap = g.lineJoin = 'round';
  for (const { kind, path, road = 0 } of areas) {
    const line = new Path2D(path);
    for (const [more, color] of [
      [36, 'rgba(30,24,14,.35)'],
      [14, TONES[kind]],
    ] as const) {
      g.lineWidth = road + more;
      g.strokeStyle = color;
      g.stroke(line);
    }
    if (road) continue;
    g.fillStyle = TONES[kind];
    g.fill(line);
  }
  for (const at of [...things].sort((a, b) => a.y - b.y)) {
    // The differences between two oaks are lost here.
    const known = drawn.get(`${at.kind} ${at.yaw}`) ?? thing({ kind: at.kind, variant: 0, size: 1, yaw: at.yaw ?? 0 });
    drawn.set(`${at.kind} ${at.yaw}`, known);
    const size = (at.size ?? 1) * 1.3;
    g.drawImage(known, at.x - STAND.x * size, at.y - STAND.y * size, known.width * size, known.height * size);
  }
  const canvas = createCanvas(Math.round(width * scale), Math.round(height * scale));
  const small = canvas.getContext('2d');
  small.imageSmoothingQuality = 'high';
  small.drawImage(large, 0, 0, canvas.width, canvas.height);
  return canvas;
}
/** Small maps one below the other. */
export function minimap(lands: readonly Land[], scale: number): Canvas {
  const drawn = new Map<string, Canvas>();
  const all = lands.map((land) => smallMap(land, scale, drawn));
  const canvas = createCanvas(
    Math.max(...all.map(({ width }) => width)),
    all.reduce((sum, { height }) => sum + height, 0),
  );
  const g = canvas.getContext('2d');
  let y = 0;
  for (const one of all) {
    g.drawImage(one, 0, y);
    y += one.height;
  }
  return canvas;
}
