import type { Rows } from '../../tables.ts';

const OFFICES = ['皇帝', '丞相', '大将军', '御史', '先锋', '百姓'];
export const rows: Rows<'guanzhi'> = Object.fromEntries(
  OFFICES.map((name, i) => {
    const rank = OFFICES.length - i;
    return [i + 1, { name, reward: `1#${rank * 20_000}&3041#${rank * 5}&3042#${rank * 2}${rank > 2 ? `&3005#${rank}` : ''}` }];
  }),
);
