// Pictures of the ladder (whom one meets, the emblems of its tiers, the places of its leaders) and of the crystals.
import { FIGURES } from './models.ts';
import type { Color } from './numbers.ts';
import { all, badge, disc, face, type Recipe } from './plates.ts';
import { portrait, standing } from './portraits.ts';
import { letter, STYLES, tag, text, word } from './words.ts';

type Metal = readonly [light: Color, dark: Color];
const METALS: readonly Metal[] = [
  ['#ffe9a0', '#c98a1a'],
  ['#eef2f6', '#8a94a0'],
  ['#f0b080', '#8a4a24'],
];
const EMBLEMS: readonly (readonly [icon: string, ...Metal])[] = [
  ['shield', '#d8a070', '#7a4a24'],
  ['checked-shield', '#eef2f6', '#8a94a0'],
  ['winged-shield', '#ffe9a0', '#c98a1a'],
  ['cut-diamond', '#d8f4ff', '#3a9ad0'],
  ['polar-star', '#f0dcff', '#8a4ad0'],
  ['crown', '#fff1b8', '#e0702a'],
];
/** What a reward of the crystals is for. */
const SIGNS: readonly (readonly [name: string, sign: string, ...Metal])[] = [
  ['glhd', '概率', '#4a7ab0', '#1e3a5c'],
  ['djcard', '月卡', '#b98a45', '#5d3f1c'],
  ['sxlz', '双星', '#8a4ad0', '#3e1a6a'],
  ['lzsy', '三星', '#c8402c', '#7a1c14'],
];
export const CONTESTS: Record<string, Recipe> = {
  ...Object.fromEntries(
    FIGURES.flatMap((career, i) =>
      (['m', 'f'] as const).map((sex, s): [string, Recipe] => [`bg_career_${i + 1}_${s + 1}`, [200, 264, standing(career, sex, 3)]]),
    ),
  ),
  ...Object.fromEntries(
    FIGURES.flatMap((career, i) =>
      (['f', 'm'] as const).map((sex, s): [string, Recipe] => [`head_${i + 1}_${s}`, [64, 64, all(disc(), portrait(career, sex))]]),
    ),
  ),
  ct_txt_sxlz: word('双星连珠', STYLES.small),
  ct_txt_lzsy: word('三星连珠', STYLES.small),
  ...Object.fromEntries(SIGNS.map(([name, sign, ...shades]) => [`ct_icon_${name}`, [30, 16, tag(sign, shades)]])),
  tower_fuli: [40, 24, tag('福利', ['#c8402c', '#7a1c14'])],
  trial_point: [48, 48, disc()],
  trial_stars: [30, 16, tag('三星', ['#b98a45', '#5d3f1c'])],
  magic_tower: [300, 460, all(face(['#3a2a5c', '#191410'], '#5d4524', 8), badge('evil-tower', ['#d58cff', '#3e1a6a'], 0.9))],
  // Over the heads of both sides.
  shenmo_m: [20, 20, badge('devil-mask', ['#ffb0a0', '#e0281c'], 1)],
  shenmo_x: [20, 20, badge('angel-wings', ['#fff6d8', '#f0b030'], 1)],
  shenmo_wait: word('距离神魔之战', STYLES.title),
  shenmo_begun: word('神魔之战开始', STYLES.title),
  ...Object.fromEntries([...'0123456789'].map((digit) => [`shenmo_${digit}`, letter(digit, STYLES.title)])),
  ladder_unknown: [200, 264, badge('person', ['#6d5a40', '#3a2c1e'], 0.7)],
  ...Object.fromEntries(EMBLEMS.map(([icon, ...tones], i) => [`wz_i${i + 1}`, [96, 96, badge(icon, tones, 0.9)]])),
  ...Object.fromEntries(['一阶', '二阶', '三阶'].map((order, i) => [`wz_p${i + 1}`, word(order, STYLES.gold)])),
  // The first three places, wherever there is a ranking.
  ...Object.fromEntries(
    METALS.flatMap((tones, i) =>
      ['acti_rank', 'ioc_rank', 'gz_rank_', 'rk_r'].map((name): [string, Recipe] => [
        `${name}${i + 1}`,
        [40, 40, all(badge('laurels', tones, 1), text(`${i + 1}`, STYLES.small))],
      ]),
    ),
  ),
};
