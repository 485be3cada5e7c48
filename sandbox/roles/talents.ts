// The talents that can be learned: two classes of eight, each with five levels.
import { ATTACKS } from '../../src/utils/careers.ts';

/** `attribute` has one for each career where they differ. */
const TALENTS: readonly (readonly [name: string, icon: string, about: string, attribute: number | readonly number[], gain: number])[] = [
  ['锋锐', 'broadsword', '攻击、魔法或道术上限', ATTACKS, 18],
  ['坚韧', 'shield', '防御上限', 7, 12],
  ['鹰眼', 'bullseye', '准确', 8, 2],
  ['铁骨', 'ribcage', '生命', 1, 320],
  ['狂怒', 'enrage', '暴击几率', 12, 60],
  ['不屈', 'fist', '护身', 38, 200],
  ['破甲', 'cracked-shield', '切割', 50, 120],
  ['战神', 'viking-helmet', '暴击伤害', 13, 80],
  ['灵动', 'running-ninja', '敏捷', 9, 2],
  ['吐纳', 'meditation', '法力', 36, 150],
  ['护法', 'bolt-shield', '防御上限', 7, 16],
  ['福缘', 'clover', '幸运', 10, 1],
  ['回春', 'healing', '生命', 1, 420],
  ['疾风', 'wind-slap', '攻击速度', 11, 12],
  ['吸元', 'heart-drop', '吸血', 87, 20],
  ['天人', 'aura', '攻击、魔法或道术上限', ATTACKS, 30],
];
export const TALENT_LEVELS = 5;
export const talents = TALENTS.map(([name, icon, about, attribute, gain], i) => ({
  name,
  icon,
  about,
  attribute,
  gain,
  gains: [attribute]
    .flat()
    .map((id) => `${id}#${gain}`)
    .join('&'),
  cls: i < 8 ? 1 : 2,
  group: i + 1,
}));
/** Ids of `cm.tianfu`. */
export const talentId = (group: number, level: number): number => group * 100 + level;
