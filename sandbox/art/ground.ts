// Ground: pictures of 512 by 256 that join themselves on every side, laid over each other by soft masks measured on the whole map.
import { type Canvas, createCanvas, ImageData, Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import { isLiquid } from '../maps/raster.ts';
import type { Area, Ground, Land, Liquid } from '../maps/types.ts';
import { grain } from './film.ts';
import { type Color, clamp, dice, mix, rgb, smooth } from './numbers.ts';

const { abs, floor, sin } = Math;
export const WIDE = 512;
export const HIGH = 256;

/** From 0 to 1, meeting itself at the edges; `cell` is the largest puff. */
const clouds = new Map<string, Float32Array>();
function cloud(cell: number, depth = 4): Float32Array {
  const key = `${cell} ${depth}`;
  const known = clouds.get(key);
  if (known) return known;
  const out = new Float32Array(WIDE * HIGH);
  const roll = dice(`cloud${cell}`);
  for (let o = 0, s = cell, part = 0.5; o < depth; o++, s /= 2, part /= 2) {
    const columns = WIDE / s;
    const rows = HIGH / s;
    const grid = Float32Array.from({ length: columns * rows }, roll);
    for (let y = 0, i = 0; y < HIGH; y++) {
      const top = floor(y / s) * columns;
      const below = ((floor(y / s) + 1) % rows) * columns;
      const v = smooth(0, 1, (y / s) % 1);
      for (let x = 0; x < WIDE; x++, i++) {
        const l = floor(x / s);
        const r = (l + 1) % columns;
        const u = smooth(0, 1, x / s - l);
        const upper = mix(grid[top + l] as number, grid[top + r] as number, u);
        out[i] = (out[i] as number) + part * mix(upper, mix(grid[below + l] as number, grid[below + r] as number, u), v);
      }
    }
  }
  clouds.set(key, out);
  return out;
}

export const shape = (g: SKRSContext2D, fill: SKRSContext2D['fillStyle'], draw: () => void): void => {
  g.fillStyle = fill;
  g.beginPath();
  draw();
  g.fill();
};
const oval = (g: SKRSContext2D, x: number, y: number, w: number, h: number, color: string, turn = 0): void =>
  shape(g, color, () => g.ellipse(x, y, w, h, turn, 0, 7));
const flag = (g: SKRSContext2D, x: number, y: number, w: number, h: number, color: Color) =>
  shape(g, color, () => {
    g.moveTo(x, y - h);
    g.lineTo(x + w, y);
    g.lineTo(x, y + h);
    g.lineTo(x - w, y);
  });
function bow(g: SKRSContext2D, x: number, y: number, w: number, color: string): void {
  g.strokeStyle = color;
  g.lineWidth = 1.5;
  g.beginPath();
  g.moveTo(x, y);
  g.quadraticCurveTo(x + w / 2, y - 8, x + w, y);
  g.stroke();
}
function tuft(g: SKRSContext2D, x: number, y: number, h: number, color: Color): void {
  g.strokeStyle = color;
  g.lineWidth = 1.3;
  g.beginPath();
  for (const d of [-1, 0, 1]) {
    g.moveTo(x + d * 1.2, y);
    g.lineTo(x + d * h * 0.6, y - h * (d ? 0.8 : 1.1));
  }
  g.stroke();
}

const GREENS: readonly Color[] = ['#6d8a46', '#7d9a50', '#364d28', '#8fa95c'];
const FLOWERS: readonly Color[] = ['#f4efdc', '#f2cf5a', '#d98fb4'];
const LITTER: readonly Color[] = ['#7a5a2e', '#8c6a33', '#5b4526', '#6a7436', '#9a5a30'];
export const STONES: readonly Color[] = ['#8a847b', '#928a7f', '#817c76', '#989083', '#868482'];
const one = <T>(from: readonly T[], i: number): T => from[i % from.length] as T;

/** Something that lies about: how many, and one of them at x, y; `r` and `q` are chance from 0 to 1, `i` its number. */
type Litter = {
  count: number;
  draw: (g: SKRSContext2D, x: number, y: number, r: number, q: number, i: number) => void;
  place?: (i: number) => [number, number];
};
/** From a dark to a light tone, in puffs of a size; then what lies there. */
type Look = { puff: number; tones: [Color, Color]; lie: Litter[] };
/** Bare earth with pebbles: their shade, and two tones of theirs. */
const earth = (tones: [Color, Color], shade: Color, ...pebbles: [Color, Color]): Look => ({
  puff: 64,
  tones,
  lie: [
    {
      count: 170,
      draw(g, x, y, r, _q, i) {
        oval(g, x, y + 1, 1.5 + r * 3, 1 + r * 2, shade);
        oval(g, x - 0.3, y, 1.4 + r * 2.6, 0.8 + r * 1.6, one(pebbles, i));
      },
    },
  ],
});
/** Flagstones have their places; the light falls on their upper left. */
const flagstones = (joint: Color, light: Color, stones: readonly Color[]): Look => ({
  puff: 32,
  tones: ['#4c4a45', '#524f49'],
  lie: [
    {
      count: 96,
      place: (i) => [(i % 8) * 64 + ((i >> 3) % 2) * 32, ((i >> 3) * HIGH) / 12],
      draw(g, x, y, r) {
        flag(g, x + 0.8, y + 1.4, 30.6, 20.3, joint);
        flag(g, x - 0.6, y - 0.4, 28.6, 18.9, light);
        flag(g, x + 0.4, y + 0.6, 27.2, 17.9, one(stones, floor(r * 5)));
      },
    },
  ],
});
const GROUNDS: Record<Ground, Look> = {
  grass: {
    puff: 128,
    tones: ['#3b5129', '#5d783c'],
    lie: [
      { count: 640, draw: (g, x, y, r, _q, i) => tuft(g, x, y, 4 + r * 3, one(GREENS, i)) },
      {
        count: 14,
        draw(g, x, y, _r, _q, i) {
          for (const [dx, dy] of [
            [0, 0],
            [5, 2],
            [1, 5],
          ] as const)
            oval(g, x + dx, y + dy, 1.7, 1.6, one(FLOWERS, i));
        },
      },
    ],
  },
  forest: {
    puff: 64,
    tones: ['#33331f', '#4a4a2c'],
    lie: [
      { count: 420, draw: (g, x, y, r, q, i) => oval(g, x, y, 2 + r * 2.5, 1.5, one(LITTER, i), q * 3) },
      { count: 60, draw: (g, x, y, r) => tuft(g, x, y, 6 + r * 4, '#5f7a3a') },
    ],
  },
  sand: {
    puff: 128,
    tones: ['#b3935c', '#d5b983'],
    lie: [
      {
        count: 60,
        draw(g, x, y, r) {
          bow(g, x, y, 18 + r * 40, 'rgba(140,108,62,.5)');
          bow(g, x, y + 2, 18 + r * 40, 'rgba(240,218,170,.6)');
        },
      },
    ],
  },
  snow: {
    puff: 128,
    tones: ['#bccbdb', '#e7eef5'],
    lie: [
      {
        count: 70,
        draw(g, x, y, r) {
          bow(g, x, y + 1.5, 14 + r * 44, 'rgba(140,164,194,.55)');
          bow(g, x, y, 14 + r * 44, '#f6fafc');
        },
      },
    ],
  },
  ice: {
    puff: 128,
    tones: ['#8fb8d2', '#c3deec'],
    lie: [
      { count: 46, draw: (g, x, y, r) => bow(g, x, y, 20 + r * 50, 'rgba(240,250,255,.8)') },
      { count: 20, draw: (g, x, y, r, q) => oval(g, x, y, 20 + r * 22, 2, 'rgba(255,255,255,.35)', q - 0.5) },
    ],
  },
  dirt: earth(['#7d6540', '#978053'], '#5f4b2f', '#a08a60', '#b39c70'),
  red: earth(['#7a3f2a', '#9c5838'], '#57291b', '#b06a48', '#c4825c'),
  rock: earth(['#3d4347', '#565e62'], '#2a2f33', '#6a7276', '#7d868a'),
  ash: earth(['#2c2725', '#443b36'], '#1c1817', '#5d524b', '#6d625a'),
  dark: { puff: 128, tones: ['#121016', '#1d1a22'], lie: [] },
  mist: {
    puff: 128,
    tones: ['#8fa39a', '#ccd8d0'],
    lie: [{ count: 50, draw: (g, x, y, r, q) => oval(g, x, y, 30 + r * 36, 5 + q * 5, 'rgba(238,246,240,.22)') }],
  },
  stone: flagstones('#5a554e', '#aea696', STONES),
  slab: flagstones('#26263a', '#6f6c92', ['#4a4868', '#524f72', '#45435f', '#5a567a']),
  jade: flagstones('#4b6a60', '#dcebdc', ['#a9c9b6', '#b7d3c0', '#9dbfae', '#c3dbc8']),
};

const grounds = new Map<Ground, Uint8ClampedArray>();
/** 512 by 256 pixels that join themselves on every side. */
export function ground(kind: Ground): Uint8ClampedArray {
  const known = grounds.get(kind);
  if (known) return known;
  const { puff, tones, lie } = GROUNDS[kind];
  const [dark, light] = [rgb(tones[0]), rgb(tones[1])];
  const n = cloud(puff);
  const image = new ImageData(WIDE, HIGH);
  const g = createCanvas(WIDE, HIGH).getContext('2d');
  const roll = dice(kind);
  for (let i = 0; i < WIDE * HIGH; i++) {
    const step = clamp(floor((n[i] as number) * 10.5 - 2.6), 0, 4) / 4;
    image.data.set([mix(dark[0], light[0], step), mix(dark[1], light[1], step), mix(dark[2], light[2], step), 255], i * 4);
  }
  g.putImageData(image, 0, 0);
  for (const { count, draw, place = (): [number, number] => [roll() * WIDE, roll() * HIGH] } of lie)
    for (let i = 0; i < count; i++) {
      const r = roll();
      const q = roll();
      const [x, y] = place(i);
      // What reaches over an edge comes in at the other.
      for (const X of [x - WIDE, x, x + WIDE])
        for (const Y of [y - HIGH, y, y + HIGH])
          if (abs(X - WIDE / 2) < WIDE / 2 + 70 && abs(Y - HIGH / 2) < HIGH / 2 + 40) draw(g, X, Y, r, q, i);
    }
  const { data } = g.getImageData(0, 0, WIDE, HIGH);
  grounds.set(kind, data);
  return data;
}

const PAVED = new Set<Area['kind']>(['stone', 'slab', 'jade']);
type Tone = readonly [number, number, number];
/** At its shore, in its middle, and how much lighter its foam is. */
const LIQUIDS: Record<Liquid, { shallow: Tone; deepest: Tone; foam: number }> = {
  water: { shallow: [92, 150, 144], deepest: [32, 88, 112], foam: 92 },
  lava: { shallow: [112, 26, 10], deepest: [236, 104, 22], foam: -60 },
};
/** How strongly an area covers each pixel of a piece of the map: falls evenly outwards over some 44 pixels. None where it does not reach. */
function mask(g: SKRSContext2D, { path, road }: Area, x: number, y: number, w: number, h: number): Uint8ClampedArray | null {
  const line = new Path2D(path);
  const [left, top, right, bottom] = line.computeTightBounds();
  const reach = (road ?? 0) / 2 + 22;
  if (left - reach > x + w || right + reach < x || top - reach > y + h || bottom + reach < y) return null;
  g.clearRect(0, 0, w, h);
  g.save();
  g.translate(-x, -y);
  g.lineCap = g.lineJoin = 'round';
  for (let i = 0; i < 12; i++) {
    g.globalAlpha = 1 / (12 - i);
    g.lineWidth = (road ?? 0) + 44 - i * 4;
    g.stroke(line);
  }
  if (!road) g.fill(line);
  g.restore();
  return g.getImageData(0, 0, w, h).data;
}

/** Grass leans over every edge, also from beyond the piece's own. */
const MARGIN = 8;
/** A piece of a map's ground, without what stands on it. */
export function groundPiece(land: Pick<Land, 'base' | 'areas'>, x: number, y: number, w: number, h: number): Canvas {
  const canvas = createCanvas(w, h);
  canvas.getContext('2d').drawImage(lay(land, x - MARGIN, y - MARGIN, w + 2 * MARGIN, h + 2 * MARGIN), -MARGIN, -MARGIN);
  return canvas;
}
function lay({ base, areas }: Pick<Land, 'base' | 'areas'>, x: number, y: number, w: number, h: number): Canvas {
  const canvas = createCanvas(w, h);
  const g = canvas.getContext('2d');
  const image = new ImageData(w, h);
  const out = image.data;
  const rag = cloud(16, 3);
  const slow = cloud(128);
  const fringe: [x: number, y: number, t: number][] = [];
  const below = ground(base);
  // Where a pixel of this piece lies in the pictures that join themselves.
  const rows = Array.from({ length: h }, (_, r) => ((((y + r) % HIGH) + HIGH) % HIGH) * WIDE);
  const columns = Array.from({ length: w }, (_, c) => (((x + c) % WIDE) + WIDE) % WIDE);
  for (let r = 0, o = 0; r < h; r++)
    for (let c = 0; c < w; c++, o += 4) {
      const t = ((rows[r] as number) + (columns[c] as number)) * 4;
      out[o] = below[t] as number;
      out[o + 1] = below[t + 1] as number;
      out[o + 2] = below[t + 2] as number;
      out[o + 3] = 255;
    }
  for (const area of areas) {
    const cover = mask(g, area, x, y, w, h);
    if (!cover) continue;
    const top = isLiquid(area.kind) ? null : ground(area.kind);
    const { shallow, deepest, foam } = LIQUIDS[isLiquid(area.kind) ? area.kind : 'water'];
    const ragged = PAVED.has(area.kind) ? 0.1 : 0.5;
    for (let r = 0, o = 0; r < h; r++)
      for (let c = 0; c < w; c++, o += 4) {
        const covered = cover[o + 3] as number;
        if (!covered) continue;
        const t = (rows[r] as number) + (columns[c] as number);
        const v = covered / 255 + ((rag[t] as number) - 0.45) * ragged;
        if (v < 0.4) continue;
        if (v > 0.46 && v < 0.5 && base === 'grass' && grain(t, t >> 8) < 9) fringe.push([c, r, t]);
        // foam, then glints
        const wet =
          v < 0.54
            ? foam
            : v > 0.6 && v < 0.62
              ? 30
              : !top && sin((t >> 9) * 0.42 + (slow[t] as number) * 30) > 0.93 && (rag[t] as number) > 0.47
                ? 24
                : 0;
        const deep = top ? 0 : smooth(0.5, 1.05, v);
        for (let k = 0; k < 3; k++)
          out[o + k] =
            v < 0.5
              ? (out[o + k] as number) * (v < 0.45 ? 0.9 : 0.74)
              : top
                ? (top[t * 4 + k] as number) * (v < 0.55 ? 0.86 : 1)
                : mix(shallow[k] as number, deepest[k] as number, deep) + wet;
      }
  }
  g.putImageData(image, 0, 0);
  for (const [c, r, t] of fringe) tuft(g, c, r + 3, 6, one(GREENS, t));
  return canvas;
}
