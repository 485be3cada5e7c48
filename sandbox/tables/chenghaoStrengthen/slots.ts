import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';
import { SILK } from '../item/wardrobe.ts';

const TOLD: Readonly<Record<number, string>> = { 1: '称号槽已强化{0}级', 5: '强化至5级后，可多佩戴一个称号' };
export const rows: Rows<'chenghaoStrengthen'> = levels(5, (level) => ({
  level,
  cost: `${SILK}#${level * 5}`,
  ...(TOLD[level] && { txt: TOLD[level] }),
}));
