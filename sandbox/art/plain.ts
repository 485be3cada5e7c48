// The plain that runs to the horizon of a painting, laid with the tiles of the maps.
import { createCanvas, ImageData } from '@napi-rs/canvas';
import type { Ground } from '../maps/types.ts';
import { FAR, H, HAZE, type Pen, SUN, W } from './evening.ts';
import { ground, HIGH, WIDE } from './ground.ts';
import { clamp, dice, mix, type Rgb, rgb, smooth } from './numbers.ts';

const { abs, exp, floor, log2, sin } = Math;
/** Things at the lower edge are so many times their size. */
const NEAR = 1.8;
/** From 0 at the horizon to 1 at the lower edge. */
export const nearness = (y: number): number => (y - FAR) / (H - FAR);
export const scaleAt = (y: number): number => nearness(y) * NEAR;

type Tile = { data: Uint8ClampedArray; w: number; h: number };
/** A tile in sizes that halve: what is far off would flicker in full detail. */
function pyramid(kind: Ground): Tile[] {
  let canvas = createCanvas(WIDE, HIGH);
  canvas.getContext('2d').putImageData(new ImageData(Uint8ClampedArray.from(ground(kind)), WIDE, HIGH), 0, 0);
  return Array.from({ length: 5 }, () => {
    const { width: w, height: h } = canvas;
    const { data } = canvas.getContext('2d').getImageData(0, 0, w, h);
    const half = createCanvas(w / 2, h / 2);
    half.getContext('2d').drawImage(canvas, 0, 0, w / 2, h / 2);
    canvas = half;
    return { data, w, h };
  });
}
/** The colour at a place of a tile, in the evening's light. */
function look({ data, w, h }: Tile, u: number, v: number, light: number): Rgb {
  const i = (floor(v * h) * w + floor(u * w)) * 4;
  return [(data[i] as number) * light * 1.12, (data[i + 1] as number) * light * 0.97, (data[i + 2] as number) * light * 0.86];
}
const over = (a: Rgb, b: Rgb, t: number): Rgb => [mix(a[0], b[0], t), mix(a[1], b[1], t), mix(a[2], b[2], t)];

/** Where the middles of road and river lie, and how wide they are there. */
const road = (t: number) => ({ x: W / 2 + 60 * sin(t * 7) * t, half: 4 + 74 * t });
const avenue = (t: number) => ({ x: W / 2, half: 30 + 560 * t });
export const river = (t: number) => ({ x: 690 + 520 * t ** 0.8 + 40 * sin(t * 9), half: 16 + 120 * t });
const [GOLD, VIOLET] = [rgb('#ffc478'), rgb('#4a4a80')];

/** With a road and a river, or with a wide avenue of flagstones. */
export function plain(g: Pen, paved = false): void {
  const tiles = pyramid('grass');
  const earth = pyramid(paved ? 'stone' : 'dirt');
  const image = g.getImageData(0, FAR, W, H - FAR);
  const haze = rgb(HAZE);
  const ragged = Float32Array.from({ length: 512 }, dice('waves'));
  for (let y = 2; y < H - FAR; y++) {
    const t = y / (H - FAR);
    const s = t * NEAR;
    const level = clamp(floor(0.4 - log2(s)), 0, tiles.length - 1);
    const [way, stream] = [paved ? avenue(t) : road(t), river(t)];
    const v = ((620 / s) % HIGH) / HIGH;
    const far = exp(-t * 5.5) * 0.85;
    for (let x = 0; x < W; x++) {
      const u = ((((x - W / 2) / s) % WIDE) + WIDE) % WIDE;
      const light = 0.62 + 0.34 * exp(-(((x - SUN.x) / 420) ** 2)) + 0.12 * (1 - t);
      let color = look(tiles[level] as Tile, u / WIDE, v, light);
      const rag = ((ragged[floor(u / 3) & 511] as number) - 0.5) * 14 * s;
      const trodden = (way.half - abs(x - way.x) + rag) / (6 * s + 1);
      if (trodden > 0) color = over(color, look(earth[level] as Tile, u / WIDE, v, light), clamp(trodden));
      const wet = paved ? -1 : (stream.half - abs(x - stream.x) + rag) / (8 * s + 1);
      if (wet > -1 && wet < 0) color = over(color, [0, 0, 0], 0.3);
      if (wet > 0) {
        // The water shows the sky: gold towards the sun, violet towards us.
        const swell = 0.5 + 0.5 * sin(207 / s + sin(x / (26 * s)) * 1.4);
        color = over(color, over(GOLD, VIOLET, smooth(0, 0.75, t + 0.1 * swell)), clamp(wet));
        if (wet > 0.5 && swell > 0.93) color = over(color, GOLD, 0.25);
      }
      image.data.set([...over(color, haze, far), 255], (y * W + x) * 4);
    }
  }
  g.putImageData(image, 0, FAR);
}
