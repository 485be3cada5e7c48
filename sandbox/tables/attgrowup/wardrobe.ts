import type { Rows } from '../../tables.ts';

export const rows: Rows<'attgrowup'> = { 1: { name: '星辉渐盛', txt: '穿在身上越久，星光越亮。', attribute: '1#200|7#12' } };
