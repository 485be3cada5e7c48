import type { Rows } from '../../tables.ts';

/** 1 a plain number, 2 hundredths of a per cent, 3 a number that the hero also sees as a share. */
const row = (description: string, type = 1, score = 0) => ({ description, type, display: 1, show: 1, score });

export const rows: Rows<'attribute_score'> = {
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
  36: row('MP上限'),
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
