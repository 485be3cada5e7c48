import type { Rows } from '../../tables.ts';

/** 1 a plain number, 2 hundredths of a per cent, 3 a number that the hero also sees as a share. */
const row = (description: string, type = 1, score = 0) => ({ description, type, display: 1, show: 1, score });
/** Of ranges the upper end tells it. */
const TIPS: Record<number, string> = {
  1: '倒下之前能承受的伤害。',
  5: '每次出手的物理伤害，在上下限之间浮动。',
  7: '抵挡物理伤害，在上下限之间浮动。',
  8: '出手更容易命中敏捷的敌人。',
  9: '更容易避开敌人的攻击。',
  10: '幸运越高，越容易打出攻击上限。',
  11: '两次普通攻击之间的间隔更短。',
  12: '打出暴击的机会。',
  13: '暴击时额外造成的伤害。',
  21: '抵挡法师与道士的伤害，在上下限之间浮动。',
  36: '施展技能所消耗的法力，这是它的上限。',
  38: '受到的伤害先由护身承担一部分。',
  50: '每次命中时额外切去的生命。',
  63: '鸿蒙之力：每次命中，比敌人的混沌高多少，就多伤他多少。',
  64: '混沌之力：每次命中，比敌人的灵气高多少，就多伤他多少。',
  65: '灵气之力：每次命中，比敌人的天神高多少，就多伤他多少。',
  66: '天神之力：每次命中，比敌人的鸿蒙高多少，就多伤他多少。',
  87: '把造成的伤害按比例化为自己的生命。',
  93: '每次施法的魔法伤害，在上下限之间浮动。',
  95: '每次施法的道术伤害，在上下限之间浮动。',
  117: '英雄的内力，能抵消一部分伤害。',
};

const scores: Rows<'attribute_score'> = {
  1: row('生　　命', 1, 0.1),
  4: row('攻击下限', 1, 3),
  5: row('攻击上限', 1, 3),
  6: row('防御下限', 1, 2),
  7: row('防御上限', 1, 2),
  8: row('准　　确'),
  9: row('敏　　捷'),
  10: row('幸　　运'),
  11: row('攻击速度'),
  12: row('暴击几率', 2),
  13: row('暴击伤害', 2),
  20: row('魔防下限', 1, 2),
  21: row('魔防上限', 1, 2),
  36: row('法力上限'),
  38: row('护　　身'),
  50: row('切　　割'),
  63: row('鸿　　蒙'),
  64: row('混　　沌'),
  65: row('灵　　气'),
  66: row('天　　神'),
  87: row('吸　　血', 2),
  92: row('魔法下限', 1, 3),
  93: row('魔法上限', 1, 3),
  94: row('道术下限', 1, 3),
  95: row('道术上限', 1, 3),
  117: row('内　　力'),
};
export const rows: Rows<'attribute_score'> = Object.fromEntries(
  Object.entries(scores).map(([id, score]) => [id, { ...score, tips: TIPS[Number(id)] }]),
);
