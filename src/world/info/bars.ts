// Bars over heads as ready pictures, one for every pixel that is full.
import { CanvasSource, DOMAdapter, Rectangle, Texture } from 'pixi.js';

/** Shorter than a cell is wide, lest those of neighbours read as one. */
export const LONG = 44;
const FINE = 2;
const [WIDTH, HEIGHT] = [LONG + 2, 6];
const COLORS = {
  life: ['#e8493c', '#9c211b'],
  inner: ['#ffd75e', '#b07a14'],
  shield: ['#8fd0ff', '#2f74b8'],
} as const;
export type Bar = keyof typeof COLORS;

let made: Record<Bar, Texture[]> | undefined;

/** `share` from 0 to 1. */
export function bar(kind: Bar, share: number): Texture {
  made ??= make();
  const full = Math.round(Math.min(Math.max(share || 0, 0), 1) * LONG);
  // Who lives has something left, and it shows.
  return made[kind][share > 0 ? Math.max(full, 1) : 0] as Texture;
}

const COLUMNS = 17;
function make(): Record<Bar, Texture[]> {
  const rows = Math.ceil((LONG + 1) / COLUMNS);
  const canvas = DOMAdapter.get().createCanvas(COLUMNS * WIDTH * FINE, 3 * rows * HEIGHT * FINE);
  const g = canvas.getContext('2d') as CanvasRenderingContext2D;
  g.scale(FINE, FINE);
  const source = new CanvasSource({ resource: canvas as HTMLCanvasElement, resolution: FINE });
  source.autoGarbageCollect = false;
  const draw = (kind: Bar, k: number) =>
    Array.from({ length: LONG + 1 }, (_, full) => {
      const [x, y] = [(full % COLUMNS) * WIDTH, (k * rows + Math.floor(full / COLUMNS)) * HEIGHT];
      g.fillStyle = '#140d09';
      g.fillRect(x, y, WIDTH, HEIGHT);
      g.fillStyle = '#3a2a22';
      g.fillRect(x + 1, y + 1, LONG, HEIGHT - 2);
      const [light, deep] = COLORS[kind];
      g.fillStyle = deep;
      g.fillRect(x + 1, y + 1, full, HEIGHT - 2);
      g.fillStyle = light;
      g.fillRect(x + 1, y + 1, full, 2.5);
      return new Texture({ source, frame: new Rectangle(x, y, WIDTH, HEIGHT) });
    });
  return { life: draw('life', 0), inner: draw('inner', 1), shield: draw('shield', 2) };
}
