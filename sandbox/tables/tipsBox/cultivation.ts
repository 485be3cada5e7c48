import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  114: { zhushi: '重置后返还全部天赋点，是否重置天赋？', buttons: '取 消#确 定', cost: '2#100' },
};
