// Pictures of the nation war: the map of its cities, flags of the seven camps, and what happens in the cities.
import { CAREERS } from '../../src/utils/careers.ts';
import { banner } from './guess.ts';
import { type Color, dice } from './numbers.ts';
import { all, BRIGHT, badge, box, disc, face, line, type Paint, type Recipe, ramp } from './plates.ts';
import { STYLES, text, word, write } from './words.ts';

/** The camps by their letter and colour. */
const CAMPS: readonly (readonly [string, Color])[] = [
  ['秦', '#3d4452'],
  ['楚', '#a83226'],
  ['齐', '#7a3fa6'],
  ['燕', '#2a6cb0'],
  ['赵', '#b8741c'],
  ['魏', '#2f8a4a'],
  ['韩', '#1a8a8a'],
];
const flag =
  (letter: string, color: Color): Paint =>
  (g, w, h) => {
    g.lineCap = 'round';
    g.beginPath();
    g.moveTo(w * 0.16, h * 0.05);
    g.lineTo(w * 0.16, h * 0.97);
    line(g, '#1a0e06', w * 0.12);
    line(g, '#d8b26a', w * 0.06);
    g.beginPath();
    g.moveTo(w * 0.2, h * 0.08);
    g.quadraticCurveTo(w * 0.5, h * 0.0, w * 0.96, h * 0.1);
    g.lineTo(w * 0.84, h * 0.36);
    g.lineTo(w * 0.96, h * 0.62);
    g.quadraticCurveTo(w * 0.5, h * 0.54, w * 0.2, h * 0.62);
    g.closePath();
    g.fillStyle = color;
    g.fill();
    line(g, '#f7d187', Math.max(1, w / 28));
    write(g, letter, w * 0.53, h * 0.34, { size: h * 0.36, shades: ['#fff6d8', '#f7d187'] });
  };
/** A strip of cloth at a pole. */
const pennant =
  (color: Color): Paint =>
  (g, w, h) => {
    g.lineCap = 'round';
    g.beginPath();
    g.moveTo(w * 0.16, h * 0.05);
    g.lineTo(w * 0.16, h * 0.97);
    line(g, '#1a0e06', 3);
    line(g, '#d8b26a', 1.5);
    g.beginPath();
    g.moveTo(w * 0.22, h * 0.08);
    g.lineTo(w * 0.96, h * 0.32);
    g.lineTo(w * 0.22, h * 0.56);
    g.closePath();
    g.fillStyle = color;
    g.fill();
    line(g, '#f7d187', 1);
  };
const EVENTS = ['crossed-swords', 'wheat', 'horse-head', 'fire', 'coins', 'anvil', 'plague-doctor-profile'];

/** Rivers and ranges on old silk. */
const silk: Paint = (g, w, h) => {
  g.fillStyle = ramp(g, ['#4a3c28', '#3a2e1e', '#2c2216'], h, w);
  box(g, 0, w, h, 6);
  g.fill();
  g.clip();
  const roll = dice('silk');
  for (const [x, y, bend] of [
    [0.0, 0.34, 0.16],
    [0.05, 0.72, -0.14],
  ] as const) {
    g.beginPath();
    g.moveTo(w * (x - 0.05), h * y);
    g.bezierCurveTo(w * 0.3, h * (y + bend), w * 0.6, h * (y - bend), w * 1.05, h * (y + bend / 2));
    line(g, 'rgba(70,110,130,.35)', 12);
    line(g, 'rgba(120,165,180,.3)', 4);
  }
  for (let i = 0; i < 70; i++) {
    const [x, y, size] = [roll() * w, roll() * h, 10 + roll() * 18];
    g.beginPath();
    g.moveTo(x - size, y + size * 0.5);
    g.lineTo(x - size * 0.1, y - size * 0.5);
    g.lineTo(x + size, y + size * 0.5);
    line(g, 'rgba(20,12,6,.35)', 2);
  }
  box(g, 1, w, h, 5);
  line(g, '#8a6a3a', 2);
};
/** A keep between two towers. */
const keep: Paint = (g, w, h) => {
  g.fillStyle = ramp(g, ['#cdbb95', '#7a6746'], h);
  g.beginPath();
  g.rect(w * 0.08, h * 0.34, w * 0.2, h * 0.56);
  g.rect(w * 0.72, h * 0.34, w * 0.2, h * 0.56);
  g.rect(w * 0.24, h * 0.5, w * 0.52, h * 0.4);
  g.fill();
  line(g, '#1a0e06', 1.5);
  g.fillStyle = '#7a2f24';
  for (const x of [0.18, 0.82]) {
    g.beginPath();
    g.moveTo(w * (x - 0.16), h * 0.36);
    g.lineTo(w * x, h * 0.1);
    g.lineTo(w * (x + 0.16), h * 0.36);
    g.closePath();
    g.fill();
    line(g, '#1a0e06', 1.2);
  }
  g.fillStyle = '#1a0e06';
  g.fillRect(w * 0.42, h * 0.64, w * 0.16, h * 0.26);
};
/** Banners in the wind, below what is said of them. */
const host =
  (camps: readonly (readonly [string, Color])[]): Paint =>
  (g, w, h) => {
    silk(g, w, h);
    const size = Math.min(h * 0.45, (w / camps.length) * 0.9);
    for (const [i, [letter, color]] of camps.entries()) {
      g.save();
      g.translate(((i + 0.5) / camps.length) * w - size / 2, h * 0.23);
      flag(letter, color)(g, size, size);
      g.restore();
    }
  };
const errand = (icon: string, color: Color): Recipe => [
  404,
  108,
  (g, w, h) => {
    g.fillStyle = ramp(g, ['#241c15', color, '#191410'], h, w);
    box(g, 0, w, h, 6);
    g.fill();
    g.globalAlpha = 0.3;
    badge(icon, ['#fff6df', '#f7d187'], 0.9, 0.84)(g, w, h);
    g.globalAlpha = 1;
    box(g, 0.75, w, h, 5);
    line(g, '#8a6a3a', 1.5);
  },
];

const each = (name: string, recipe: (letter: string, color: Color) => Recipe): Record<string, Recipe> =>
  Object.fromEntries(CAMPS.map(([letter, color], i) => [`${name}${i + 1}`, recipe(letter, color)]));
export const WAR: Record<string, Recipe> = {
  // The leader itself stands before it.
  kf_worldboss: [532, 246, banner('daemon-skull', 0.84, 0)],
  kf_battle_duel: [532, 170, banner('crossed-swords', 0.84, 0.62)],
  kf_battle_castle: [532, 170, banner('castle', 0.84, 0.62)],
  kf_battle_island: [532, 170, banner('island', 0.84, 0.62)],
  kf_battle_guilds: [532, 170, banner('flying-flag', 0.84, 0.62)],
  ...Object.fromEntries(CAREERS.map(({ name, id }): [string, Recipe] => [`kf_worldboss_zy${id}`, word(`首领职业：${name}`, STYLES.gold)])),
  ...each('gz_f', (letter, color) => [40, 44, flag(letter, color)]),
  ...each('gz_f_s', (_, color) => [26, 28, pennant(color)]),
  ...each('gz_boss_', (letter, color) => [28, 30, flag(letter, color)]),
  ...Object.fromEntries(
    EVENTS.map((icon, i): [string, Recipe] => [`gz_e${i + 1}`, [18, 18, all(disc(), badge(icon, ['#fff6df', '#ffb066'], 0.7))]]),
  ),
  // Over the head of a nation's general.
  ...each('war_zys', (_, color) => [
    20,
    20,
    all(face([color, color], '#f7d187', 4, 1), text('将', { size: 14, shades: ['#ffffff', '#fff1dd'], width: 1 })),
  ]),
  gz_none: word('虚位以待', { ...STYLES.small, shades: ['#b0a890', '#7a7260'] }),
  gz_city: [30, 26, keep],
  gz_capital: [52, 44, keep],
  gz_map: [848, 460, silk],
  gz_here: [
    20,
    24,
    (g, w, h) => {
      g.beginPath();
      g.moveTo(w * 0.5, h * 0.96);
      g.lineTo(w * 0.12, h * 0.36);
      g.arc(w / 2, h * 0.34, w * 0.38, Math.PI, 0);
      g.closePath();
      g.fillStyle = ramp(g, ['#8dff7a', '#01a801'], h);
      g.fill();
      line(g, '#0a2a06', 2);
    },
  ],
  gz_emperor: [30, 26, badge('queen-crown', ['#fff6d8', BRIGHT[0] as Color], 1)],
  'resource/jpg/bg_dfdj': [848, 460, host(CAMPS.slice(0, 3))],
  'resource/jpg/bg_zhenying': [848, 460, silk],
  'resource/jpg/gz_task0': errand('crossed-swords', '#5a2418'),
  'resource/jpg/gz_task1': errand('shield-reflect', '#1c3a5a'),
  'resource/jpg/gz_task2': errand('castle', '#5a4416'),
};
