// Pictures of growth lines: steps on a path, names of spirits and guardians in gold.

import { lessons } from '../roles/lessons.ts';
import { outfits } from '../roles/looks.ts';
import { guardians, spirits } from '../roles/spirits.ts';
import { rows as ranks } from '../tables/junxian/ranks.ts';
import { rows as formations } from '../tables/ring/wings.ts';
import { rows as footprints } from '../tables/zuji/footprints.ts';
import type { Rows } from '../tables.ts';
import type { Tones } from './icons.ts';
import { all, badge, disc, dot, face, type Recipe } from './plates.ts';
import { STYLES, tag, text, word } from './words.ts';

/** Every four ranks have a sign and a metal; within them stars are counted. */
const EMBLEMS: readonly (readonly [icon: string, metal: Tones])[] = [
  ['spears', ['#e8ddc8', '#8a7a5c']],
  ['shield', ['#ffd9b0', '#c0703a']],
  ['laurels', ['#ffffff', '#9db4cc']],
  ['winged-sword', ['#fff6c8', '#e3a32e']],
  ['crown', ['#f6ecff', '#a86ae0']],
];
const emblem = (rank: number): Recipe => [
  72,
  72,
  (g, w, h) => {
    const [icon, metal] = EMBLEMS[(rank - 1) >> 2] ?? (EMBLEMS.at(-1) as (typeof EMBLEMS)[number]);
    disc(true)(g, w, h);
    g.translate(0, -h * 0.06);
    badge(icon, metal, 0.52)(g, w, h);
    const stars = ((rank - 1) % 4) + 1;
    for (let i = 0; i < stars; i++) {
      const size = 12;
      g.save();
      g.translate(w / 2 + (i - stars / 2) * size, h * 0.74);
      badge('round-star', ['#fffbe0', '#ffb83a'], 1)(g, size, size);
      g.restore();
    }
  },
];
const name = (text: string): Recipe => word(text, { ...STYLES.title, size: 28 });
export const stageName = name;
export const guardianName = (type: number): Recipe => name(guardians[type - 1]?.name ?? '');

/** Of formations and footprints, in the strip over the figure. */
const stagesOf = (word: string, rows: Rows<'ring' | 'zuji'>): Record<string, Recipe> =>
  Object.fromEntries(
    Object.values(rows).flatMap((row): [string, Recipe][] =>
      row?.group ? [[`${word}_${String(row.group).padStart(2, '0')}`, [200, 36, text(row.name ?? '', STYLES.gold)]]] : [],
    ),
  );
/** What a node of the talent tree raises, by the attribute's number. */
const TALENTS: Record<number, readonly [icon: string, tones: Tones]> = {
  1: ['hearts', ['#ffd9cf', '#e2483a']],
  5: ['fist', ['#fff0b0', '#f0692a']],
  7: ['shield', ['#ffffff', '#8fb4dc']],
  8: ['eye-target', ['#fff6c8', '#e3a32e']],
  11: ['boots', ['#ecffd0', '#55b04c']],
  21: ['brain', ['#f6ecff', '#9a72e8']],
};
/** What a warrior is: brave, famous, a god. */
const KINDS = [
  ['勇', '#8a3a24', '#4a1c14'],
  ['名', '#2f5a8a', '#1a2f4a'],
  ['神', '#a8741c', '#5a3a10'],
] as const;
/** The swords of the array. */
const BLADES = ['broadsword', 'gladius', 'katana', 'two-handed-sword', 'curvy-knife', 'croc-sword', 'sai'];
/** The combined skills of two careers. */
const PAIRS = { 11: 45041, 12: 45011, 13: 45021, 22: 45051, 23: 45031, 33: 45061 };

export const GROWTH: Record<string, Recipe> = {
  jingjiedian: [44, 44, all(dot(['#ffe9a8', '#c98a3a'], '#fff6d8'), badge('round-star', ['#fffbe0', '#ffffff'], 0.5))],
  rein_dian2: [44, 44, dot(['#3a2f24', '#191410'], '#5d4524')],
  // The grounds of warrior cards, by quality.
  ...Object.fromEntries(
    (['#7cc0ff', '#d58cff', '#ffb066'] as const).map((light, i): [string, Recipe] => [
      `resource/jpg/warrior/warrior_pz${60 + i}`,
      [132, 190, face([light, '#1b1410', '#14100c'], light, 8, 2)],
    ]),
  ),
  ...Object.fromEntries(KINDS.map(([sign, ...shades], i) => [`war_zy${i + 1}`, [28, 28, tag(sign, shades)]])),
  // Behind the talent tree: its tier's sign, on nothing.
  ...Object.fromEntries(
    ['star-swirl', 'sunbeams', 'moon', 'tree-branch', 'mountains', 'eclipse-flare'].flatMap((icon, i): [string, Recipe][] => [
      [`resource/jpg/tianfu/bg_tianfux_0${i + 1}`, [8, 8, () => {}]],
      [`resource/jpg/tianfu/bg_tianfuzy_0${i + 1}`, [240, 240, badge(icon, ['#fff6df', '#d8b26a'], 0.9)]],
    ]),
  ),
  ring_hl: [200, 36, text('阵法光环', STYLES.gold)],
  foot_hl: [200, 36, text('足迹光环', STYLES.gold)],
  sq_act: [36, 36, dot(['#ffe9a8', '#c98a3a'], '#fff6d8')],
  sq_unact: [36, 36, dot(['#3a2f24', '#191410'], '#5d4524')],
  jingline1: [32, 4, face(['#3a2f24', '#3a2f24'], '#3a2f24', 1, 0)],
  jingline2: [32, 4, face(['#f7d187', '#f7d187'], '#f7d187', 1, 0)],
  ...Object.fromEntries(
    Object.entries(PAIRS).flatMap(([pair, id]): [string, Recipe][] => {
      const { name: skill = '', icon = '' } = lessons.find((lesson) => lesson.id === id) ?? {};
      return [
        [`hj_${pair}`, name(skill)],
        [`shj_${pair}`, [72, 72, all(disc(true), badge(icon, ['#fff6df', '#ffb066'], 0.66))]],
      ];
    }),
  ),
  ...stagesOf('word_zfmz', formations),
  ...stagesOf('word_foot', footprints),
  ...Object.fromEntries(outfits.map((outfit, i) => [`sz_title_${i}`, word(outfit.name, STYLES.gold)])),
  ...Object.fromEntries(Object.entries(TALENTS).map(([id, [icon, tones]]) => [`icon_tianfu_${id}`, [48, 48, badge(icon, tones, 0.94)]])),
  ...Object.fromEntries(BLADES.map((icon, i) => [`jian_img${i + 1}`, [52, 64, badge(icon, ['#f4f8ff', '#8aa0b8'], 1)]])),
  ...Object.fromEntries(spirits.map((spirit, i) => [`zl${i + 1}`, name(spirit.name)])),
  ...Object.fromEntries(
    ['摇光', '开阳', '玉衡', '天权', '天玑', '天璇', '天枢'].map((sword, i) => [
      `jian_name${i + 1}`,
      word(`${sword}剑`, { ...STYLES.title, size: 22 }),
    ]),
  ),
  ...Object.fromEntries(
    Object.values(ranks).flatMap((rank): [string, Recipe][] => {
      if (!rank?.lv) return [];
      const code = String(rank.lv).padStart(2, '0');
      return [
        [`word_fehicon_${code}`, emblem(rank.lv)],
        [`actor_hud_20${code}`, emblem(rank.lv)],
        ...[0, 1, 2].map((career): [string, Recipe] => [`word_fenghaozy_${career}_${code}`, name(rank.name)]),
      ];
    }),
  ),
  /** Over the part of the skill that no sword has opened yet. */
  jianzhen_cover: [68, 68, face(['#5c5650a0', '#5c5650a0'], '#5c565000', 2, 0)],
};
