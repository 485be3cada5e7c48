// What the launcher shows before the game: the valley, its name, who one may become.
import { effect } from './effects.ts';
import { CAREERS } from './models.ts';
import { face, INK, LIT, type Paint, type Recipe } from './plates.ts';
import { hero } from './portraits.ts';
import { valley } from './valley.ts';
import { GOLD, text } from './words.ts';

/** Stands in a circle of light. */
const candidate =
  (career: number, sex: number): Paint =>
  (g, w, h) => {
    const { canvas, left, top, w: wide, h: high } = hero(CAREERS[career - 1] ?? 'warrior', sex === 2 ? 'f' : 'm', 3, { size: 4, yaw: -30 });
    const floor = h - 44;
    for (const size of [1.9, 1.3]) {
      g.save();
      g.translate(w / 2, floor);
      g.scale(size, size * 0.8);
      effect(g, 'formation', 0, 0, 0.1, '#ffd77a');
      g.restore();
    }
    g.drawImage(canvas, left, top, wide, high, w / 2 - wide * 0.58, floor + 18 - high, wide, high);
  };

export const LAUNCHER: Record<string, Recipe> = {
  'img/bg': [1280, 720, valley],
  ncrer_bgi1: [1280, 720, valley],
  'img/logo': [420, 150, text('翠谷', { size: 120, shades: GOLD, edge: '#3a1c0a' })],
  'plate-server': [64, 44, face(INK, '#8a6a3a', 10)],
  'plate-server-on': [64, 44, face(LIT, '#f0cf8a', 10)],
  ...Object.fromEntries(
    [1, 2, 3].flatMap((career) => [1, 2].map((sex) => [`nimg_carrer${career}_${sex}`, [440, 480, candidate(career, sex)]])),
  ),
};
