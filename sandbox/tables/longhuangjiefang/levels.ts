import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

const STAGES = ['潜龙勿用', '见龙在田', '终日乾乾', '或跃在渊', '飞龙在天', '亢龙有悔', '群龙无首'];
export const rows: Rows<'longhuangjiefang'> = levels(STAGES.length, (level) => ({
  condition: '10075',
  cost: `93504#${level}`,
  attribute: `1#${level * 500}|20#${level * 12}|21#${level * 24}`,
  txt: `<font color='#f7d187'>${STAGES[level - 1]}</font><br>第${level}重潜能，激发后龙气贯通全身。`,
}));
