// Pictures of activities: wheels, eggs, words of offers.
import type { SKRSContext2D } from '@napi-rs/canvas';
import type { Timing } from './effectSheets.ts';
import { spark } from './light.ts';
import { dice, smooth } from './numbers.ts';
import { badge, face, type Recipe, ramp } from './plates.ts';
import { GOLD, STYLES, word, write } from './words.ts';

const OFFERS = ['初入江湖·行囊满满', '磨刀不误·强化有成', '一飞冲天·更上层楼'];

/** Words in the middle, room for the time below them. */
const offer: Recipe = [
  260,
  92,
  (g, w, h) => {
    face(['rgba(60,36,16,.94)', 'rgba(24,16,10,.94)'], '#d8b26a', 8)(g, w, h);
    write(g, '新人首购·限时特惠', w / 2, 42, { ...STYLES.small, shades: GOLD });
  },
];
/** Eight fields in turn light and dark, with a rim of bronze. */
const wheelGround: Recipe = [
  330,
  330,
  (g, w) => {
    const middle = w / 2;
    for (let field = 0; field < 8; field++) {
      const from = ((field - 2.5) * Math.PI) / 4;
      g.beginPath();
      g.moveTo(middle, middle);
      g.arc(middle, middle, middle - 6, from, from + Math.PI / 4);
      g.fillStyle = field % 2 ? '#5a2c1c' : '#3a2a1e';
      g.fill();
    }
    for (const [radius, width, shade] of [
      [middle - 6, 8, '#8a6130'],
      [middle - 6, 2, '#f0c878'],
      [58, 3, '#8a6130'],
    ] as const) {
      g.beginPath();
      g.arc(middle, middle, radius, 0, 2 * Math.PI);
      g.lineWidth = width;
      g.strokeStyle = shade;
      g.stroke();
    }
  },
];
/** Its middle is the axis; it points up. */
const wheelArrow: Recipe = [
  96,
  96,
  (g, w) => {
    const middle = w / 2;
    g.beginPath();
    g.moveTo(middle, 0);
    g.lineTo(middle + 16, middle - 6);
    g.lineTo(middle - 16, middle - 6);
    g.closePath();
    g.fillStyle = '#f7d187';
    g.fill();
    g.beginPath();
    g.arc(middle, middle, 28, 0, 2 * Math.PI);
    g.fillStyle = '#b03a22';
    g.fill();
    g.lineWidth = 4;
    g.strokeStyle = '#f7d187';
    g.stroke();
  },
];
/** Behind the window of the mid-autumn feast: its moon stands low over the hills, where no list covers it. */
const moonlit: Recipe = [
  864,
  476,
  (g, w, h) => {
    g.fillStyle = ramp(g, ['#101a36', '#24304f', '#4a3b3c'], h);
    g.fillRect(0, 0, w, h);
    const roll = dice('moonlit');
    g.fillStyle = 'rgba(255,244,214,.7)';
    for (let star = 0; star < 90; star++) g.fillRect(roll() * w, roll() * h * 0.7, 1.6, 1.6);
    const [x, y] = [190, 388];
    spark(g, x, y, 170, '#ffe9b0', 0.5);
    g.beginPath();
    g.arc(x, y, 36, 0, 7);
    g.fillStyle = '#f4dfa6';
    g.fill();
    for (const [height, shade] of [
      [0.88, '#1c2136'],
      [0.95, '#12141f'],
    ] as const) {
      g.beginPath();
      g.moveTo(0, h);
      for (let at = 0; at <= 8; at++) g.lineTo((w * at) / 8, h * (height + 0.1 * (roll() - 0.5)));
      g.lineTo(w, h);
      g.fillStyle = shade;
      g.fill();
    }
  },
];
const EGG = { w: 76, h: 88 };
/** Where it breaks. */
const CRACK = [
  [0, 52],
  [14, 60],
  [26, 50],
  [38, 62],
  [50, 50],
  [62, 60],
  [76, 52],
] as const;
/** A golden egg, or what of it lies between its crack and that height. */
function shell(g: SKRSContext2D, edge?: number): void {
  const { w, h } = EGG;
  g.save();
  if (edge !== undefined) {
    g.beginPath();
    for (const [x, y] of [...CRACK, [w, edge], [0, edge]] as const) g.lineTo(x, y);
    g.clip();
  }
  const shade = g.createRadialGradient(w * 0.38, h * 0.36, 4, w / 2, h / 2, h * 0.6);
  for (const [at, tone] of [
    [0, '#fff8d6'],
    [0.35, '#ffd65a'],
    [1, '#b8701c'],
  ] as const)
    shade.addColorStop(at, tone);
  g.beginPath();
  g.moveTo(w / 2, 6);
  g.bezierCurveTo(w - 8, 8, w + 2, h - 6, w / 2, h - 4);
  g.bezierCurveTo(-2, h - 6, 8, 8, w / 2, 6);
  g.closePath();
  g.fillStyle = shade;
  g.fill();
  g.lineWidth = 2;
  g.strokeStyle = '#7a4a14';
  g.stroke();
  g.restore();
}
const smashing: Timing = { frames: 12, time: 50, w: 180, h: 150, foot: 75 };
/** The egg breaks: its upper shell flies off, and light comes out. */
export const smash: [Timing, (g: SKRSContext2D, t: number) => void] = [
  smashing,
  (g, t) => {
    const way = smooth(0.15, 1, t);
    g.translate((smashing.w - EGG.w) / 2, smashing.foot - EGG.h / 2);
    spark(g, EGG.w / 2, 50, 46, '#ffe27a', Math.sin(way * Math.PI));
    shell(g, EGG.h);
    g.globalAlpha = 1 - smooth(0.6, 1, t);
    g.translate(EGG.w / 2 + 44 * way, 34 - 60 * way * (1 - way));
    g.rotate(1.6 * way);
    g.translate(-EGG.w / 2, -34);
    shell(g, 0);
  },
];
const unit = (sign: string): Recipe => word(sign, { ...STYLES.title, size: 30 });
export const ACTIVITIES: Record<string, Recipe> = {
  act_egg0: [EGG.w, EGG.h, (g) => shell(g)],
  act_egg1: [EGG.w, EGG.h, (g) => shell(g, EGG.h)],
  'wheel-ground': wheelGround,
  'wheel-arrow': wheelArrow,
  'gift-box': [140, 140, badge('present', ['#fff1b8', '#e0642c'], 0.95)],
  word_dj: unit('等级'),
  word_xfjj: unit('消费'),
  word_yp: unit('玉佩'),
  word_zf: unit('阵法'),
  acti_exp_w: unit('万'),
  acti_exp_y: unit('亿'),
  'resource/jpg/bg_rysc_02': offer,
  'resource/jpg/pageIcon2229': moonlit,
  'resource/jpg/activity_9999': [704, 328, face(['#3a3020', '#17110c'], '#5d4524', 8)],
  'resource/jpg/activity_9999_word': word('周末寻宝·挖地三尺', { ...STYLES.title, size: 22 }),
  ...Object.fromEntries(OFFERS.map((text, i) => [`word_zhigou_02_${i + 1}`, word(text, { ...STYLES.title, size: 30 })])),
};
