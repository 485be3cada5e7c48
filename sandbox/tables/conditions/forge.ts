// Rebirths that divine casting asks for its levels, told in words: the player's 31000 and more, the hero's 32000.
import { ConditionType as T } from '../../../src/tables/conditions.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

/** Two levels for each rebirth; eleven steps lead to the next one. */
const asked = (type: number, who: string) => (level: number) => {
  const rebirths = Math.ceil(level / 2);
  return { conditionType: type, conditionParam: `${rebirths * 11 + 1}`, txt: `需要${who}达到${rebirths}转` };
};
const from = (base: number, all: Rows<'conditions'>): Rows<'conditions'> =>
  Object.fromEntries(Object.entries(all).map(([level, row]) => [base + Number(level), row]));
export const rows: Rows<'conditions'> = {
  ...from(31000, levels(7, asked(T.rebirth, ''))),
  ...from(32000, levels(7, asked(T.heroRebirth, '英雄'))),
};
