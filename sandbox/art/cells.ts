// What item cells and notices are made of: grounds by quality, marks in the corners, dark plates for texts over the world.
import type { SKRSContext2D } from '@napi-rs/canvas';
import { QUALITY } from './icons.ts';
import type { Color } from './numbers.ts';
import { badge, CREAM, type Recipe } from './plates.ts';
import { tag } from './words.ts';

function frame(g: SKRSContext2D, inset: number, w: number, h: number, r: number): void {
  g.beginPath();
  g.roundRect(inset, inset, w - 2 * inset, h - 2 * inset, r);
}
const ground = (glow: string, edge: string): Recipe => [
  60,
  60,
  (g, w, h) => {
    const light = g.createRadialGradient(30, 26, 4, 30, 30, 42);
    light.addColorStop(0, glow);
    light.addColorStop(1, '#14100c');
    g.fillStyle = light;
    frame(g, 0, w, h, 5);
    g.fill();
    g.lineWidth = 2;
    g.strokeStyle = edge;
    frame(g, 1, w, h, 4);
    g.stroke();
  },
];
/** A sign on a dark tag. */
const mark = (sign: string, ink: Color): Recipe => [18, 18, tag(sign, ['#2f241a', '#14100c'], ink)];
/** Dark in the middle, nothing at its ends. */
const plate = (width: number, height: number, ink: string): Recipe => [
  width,
  height,
  (g, w, h) => {
    const band = g.createLinearGradient(0, 0, w, 0);
    for (const [at, alpha] of [
      [0, 0],
      [0.2, 0.75],
      [0.8, 0.75],
      [1, 0],
    ] as const)
      band.addColorStop(at, `rgba(${ink},${alpha})`);
    g.fillStyle = band;
    g.fillRect(0, 0, w, h);
  },
];

const TAGS: Record<string, string> = {
  grid_shen: '神',
  grid_suipian: '碎',
  grid_jie: '戒',
  grid_zhi: '指',
  grid_zhuo: '镯',
  grid_shou: '兽',
  grid_wu: '武',
  grid_long: '龙',
  grid_sheng: '圣',
  grid_wuhun: '魂',
  grid_lei: '雷',
};

/** The signs of awakening, while their slots are empty. */
const SIGNS = [
  ...['sunbeams', 'eclipse', 'star-formation', 'wind-slap', 'lightning-tree'],
  ...['water-drop', 'fire-ray', 'mountains', 'crowned-heart'],
];

/** Slots that are tempered, by the number of their place. */
const SLOTS: Record<string, string> = {
  ...{
    0: 'broadsword',
    1: 'crested-helmet',
    2: 'chest-armor',
    3: 'gem-necklace',
    4: 'diamond-ring',
    6: 'bracer',
    8: 'boots',
    9: 'black-belt',
  },
  ...{
    401: 'bamboo-hat',
    402: 'round-shield',
    403: 'gem-pendant',
    404: 'magic-swirl',
    '404_1': 'vortex',
    405: 'medal',
    406: 'face-cloth',
  },
};

/** From what is compounded down to its materials, whose middles lie there. */
const branches = (...ends: number[]): Recipe => [
  324,
  72,
  (g, w, h) => {
    g.strokeStyle = '#8a6130';
    g.lineWidth = 3;
    g.beginPath();
    for (const end of ends) {
      g.moveTo(w / 2 - 1, 0);
      g.lineTo(w / 2 - 1, h / 2);
      g.lineTo(end, h / 2);
      g.lineTo(end, h);
    }
    g.stroke();
  },
];

export const CELLS: Record<string, Recipe> = {
  'compound-1': branches(161),
  'compound-2': branches(92, 230),
  'compound-3': branches(55, 161, 271),
  'compound-4': branches(40, 121, 203, 284),
  ...Object.fromEntries(
    Object.entries(SLOTS).map(([place, icon]) => [`forge_j${place}`, [52, 52, badge(icon, ['#fff6df', '#f0b45a'], 0.9)] as const]),
  ),
  ...Object.fromEntries(SIGNS.map((name, i) => [`awake_${101 + i}`, [48, 48, badge(name, ['#6b6256', '#3c3429'], 0.9)] as const])),
  // A raw stone: whole, cut for nothing, and with something in it.
  icon_yuanshi_03: [200, 200, badge('asteroid', ['#cfd8e6', '#5a6a86'], 0.9)],
  icon_yuanshi_03_1: [200, 200, badge('stone-pile', ['#a89c86', '#4a4236'], 0.9)],
  icon_yuanshi_03_2: [200, 200, badge('crystal-growth', ['#fff3c4', '#e08a2c'], 0.9)],
  ...Object.fromEntries(['icon_suo', 'suo1', 'set_suo1'].map((name) => [name, [48, 48, badge('padlock', CREAM, 0.94)] as const])),
  set_suo: [48, 48, badge('padlock-open', CREAM, 0.94)],
  bg_longwen_log: [24, 28, badge('padlock', ['#8a7a5c', '#5d4524'], 1)],
  ...Object.fromEntries(QUALITY.map(([glow, edge], quality) => [`ngrid_${quality}`, ground(glow, edge)])),
  ...Object.fromEntries(Object.entries(TAGS).map(([name, sign]) => [name, mark(sign, '#f7d187')])),
  grid_ic_tb: mark('保', '#7cc0ff'),
  grid_jueban: mark('绝', '#ff9a4a'),
  com_selectImg3: [
    62,
    62,
    (g, w, h) => {
      for (const [inset, ink] of [
        [1, '#fff1dd'],
        [3, '#d8b26a'],
      ] as const) {
        g.lineWidth = 2;
        g.strokeStyle = ink;
        frame(g, inset, w, h, 6 - inset);
        g.stroke();
      }
    },
  ],
  shade: [
    60,
    60,
    (g, w, h) => {
      g.fillStyle = 'rgba(0,0,0,.7)';
      frame(g, 0, w, h, 5);
      g.fill();
    },
  ],
  storageSuo: [
    60,
    60,
    (g, w, h) => {
      g.fillStyle = '#14100c';
      frame(g, 0, w, h, 5);
      g.fill();
      g.strokeStyle = g.fillStyle = '#5d4524';
      g.lineWidth = 4;
      g.beginPath();
      g.arc(30, 27, 7, Math.PI, 0);
      g.stroke();
      g.beginPath();
      g.roundRect(19, 27, 22, 16, 3);
      g.fill();
    },
  ],
  c_bg17: [
    16,
    20,
    (g) => {
      g.beginPath();
      for (const [x, y] of [
        [8, 1],
        [15, 9],
        [11, 9],
        [11, 18],
        [5, 18],
        [5, 9],
        [1, 9],
      ] as const)
        g.lineTo(x, y);
      g.closePath();
      g.fillStyle = '#8fdc7a';
      g.strokeStyle = '#0a0603';
      g.lineWidth = 1.5;
      g.fill();
      g.stroke();
    },
  ],
  com_bg4: plate(180, 24, '93,69,36'),
  notice: plate(256, 32, '16,12,8'),
  // How long an instance still lasts.
  'notice-horn': plate(389, 48, '90,40,10'),
};
