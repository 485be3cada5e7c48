import type { Rows } from '../../tables.ts';
import { MAIN, SPECIAL } from '../gains.ts';

const equipSlot = [...MAIN, ...SPECIAL].join('#');
const SUITS = [
  [3, '初火'],
  [6, '青锋'],
  [9, '赤霞'],
  [12, '纯钧'],
  [15, '无相'],
] as const;
export const rows: Rows<'refineSuit'> = Object.fromEntries(
  SUITS.map(([level, name], i) => [
    i + 1,
    {
      id: i + 1,
      level,
      name: `${name}·淬炼+${level}`,
      equipSlot,
      attribute: `1#${level * 300}|6#${level * 5}|7#${level * 12}|20#${level * 5}|21#${level * 12}`,
    },
  ]),
);
