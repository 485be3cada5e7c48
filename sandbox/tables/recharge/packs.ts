import type { Rows } from '../../tables.ts';
import { rows as packs } from '../vipfuli/packs.ts';

export const rows: Rows<'recharge'> = Object.fromEntries(
  Object.values(packs).map(({ level, recharge, payrmb = 0 }) => [recharge, { id: recharge, name: `贵族${level}级礼包`, money: payrmb }]),
);
