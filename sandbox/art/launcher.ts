// What the launcher shows before the game: the valley, its name, who one may become.
import { effect, filmed } from './effectSheets.ts';
import { fineness, shade } from './icons.ts';
import { FIGURES } from './models.ts';
import { BOTH } from './numbers.ts';
import { face, INK, LIT, type Paint, type Recipe } from './plates.ts';
import { hero, STANDS } from './portraits.ts';
import { terrace, vista } from './vista.ts';
import { write } from './words.ts';

/** Stands in a circle of light. */
const candidate =
  (career: number, sex: number, t = 0.1): Paint =>
  (g, w, h) => {
    const size = 4;
    // Finer would take more memory than it is worth.
    const fine = Math.min(fineness(g), 1.5);
    const { canvas } = hero(FIGURES[career - 1] ?? 'warrior', sex === 2 ? 'f' : 'm', 3, { size: size * fine, yaw: -30, t });
    const side = canvas.width / fine;
    const floor = h - 80;
    for (const wide of [1.9, 1.3]) {
      g.save();
      g.translate(w / 2, floor);
      g.scale(wide, wide * 0.8);
      effect(g, 'formation', 0, 0, t, '#ffd77a');
      g.restore();
    }
    g.drawImage(canvas, (w - side) / 2, floor - side * (1 - STANDS), side, side);
  };

const CANDIDATE = { w: 440, h: 520 };
/** The same, breathing. */
export const candidateSheet = (career: number, sex: number): ReturnType<typeof filmed> =>
  filmed({ ...CANDIDATE, foot: CANDIDATE.h, frames: 10, time: 130, loop: true }, (g, t) =>
    candidate(career, sex, t)(g, CANDIDATE.w, CANDIDATE.h),
  );

/** Read before every game. */
const ADVICE = ['抵制不良游戏，拒绝盗版游戏', '注意自我保护，谨防受骗上当', '适度游戏益脑，沉迷游戏伤身', '合理安排时间，享受健康生活'];
const advice: Paint = (g, w) => {
  write(g, '健康游戏忠告', w / 2, 60, { size: 40, shades: ['#fffbe0', '#e8b860'], width: 4 });
  for (const [i, line] of ADVICE.entries())
    write(g, line, w / 2, 150 + i * 52, { size: 26, shades: ['#fff6d8', '#e1dac0'], width: 3, weight: 'normal' });
};

/** The game's name in gold over jade light. */
const title: Paint = (g, w) => {
  shade(g, 'rgba(80,230,180,.85)', 26);
  write(g, '翠谷', w / 2, 78, { size: 108, shades: ['#123c36', '#123c36'], edge: '#123c36', width: 16 });
  shade(g, 'rgba(10,6,20,.9)', 8);
  write(g, '翠谷', w / 2, 78, { size: 108, shades: ['#fffbe0', '#ffe08a', '#d8903a', '#fff0b8', '#c87a2c'], edge: '#5a2a0c', width: 7 });
  write(g, '江湖尽处 · 灯火人家', w / 2, 155, { size: 20, shades: ['#fff6d8', '#f2cf8a'], edge: '#2a1420', width: 4 });
  g.shadowBlur = 0;
  for (const side of BOTH) {
    const line = g.createLinearGradient(w / 2 + side * 112, 0, w / 2 + side * 208, 0);
    line.addColorStop(0, '#f2cf8a');
    line.addColorStop(1, 'rgba(242,207,138,0)');
    g.fillStyle = line;
    g.fillRect(w / 2 + (side < 0 ? -208 : 112), 154, 96, 1.5);
  }
};

/** Painted by the threads; tests make do with a sketch. */
export const PAINTINGS: Record<string, Recipe> = {
  'img/bg': [1280, 720, vista],
  ncrer_bgi1: [1280, 720, terrace],
};
/** The same picture from the first moment until one stands in the valley. */
export const ALIASES: Record<string, string> = {
  bg_loading: 'img/bg',
  'img/bg_loading': 'img/bg',
  'resource/jpg/bg_fuguhy_01_1': 'img/bg',
  'resource/jpg/bg_fuguhy_01_2': 'img/bg',
};
export const LAUNCHER: Record<string, Recipe> = {
  'img/logo': [460, 176, title],
  'img/splash1': [900, 360, advice],
  'plate-server': [64, 44, face(INK, '#8a6a3a', 10)],
  'plate-server-on': [64, 44, face(LIT, '#f0cf8a', 10)],
  ...Object.fromEntries(
    [1, 2, 3].flatMap((career) => [1, 2].map((sex) => [`nimg_carrer${career}_${sex}`, [CANDIDATE.w, CANDIDATE.h, candidate(career, sex)]])),
  ),
};
