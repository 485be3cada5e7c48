// Animations that windows ask for by name: sparkles round cells, and what tells that something has worked or failed.
import { type Canvas, Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import type { Frames } from '../../src/engine/sheet.ts';
import { smash } from './activities.ts';
import { effect, effectSheet, filmed, type Timing } from './effectSheets.ts';
import type { Effects } from './effects.ts';
import { emoji } from './emoji.ts';
import { touzi } from './events.ts';
import { candidateSheet } from './launcher.ts';
import { frame, neon, spark } from './light.ts';
import { lineFilm } from './lines.ts';
import { type Color, mix, smooth } from './numbers.ts';
import type { Shades } from './plates.ts';
import { figureSheet } from './sheets.ts';
import { GOLD, write } from './words.ts';

const CAST = 5;
/** They stand in a folder of their own: a still picture may have the same name. */
export const MOVIE = 'movie/';

type Named = {
  effect: Effects;
  color?: Color /** The point of the picture, from its upper left, where the effect's middle lies. */;
  at?: readonly [x: number, y: number];
};

/** Cells put them where the sparkles of that quality have always been; they lie round a cell of 60. */
function sparkle(quality: number): Named {
  const at = quality > 29 ? [41, 41] : quality > 24 ? [72, 75] : [quality === 23 ? 36 : 35, 36];
  const colors: readonly Color[] = ['#ffb066', '#ff8a7a', '#ffe27a', '#7affe6', '#ff9ad8', '#d58cff'];
  return { effect: 'cell', color: colors[quality % colors.length], at: at as [number, number] };
}
const worked: Named = { effect: 'success' };
/** By the words in its name; the first that fits counts. */
const KINDS: readonly (readonly [RegExp, Named])[] = [
  // What two careers do together, between them.
  [/hjeffz/, { effect: 'slash', color: '#ffb066', at: [200, 210] }],
  [/hjeff11/, { effect: 'blast', at: [430, 210] }],
  [/hjeff12/, { effect: 'lightning', color: '#ffd24a', at: [300, 300] }],
  [/hjeff13/, { effect: 'talisman', at: [300, 260] }],
  [/hjeff22/, { effect: 'meteor', at: [300, 300] }],
  [/hjeff23/, { effect: 'blast', color: '#7be07f', at: [350, 360] }],
  [/hjeff/, { effect: 'swords', at: [300, 240] }],
  // Inside a ring of cells.
  [/^y_sl_model$/, { effect: 'formation', color: '#ff9ad8', at: [190, 190] }],
  [/mwQgEff0$|^cloudEff$/, { effect: 'formation', color: '#b9a6ff', at: [120, 120] }],
  [/^longwen_all_eff$/, { effect: 'formation', color: '#ffe27a', at: [120, 120] }],
  // Under the ring of swords, the one in front, and each star that shines.
  [/jianzhenChassis/, { effect: 'formation', color: '#7cc0ff', at: [280, 80] }],
  [/jianzhenSelect/, { effect: 'formation', color: '#ffe27a', at: [11, 24] }],
  [/jianzhenAwake/, { effect: 'circle', color: '#ffe27a', at: [49, 49] }],
  // Around what can be claimed.
  [/^allSerHelpEff$/, { effect: 'cell', color: '#ffe27a', at: [76, 64] }],
  [/DragonBallEffect/, { effect: 'circle', color: '#ffe27a', at: [90, 97] }],
  // Under the lord of the frozen land.
  [/^dragonEmpireEff$/, { effect: 'formation', color: '#7cc0ff', at: [80, 160] }],
  // Behind what the guild's help has brought, and around the hero who wakes.
  [/^shine_eff$/, { effect: 'success', at: [194, 74] }],
  [/hero_stareff/, { effect: 'levelup', at: [31, 130] }],
  // Around the lock of the tasks.
  [/^autoFightEff$/, { effect: 'circle', color: '#ffe27a', at: [21, 29] }],
  // Experience that flies to its line, and bursts there.
  [/expEff_(big|small)/, { effect: 'circle', color: '#ffe27a', at: [140, 153] }],
  [/expEff_boom/, { effect: 'success', at: [66, 61] }],
  // Under the figure of thunder-god equipment.
  [/thorTable/, { effect: 'formation', color: '#7cc0ff', at: [120, 120] }],
  // Runs round a ring of cells, and stays at the one that won.
  [/^openBoxEff1$/, { effect: 'cell', color: '#ffe27a', at: [46, 48] }],
  [/^openBoxEff2$/, { effect: 'cell', color: '#7affe6', at: [4, 8] }],
  // On the corner of its cell.
  [/^grid_red_eff$/, { effect: 'cell', color: '#ff8a7a', at: [30, 30] }],
  [/^zs_small_eff$/, { effect: 'hit', color: '#ffe27a', at: [20, 20] }],
  [/fail/i, { effect: 'failure' }],
  [/soul/i, { effect: 'success', color: '#d58cff' }],
  [/suc|insure|qianghua|zhuhun|suilie|jihuo|complete|suit|upgrade|boom|open/i, worked],
  [/gold/i, { effect: 'cell', color: '#ffe27a' }],
  [/red/i, { effect: 'cell', color: '#ff8a7a' }],
  [/grid|cell|item|tip|sel|choose|qiandao/i, { effect: 'cell' }],
  [/btn|button|gift|rew|txt|startbtn/i, { effect: 'button' }],
  [/shortcut|click|small/i, { effect: 'hit', color: '#ffe27a' }],
  [/chassis|bg|table|formation/i, { effect: 'formation', color: '#ffe27a' }],
  [/.*/, { effect: 'circle' }],
];

/** What is left of a key's cool-down, as a dark sector; its 36 frames last as long as the key rests. */
const sweep: Timing = { frames: 36, time: 50, w: 60, h: 60, foot: 30 };
function sector(g: SKRSContext2D, t: number): void {
  g.fillStyle = 'rgba(0,0,0,.62)';
  g.beginPath();
  g.moveTo(30, 30);
  g.arc(30, 30, 28, (2 * t - 0.5) * Math.PI, 1.5 * Math.PI);
  g.fill();
}
/** Light that runs around a round key, as wide as the whole picture. */
const RINGS: Record<string, readonly [size: number, color: Color, radius?: number]> = {
  mNuQiEff: [112, '#ff9c5a'],
  heJiEff: [124, '#ffe27a'],
  ysdEff: [64, '#ffb066'],
  keySelectEff: [92, '#7cc0ff'],
  zs_choose_eff: [64, '#ffe27a'],
  act_effect: [60, '#ffd24a'],
  superGiftEff: [60, '#ff9c5a'],
  autoFight_eff: [72, '#ffd24a'],
  // Around the vessel of stored experience.
  exp_eff: [180, '#ffe27a', 72],
  // Around the box of a milestone that can be opened.
  tgGetRewEff: [132, '#ffd24a', 32],
  // Around the signs of legends; the first three are drawn small.
  ...Object.fromEntries(['shen', 'xian', 'sheng'].map((name) => [`lianhun/${name}MC`, [320, '#ffd24a']])),
  ...Object.fromEntries(['shen', 'xian', 'sheng'].map((name) => [`lianhun/${name}MC1`, [116, '#ff9c5a']])),
  // Chat draws them small, around the badges of the best three.
  shijieboss_1: [138, '#ffd24a', 35],
  shijieboss_2: [138, '#dde4ee', 35],
  shijieboss_3: [138, '#ffb066', 35],
};
const PARTS = 3;
function ring(g: SKRSContext2D, t: number, size: number, color: Color, r = size / 2 - 10): void {
  const path = new Path2D();
  for (let i = 0; i < PARTS; i++) {
    const from = ((i + t) * 2 * Math.PI) / PARTS;
    path.moveTo(size / 2 + r * Math.cos(from), size / 2 + r * Math.sin(from));
    path.arc(size / 2, size / 2, r, from, from + 1.4);
  }
  neon(g, path, 2.5, color, 1);
}
/** Widens and is gone: a key was pressed. */
const pressed: Timing = { frames: 8, time: 35, w: 100, h: 100, foot: 50 };
function widening(g: SKRSContext2D, t: number): void {
  const path = new Path2D();
  path.arc(50, 50, mix(30, 46, t), 0, 7);
  neon(g, path, 2.5, '#ffe9a8', 1 - t);
}
/** A die on its way, larger than the emoji that it becomes. */
const rolling: Timing = { frames: 16, time: 60, w: 44, h: 44, foot: 22 };
function tumble(g: SKRSContext2D, t: number): void {
  const [w, h, draw] = emoji(0, 1 + (Math.round(t * 15) % 6));
  g.translate(22, 22 - 6 * Math.abs(Math.sin(t * 3 * Math.PI)));
  g.rotate(t * 4 * Math.PI);
  g.scale(0.8, 0.8);
  g.translate(-w / 2, -h / 2);
  draw(g, w, h);
}
/** Light that runs around the plate of a call to all servers. */
const horn: Timing = { frames: 12, time: 90, loop: true, w: 449, h: 122, foot: 61 };
function blaze(g: SKRSContext2D, t: number): void {
  g.translate(horn.w / 2, horn.h / 2);
  frame(g, 385, 46, t, '#ff9c5a');
}
/** Light that runs around a task that is done. */
const taskDone: Timing = { frames: 12, time: 90, loop: true, w: 300, h: 110, foot: 55 };
function praise(g: SKRSContext2D, t: number): void {
  g.translate(taskDone.w / 2, taskDone.h / 2);
  frame(g, 261, 76, t, '#7be07f');
}
/** Of tooltips: a glint along the foot, light around the badge, and motes that rise behind a piece for everybody. */
const foot: Timing = { frames: 20, time: 80, loop: true, w: 268, h: 16, foot: 8 };
function glint(g: SKRSContext2D, t: number): void {
  const x = 24 + 220 * t;
  // Brightest in the middle: a line that ends at once looks left over.
  for (const half of [6, 12, 18, 24]) {
    const path = new Path2D();
    path.moveTo(x - half, 8);
    path.lineTo(x + half, 8);
    neon(g, path, 1, '#ffe27a', Math.sin(t * Math.PI) / 3);
  }
}
const badge: Timing = { frames: 14, time: 70, loop: true, w: 156, h: 126, foot: 63 };
function honour(g: SKRSContext2D, t: number): void {
  g.translate(0, (badge.h - badge.w) / 2);
  ring(g, t, badge.w, '#ffe27a', 21);
}
const motes: Timing = { frames: 16, time: 100, loop: true, w: 288, h: 505, foot: 252 };
function rising(g: SKRSContext2D, t: number): void {
  for (let i = 0; i < 24; i++) {
    const way = (i * 0.381 + t) % 1;
    const path = new Path2D();
    const [x, y] = [14 + ((i * 61) % 260), motes.h * (1 - way * 0.8)];
    path.moveTo(x, y);
    path.lineTo(x, y - 3);
    neon(g, path, 1 + (i % 3) * 0.6, '#7affe6', Math.sin(way * Math.PI) * 0.8);
  }
}

/** Over the hills of the opening: sparks from fires that nobody sees, to the left, to the right and before them. */
const OPENING: Record<string, readonly [w: number, h: number, sparks: number]> = {
  startEff1: [519, 600, 14],
  startEff2: [419, 600, 12],
  startEff3: [231, 250, 12],
};
function embers(g: SKRSContext2D, t: number, [w, h, sparks]: readonly [number, number, number]): void {
  for (let i = 0; i < sparks; i++) {
    const way = (i * 0.381 + t) % 1;
    const x = 20 + ((i * 97) % (w - 40)) + 12 * Math.sin((way + i) * 2 * Math.PI);
    spark(g, x, h * (1 - way * 0.7) - 10, 4 + (i % 3) * 1.5, '#ffb25a', Math.sin(way * Math.PI));
  }
}

/** Fireflies over the meadows of the start page, which shows them three times as large. */
const fireflies: Timing = { frames: 24, time: 120, loop: true, w: 380, h: 214, foot: 107 };
function flying(g: SKRSContext2D, t: number): void {
  for (let i = 0; i < 30; i++) {
    const way = (i * 0.381 + t) % 1;
    const x = 10 + ((i * 97) % (fireflies.w - 20)) + 6 * Math.sin((way + i) * 2 * Math.PI);
    spark(g, x, fireflies.h * (0.98 - 0.5 * way), 2 + (i % 3) * 0.8, '#ffe27a', Math.sin(way * Math.PI));
  }
}
/** A couplet beside those who may go; a light wanders down each of its lines. */
const COUPLET: Record<string, string> = { txt_eff3: '仗剑入江湖', txt_eff4: '提灯归翠谷' };
const verse: Timing = { frames: 16, time: 130, loop: true, w: 52, h: 220, foot: 110 };
function sung(g: SKRSContext2D, t: number, words: string): void {
  for (const [i, sign] of [...words].entries()) {
    const y = 24 + i * 43;
    write(g, sign, verse.w / 2, y, { size: 32, shades: GOLD, edge: '#3a1c0a', width: 6 });
    spark(g, verse.w / 2, y, 26, '#ffe27a', 0.6 * (1 - smooth(0, 0.16, Math.abs(t * 1.4 - 0.2 - i / 5))));
  }
}

/** Light that runs around the large button of the launcher. */
const start: Timing = { frames: 14, time: 80, loop: true, w: 300, h: 120, foot: 60 };
function inviting(g: SKRSContext2D, t: number): void {
  g.translate(start.w / 2, start.h / 2);
  frame(g, 240, 60, t, '#ffe27a');
}

/** Somebody new has come into the world. */
const birth: Timing = { frames: 12, time: 55, w: 480, h: 480, foot: 240 };
function arriving(g: SKRSContext2D, t: number): void {
  g.translate(birth.w / 2, birth.h - 70);
  g.scale(2.3, 2.3);
  effect(g, 'levelup', 0, 0, t);
}

/** A number over the whole stage that lands and fades within its second. */
const count: Timing = { frames: 14, time: 70, w: 1236, h: 240, foot: 120 };
function landing(g: SKRSContext2D, t: number, words: string): void {
  const size = mix(2, 1, smooth(0, 0.25, t));
  g.globalAlpha = smooth(-0.05, 0.12, t) * (1 - smooth(0.75, 1, t));
  g.translate(count.w / 2, count.h / 2);
  g.scale(size, size);
  write(g, words, 0, 0, { size: 110, shades: GOLD, edge: '#5a2a0c', width: 10 });
}

/** The name of a high military rank, for the ground below whoever has it: a light wanders along. */
/** What is drawn as light over the ground would be white in gold. */
const EMBER: Shades = ['#c88a3a', '#b06a1c', '#7a3a0c'];
const rank: Timing = { frames: 16, time: 90, loop: true, w: 150, h: 40, foot: 20 };
export const rankSheet = (words: string): { canvas: Canvas; frames: Frames } =>
  filmed(rank, (g, t) => {
    const x = 15 + 120 * t;
    spark(g, x, 20, 20, '#ffb03a', 0.7 * Math.sin(t * Math.PI));
    write(g, words, rank.w / 2, rank.h / 2, { size: 19, shades: EMBER, edge: '#2a1204', width: 4 });
    spark(g, x, 12, 6, '#fff2b0', Math.sin(t * Math.PI));
  });

/** Its middle at that point from the upper left. */
function placed(frames: Frames, [x, y]: readonly [number, number]): Frames {
  const moved = frames.frames.map((frame) => ({ ...frame, left: frame.left + x - frames.ox, top: frame.top + y - frames.oy }));
  return { ...frames, width: x * 2, height: y * 2, ox: x, oy: y, frames: moved };
}

/** Any name has an animation; what is asked for as a still picture is another matter. */
export function namedSheet(name: string): { canvas: Canvas; frames: Frames } {
  if (name === 'SkillCdEff') return filmed(sweep, sector);
  if (name === 'h5ShortCut_eff2') return filmed(pressed, widening);
  if (name === 'chat_diceEff') return filmed(rolling, tumble);
  if (name === 'touzi') return filmed(...touzi);
  if (name === 'eggEff') {
    const { canvas, frames } = filmed(...smash);
    return { canvas, frames: placed(frames, [42, 42]) };
  }
  if (name === 'notice8Eff') return filmed(horn, blaze);
  if (name === 'y_task_complete') return filmed(taskDone, praise);
  if (name === 'create_eff') return filmed(birth, arriving);
  const opening = Object.hasOwn(OPENING, name) && OPENING[name];
  if (opening) {
    const [w, h] = opening;
    return filmed({ frames: 16, time: 130, loop: true, w, h, foot: h / 2 }, (g, t) => embers(g, t, opening));
  }
  if (name === 'startbtn_eff') return filmed(start, inviting);
  if (name === 'android_qufu') return filmed(fireflies, flying);
  const words = Object.hasOwn(COUPLET, name) && COUPLET[name];
  if (words) return filmed(verse, (g, t) => sung(g, t, words));
  if (name === 'tips/tipEff') return filmed(foot, glint);
  if (name === 'tips/tipsGrouEff') return filmed(badge, honour);
  if (name === 'grid_eff/wujiBgEff') return filmed(motes, rising);
  const [, who, as] = /^carrer([1-3])_([12])$/.exec(name) ?? [];
  if (who) return candidateSheet(Number(who), Number(as));
  const film = lineFilm(name);
  if (film) return filmed(...film);
  const [size = 0, color = '#ffffff' as Color, radius] = (Object.hasOwn(RINGS, name) && RINGS[name]) || [];
  if (size)
    return filmed({ frames: 14, time: 50, loop: true, w: size, h: size, foot: size / 2 }, (g, t) => ring(g, t, size, color, radius));
  const number = /^fight_eff\/fight(\d)$/.exec(name)?.[1];
  if (number) return filmed(count, (g, t) => landing(g, t, number));
  const [, sex, career] = /^hero\/hero_m?heff(\d)(\d)$/.exec(name) ?? [];
  if (sex && career) {
    // In the clothes of the third tier, facing whoever looks.
    const { canvas, frames } = figureSheet(9000 + 100 * Number(career) + 30 + Number(sex), CAST, false, 2);
    return { canvas, frames: placed({ ...frames, frames: frames.frames.slice(0, frames.count) }, [frames.ox / 2, frames.oy / 2]) };
  }
  const quality = /^grid_eff\/(?:qualitys|lh_quality)(\d+)$/.exec(name)?.[1];
  const found = quality ? sparkle(Number(quality)) : (KINDS.find(([words]) => words.test(name))?.[1] ?? worked);
  const { canvas, frames } = effectSheet(found.effect, found.color);
  if (!found.at) return { canvas, frames };
  return { canvas, frames: placed(frames, found.at) };
}
