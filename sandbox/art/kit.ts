// The pictures that the components ask for, in dark ink and bronze; most are stretched from their middle.
import type { SKRSContext2D } from '@napi-rs/canvas';
import { CELLS } from './cells.ts';
import { valley } from './valley.ts';

type Paint = (g: SKRSContext2D, w: number, h: number) => void;
export type Recipe = readonly [width: number, height: number, paint: Paint];

function ramp(g: SKRSContext2D, height: number, colours: readonly string[], across = 0) {
  const made = g.createLinearGradient(0, 0, across, across ? 0 : height);
  for (const [i, colour] of colours.entries()) made.addColorStop(i / (colours.length - 1), colour);
  return made;
}
function box(g: SKRSContext2D, inset: number, w: number, h: number, r: number): void {
  g.beginPath();
  g.roundRect(inset, inset, w - 2 * inset, h - 2 * inset, r);
}
function line(g: SKRSContext2D, colour: string, width: number): void {
  g.lineWidth = width;
  g.strokeStyle = colour;
  g.stroke();
}

/** A face from light to dark with a thin edge: buttons, tabs, cells. */
const face =
  (colours: readonly string[], edge: string, r: number, width = 1.5): Paint =>
  (g, w, h) => {
    g.fillStyle = ramp(g, h, colours);
    box(g, 0, w, h, r);
    g.fill();
    box(g, width / 2 + 0.25, w, h, r - 1);
    line(g, edge, width);
  };
const panel: Paint = (g, w, h) => {
  g.fillStyle = ramp(g, h, ['#2f241a', '#191410']);
  box(g, 0, w, h, 8);
  g.fill();
  box(g, 1.5, w, h, 7);
  line(g, '#5d4524', 3);
  box(g, 5.5, w, h, 4);
  line(g, '#d8b26a', 1);
};
const title: Paint = (g, w, h) => {
  g.fillStyle = ramp(g, h, ['rgba(216,178,106,0)', 'rgba(216,178,106,.28)', 'rgba(216,178,106,0)'], w);
  g.fillRect(0, 0, w, h);
};
/** A sign drawn in lines over a face; the points are shares of its size. */
const sign =
  (under: Paint, colour: string, ...strokes: [x: number, y: number][][]): Paint =>
  (g, w, h) => {
    under(g, w, h);
    g.lineCap = g.lineJoin = 'round';
    for (const [width, ink] of [
      [6, 'rgba(10,6,3,.8)'],
      [3, colour],
    ] as const) {
      g.beginPath();
      for (const stroke of strokes) for (const [i, [x, y]] of stroke.entries()) i ? g.lineTo(x * w, y * h) : g.moveTo(x * w, y * h);
      line(g, ink, width);
    }
  };
const dot =
  (colours: readonly string[], edge: string): Paint =>
  (g, w, h) => {
    g.fillStyle = ramp(g, h, colours);
    g.beginPath();
    g.arc(w / 2, h / 2, w / 2 - 1.5, 0, 7);
    g.fill();
    line(g, edge, 1.5);
  };
const glow: Paint = (g, w, h) => {
  for (let inset = 1; inset < 9; inset++) {
    box(g, inset, w, h, 14 - inset);
    line(g, `rgba(255,107,90,${(inset / 9) ** 2 * 0.6})`, 2);
  }
};

const bronze = ['#b98a45', '#8a6130', '#5d3f1c'];
const bright = ['#e0b060', '#b98a45', '#8a6130'];
const ink = ['#3c2a1c', '#241c15'];
const lit = ['#8a6130', '#4a3826'];
const empty = face(['#241c15', '#14100c'], '#4a3a26', 5, 1);
const tick = face(['#14100c', '#241c15'], '#8a6a3a', 4);

export const KIT: Record<string, Recipe> = {
  ...CELLS,
  bg_loading: [1136, 640, valley],
  // As tall as windows are, so that its shades are hardly stretched.
  panel: [128, 512, panel],
  'panel-title': [512, 36, title],
  btn: [48, 36, face(bronze, '#f0cf8a', 6)],
  'btn-on': [48, 36, face(bright, '#fff1dd', 6)],
  'btn-off': [48, 36, face(['#6d6a64', '#4d4a45'], '#8d887e', 6)],
  'btn-close': [
    36,
    36,
    sign(
      face(ink, '#8a6a3a', 6),
      '#f0cf8a',
      [
        [0.32, 0.32],
        [0.68, 0.68],
      ],
      [
        [0.68, 0.32],
        [0.32, 0.68],
      ],
    ),
  ],
  'btn-add': [
    24,
    24,
    sign(
      face(bronze, '#f0cf8a', 5),
      '#fff1dd',
      [
        [0.5, 0.28],
        [0.5, 0.72],
      ],
      [
        [0.28, 0.5],
        [0.72, 0.5],
      ],
    ),
  ],
  'btn-glow': [64, 64, glow],
  tab: [36, 76, face(ink, '#5d4524', 6)],
  'tab-on': [36, 76, face(lit, '#f0cf8a', 6)],
  subtab: [64, 34, face(ink, '#5d4524', 4)],
  'subtab-on': [64, 34, face(lit, '#f0cf8a', 4)],
  check: [24, 24, tick],
  'check-on': [
    24,
    24,
    sign(tick, '#01f801', [
      [0.25, 0.52],
      [0.44, 0.72],
      [0.78, 0.28],
    ]),
  ],
  cell: [60, 60, empty],
  'cell-on': [60, 60, face(['#4a3826', '#241c15'], '#f0cf8a', 5, 2)],
  bar: [32, 12, face(['#120d09', '#1d1610'], '#5d4524', 6, 1)],
  'bar-fill': [32, 12, face(['#f7d187', '#b98a45', '#8a6130'], '#8a6130', 6, 1)],
  'slider-thumb': [28, 28, dot(bright, '#fff1dd')],
  hint: [16, 16, dot(['#ff6b5a', '#c01d14'], '#ffd7a0')],
};
