// Pictures of the window of bosses.
import { rows } from '../tables/bossTiaoZhan/bosses.ts';
import { badge, type Recipe } from './plates.ts';
import { STYLES, stamp, word } from './words.ts';

const GREY = ['#8a8175', '#4d463d'] as const;
const BRIGHT = ['#fff1b8', '#e0a030'] as const;

export const BOSSES: Record<string, Recipe> = {
  y_boss_img4: [28, 28, badge('pin', BRIGHT, 0.92)],
  y_boss_img5: [28, 28, badge('pin', GREY, 0.92)],
  y_andian_img1: [28, 28, badge('ringing-bell', BRIGHT, 0.92)],
  y_andian_img: [28, 28, badge('ringing-bell', GREY, 0.92)],
  img_killed: stamp('已击杀'),
  ...Object.fromEntries(Object.values(rows).map(({ id, typeName = '' }) => [`word_title_${id}`, word(typeName, STYLES.title)])),
  /** Two lands share it. */
  word_title_403: word('魔神', STYLES.title),
};
