// Pictures of games of chance: dice, the floors they lead to.
import type { SKRSContext2D } from '@napi-rs/canvas';
import type { Timing } from './effectSheets.ts';
import { emoji } from './emoji.ts';
import type { Tones } from './icons.ts';
import { all, badge, CREAM, disc, face, type Paint, type Recipe } from './plates.ts';
import { GOLD, letter, STYLES, word, write } from './words.ts';

/** Six numbers round a disc; the first stands on top. */
const dial =
  (shades: readonly [string, string]): Paint =>
  (g, w) => {
    const middle = w / 2;
    g.translate(middle, middle);
    for (let i = 0; i < 6; i++) {
      g.save();
      // Turned by a sixth, the next number comes on top.
      g.rotate((-i * Math.PI) / 3);
      g.beginPath();
      g.moveTo(0, 0);
      g.arc(0, 0, middle - 4, -Math.PI * (2 / 3), -Math.PI / 3);
      g.fillStyle = shades[i % 2] as string;
      g.fill();
      write(g, String(i + 1), 0, 24 - middle, { size: 26, shades: GOLD, edge: '#2a1a0c', width: 4 });
      g.restore();
    }
    g.beginPath();
    g.arc(0, 0, middle - 4, 0, 7);
    g.lineWidth = 3;
    g.strokeStyle = '#e0b060';
    g.stroke();
  };

/** Its stars stand round the middle, from two on. */
const dragonBall = (stars: number): Recipe => [
  63,
  63,
  (g) => {
    const light = g.createRadialGradient(24, 20, 4, 31.5, 31.5, 31);
    light.addColorStop(0, '#fff4c8');
    light.addColorStop(0.5, '#ffae3a');
    light.addColorStop(1, '#b4520e');
    g.fillStyle = light;
    g.beginPath();
    g.arc(31.5, 31.5, 30, 0, 7);
    g.fill();
    const star = badge('round-star', ['#ff5a3a', '#a81c10'], 1);
    for (let i = 0; i < stars; i++) {
      const turn = (i / Math.max(1, stars)) * 2 * Math.PI - Math.PI / 2;
      const far = stars === 1 ? 0 : 15;
      g.save();
      g.translate(31.5 + far * Math.cos(turn) - 6, 31.5 + far * Math.sin(turn) - 6);
      star(g, 12, 12);
      g.restore();
    }
  },
];

const SIDE = 90;
/** The die of the chat, larger. */
const die = (side: number): Recipe => {
  const [w, h, paint] = emoji(0, side);
  return [
    SIDE,
    SIDE,
    (g) => {
      g.scale(SIDE / w, SIDE / h);
      paint(g, w, h);
    },
  ];
};
/** A cart on its plate; its name stands to the right. */
const cart = (tones: Tones, shades: readonly [string, string]): Recipe => [
  190,
  60,
  all(face(shades, '#8a6a3a', 6), badge('old-wagon', tones, 0.8, 0.18)),
];
export const EVENTS: Record<string, Recipe> = {
  'cart-0': cart(['#e8ddc8', '#8a7a5c'], ['#3c2a1c', '#241c15']),
  'cart-1': cart(['#fff6c8', '#e3a32e'], ['#573e22', '#38271a']),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((side) => [`tz_${side}`, die(side)])),
  // The letters of a font that has signs for whole words.
  ...Object.fromEntries([...'0123456789'].map((digit) => [`actFont3_${digit}`, letter(digit, STYLES.title)])),
  actFont3_x: word('累计充值', STYLES.title),
  actFont3_r: word('任意金额', STYLES.title),
  actFont3_y: letter('元', STYLES.title),
  adv_dial: [168, 168, dial(['#8a4a2a', '#4a2a1c'])],
  adv_dial0: [168, 168, dial(['#3a5a8a', '#1c2a4a'])],
  adv_pin: [20, 20, badge('plain-arrow', CREAM, 1)],
  adv_tx: [60, 60, all(disc(), badge('rolling-dices', CREAM, 0.6))],
  adv_tx1: [60, 60, all(disc(true), badge('rolling-dices', CREAM, 0.55))],
  adv_piece: [44, 52, badge('hiking', ['#fffbe0', '#ff9c3a'], 1)],
  adv_bg2: [44, 44, badge('notebook', CREAM, 0.95)],
  adv_bg3: [56, 56, badge('open-treasure-chest', CREAM, 0.95)],
  adv_bg4: [56, 56, badge('locked-chest', ['#ffe9a8', '#e08a2a'], 0.95)],
  adv_evt1: [96, 96, badge('chest', CREAM, 0.95)],
  adv_evt2: [96, 96, badge('hood', CREAM, 0.95)],
  adv_evt3: [96, 96, badge('teapot', CREAM, 0.95)],
  ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((stars) => [`ball_${stars}`, dragonBall(stars)])),
  gzxb_txt_mj: word('名将奖励', STYLES.gold),
  gzxb_txt_lj: word('良将奖励', STYLES.gold),
  casket_box: [66, 66, badge('locked-chest', ['#ffe0a8', '#a8641c'], 0.9)],
  tz_gold: [SIDE, SIDE, badge('dice-six-faces-six', ['#fffbe0', '#ffb83a'], 0.96)],
  ...Object.fromEntries([20, 40, 60, 80, 100].map((floor) => [`llt_l${floor}`, word(`第${floor}层`, STYLES.gold)])),
};
const rolling: Timing = { frames: 12, time: 50, w: SIDE, h: SIDE, foot: SIDE / 2 };
/** A die on its way. */
export const touzi: [Timing, (g: SKRSContext2D, t: number) => void] = [
  rolling,
  (g, t) => {
    const [w, h, paint] = die(1 + (Math.round(t * 11) % 6));
    g.translate(SIDE / 2, SIDE / 2 - 8 * Math.abs(Math.sin(t * 2 * Math.PI)));
    g.rotate(t * 2 * Math.PI);
    g.scale(0.7, 0.7);
    g.translate(-w / 2, -h / 2);
    paint(g, w, h);
  },
];
