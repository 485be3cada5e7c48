import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';
import { SILK } from '../item/wardrobe.ts';

export const rows: Rows<'chenghaoStrengthen'> = levels(5, (level) => ({
  level,
  cost: `${SILK}#${level * 5}`,
  txt: level < 5 ? '强化至满级后，可多佩戴一个称号' : '已开启第二个称号槽',
}));
