// Pictures of activities: medals of the first three, words of offers.
import { all, badge, type Recipe } from './plates.ts';
import { STYLES, word } from './words.ts';

const METALS = [
  ['#fff6d8', '#ffd24a'],
  ['#ffffff', '#b9c6d8'],
  ['#ffe2c8', '#d08a54'],
] as const;
const OFFERS = ['初入江湖·行囊满满', '磨刀不误·强化有成', '一飞冲天·更上层楼'];

export const ACTIVITIES: Record<string, Recipe> = {
  ...Object.fromEntries(METALS.map((tones, i) => [`rk_r${i + 1}`, [40, 40, all(badge('medal', [...tones], 1))] as Recipe])),
  ...Object.fromEntries(OFFERS.map((text, i) => [`word_zhigou_02_${i + 1}`, word(text, { ...STYLES.title, size: 30 })])),
};
