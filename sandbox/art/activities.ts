// Pictures of activities: medals of the first three, words of offers.
import { all, badge, face, type Recipe } from './plates.ts';
import { GOLD, STYLES, word, write } from './words.ts';

const METALS = [
  ['#fff6d8', '#ffd24a'],
  ['#ffffff', '#b9c6d8'],
  ['#ffe2c8', '#d08a54'],
] as const;
const OFFERS = ['初入江湖·行囊满满', '磨刀不误·强化有成', '一飞冲天·更上层楼'];

/** Words on the left, room for the time on their right, and then for the button that it stands beside. */
const offer: Recipe = [
  260,
  60,
  (g, _, h) => {
    face(['rgba(60,36,16,.94)', 'rgba(24,16,10,.94)'], '#d8b26a', 8)(g, 220, h);
    write(g, '新人首购·限时特惠', 84, h / 2 - 8, { ...STYLES.small, shades: GOLD });
  },
];
export const ACTIVITIES: Record<string, Recipe> = {
  'resource/jpg/bg_rysc_02': offer,
  ...Object.fromEntries(METALS.map((tones, i) => [`rk_r${i + 1}`, [40, 40, all(badge('medal', [...tones], 1))] as Recipe])),
  ...Object.fromEntries(OFFERS.map((text, i) => [`word_zhigou_02_${i + 1}`, word(text, { ...STYLES.title, size: 30 })])),
};
