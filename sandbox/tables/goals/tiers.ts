import type { Rows } from '../../tables.ts';

/** The tier that a page of the game hall's membership asks for. */
const needs = { 43: 5, 44: 6, 45: 3, 46: 4 };
export const rows: Rows<'goals'> = Object.fromEntries(
  Object.entries(needs).map(([page, tier]) => {
    const id = 139000 + Number(page);
    return [id, { id, desc: '会员等级', count: 1, param: String(tier) }];
  }),
);
