// What leaders' own strikes leave on the ground. It covers where light would only add to snow and sand.
import { type Canvas, Path2D } from '@napi-rs/canvas';
import type { Frames } from '../../src/engine/sheet.ts';
import { CELL } from '../maps/objects.ts';
import { filmed } from './effectSheets.ts';
import { type Pen, ROUND } from './light.ts';
import { type Color, type Dice, dice, mix, smooth, tint } from './numbers.ts';

const { cos, PI, sin } = Math;

/** Of a circle round a cell that takes in the next ones, or the next two: in cells, between the last that is hit and the first that isn't. */
const RADII = [1.7, 2.55] as const;
/** Dark below and bright above, so that it is seen on any ground. */
function rim(g: Pen, path: Path2D, color: Color, alpha: number): void {
  for (const [width, own, share] of [
    [8, '#2a0402', 0.55],
    [4, color, 1],
    [1.4, '#ffe2b0', 1],
  ] as const) {
    g.lineWidth = width;
    g.strokeStyle = tint(own, alpha * share);
    g.stroke(path);
  }
}
/** Red ground that fills until the strike falls; `shape` draws its edge at a share of its size. */
const warning =
  (shape: (share: number) => Path2D) =>
  (g: Pen, t: number): void => {
    const whole = shape(1);
    g.fillStyle = tint('#d81e08', 0.34);
    g.fill(whole);
    g.fillStyle = tint('#ff5a14', 0.5);
    g.fill(shape(mix(0.15, 1, t)));
    rim(g, whole, '#ff3a12', 0.8 + 0.2 * cos(2 * ROUND * t));
  };
const circle = (radius: number) => (share: number) => {
  const path = new Path2D();
  path.ellipse(0, 0, radius * CELL.w * share, radius * CELL.h * share, 0, 0, ROUND);
  return path;
};
const cell = (share: number) => {
  const [w, h] = [(CELL.w - 3) * share, (CELL.h - 3) * share];
  const path = new Path2D();
  path.roundRect(-w / 2, -h / 2, w, h, 7 * share);
  return path;
};

/** Threads from the middle, and others that hang between them. */
function web(g: Pen, t: number): void {
  const [SPOKES, TURNS] = [10, 5];
  const roll = dice('web');
  const ends = Array.from({ length: SPOKES }, (_, i) => ({ turn: ((i + 0.5 * roll()) * ROUND) / SPOKES, far: 0.86 + 0.14 * roll() }));
  const at = (i: number, share: number) => {
    const { turn, far } = ends[i % SPOKES] as (typeof ends)[number];
    const [x, y] = [cos(turn) * far * share * RADII[0] * CELL.w, sin(turn) * far * share * RADII[0] * CELL.h];
    return [x, y + 0.8 * sin(ROUND * t + i)] as const;
  };
  const path = new Path2D();
  ends.forEach((_, i) => {
    path.moveTo(0, 0);
    path.lineTo(...at(i, 1));
    for (let k = 1; k <= TURNS; k++) {
      const share = (k - 0.3) / TURNS;
      const [[x, y], [X, Y]] = [at(i, share), at(i + 1, share)];
      path.moveTo(x, y);
      path.quadraticCurveTo(((x + X) / 2) * 0.82, ((y + Y) / 2) * 0.82, X, Y);
    }
  });
  for (const [width, color, alpha] of [
    [4.5, '#1c1826', 0.5],
    [2, '#f4f2ff', 0.95],
  ] as const) {
    g.lineWidth = width;
    g.strokeStyle = tint(color, alpha);
    g.stroke(path);
  }
}

/** The ground breaks open from the middle, and stones fly up. */
function quake(g: Pen, t: number): void {
  const roll = dice('quake');
  const alpha = 1 - smooth(0.65, 1, t);
  const reach = smooth(-0.15, 0.35, t);
  g.lineCap = 'round';
  for (let i = 0; i < 11; i++) crack(g, (i * ROUND) / 11 + 0.3 * roll(), reach, alpha, roll);
  for (let i = 0; i < 34; i++) {
    const [turn, far, high, size] = [roll() * ROUND, RADII[1] * (0.25 + 0.7 * roll()), 15 + 40 * roll(), 3 + 7 * roll()];
    const up = Math.min(1, t * (1.1 + 0.5 * roll()));
    const [x, y] = [cos(turn) * far * CELL.w, sin(turn) * far * CELL.h - high * sin(PI * up)];
    for (const [d, color] of [
      [1.5, '#33261a'],
      [0, i % 3 ? '#a08a6c' : '#cdb892'],
    ] as const) {
      g.fillStyle = tint(color, alpha);
      g.beginPath();
      g.ellipse(x, y, size + d, size * 0.8 + d, turn, 0, ROUND);
      g.fill();
    }
  }
}
function crack(g: Pen, turn: number, reach: number, alpha: number, roll: Dice): void {
  const PARTS = 5;
  const ends = Array.from({ length: PARTS + 1 }, (_, k) => {
    const [aside, far] = [turn + (roll() - 0.5) * 0.5, (RADII[1] * reach * k) / PARTS];
    return [cos(aside) * far * CELL.w, sin(aside) * far * CELL.h] as const;
  });
  for (const [width, color, share] of [
    [11, '#c8a878', 0.6],
    [8, '#1e140c', 1],
  ] as const)
    for (let k = 0; k < PARTS; k++) {
      g.lineWidth = width - 1.5 * k;
      g.strokeStyle = tint(color, alpha * share);
      g.beginPath();
      g.moveTo(...(ends[k] as (typeof ends)[number]));
      g.lineTo(...(ends[k + 1] as (typeof ends)[number]));
      g.stroke();
    }
}

const SECOND = 1000;
const size = (radius: number, room = 6) => ({ w: 2 * (radius * CELL.w + room), h: 2 * (radius * CELL.h + room) });
const warns = { frames: 10, time: SECOND / 10 };
const FILMS = [
  { ...warns, ...size(0.5), draw: warning(cell) },
  ...RADII.map((radius) => ({ ...warns, ...size(radius), draw: warning(circle(radius)) })),
  { frames: 8, time: SECOND / 8, ...size(RADII[0]), draw: web },
  { frames: 12, time: 70, ...size(RADII[1], 60), draw: quake },
];
/** Models 4501 and more: a cell, a circle and a wide one before a strike, a web, a quake. */
const FIRST = 4501;
export const isOnGround = (model: number): boolean => model >= FIRST && model < FIRST + FILMS.length;
export function groundFilm(model: number): { canvas: Canvas; frames: Frames } {
  const { draw, ...about } = FILMS[model - FIRST] as (typeof FILMS)[number];
  return filmed({ ...about, loop: true, foot: about.h / 2 }, (g, t) => {
    g.translate(about.w / 2, about.h / 2);
    draw(g, t);
  });
}
