import type { Rows } from '../../tables.ts';

const FUNDS = [0, 500, 1500, 4000, 9000, 18_000, 32_000, 52_000, 80_000, 120_000];
export const rows: Rows<'union'> = Object.fromEntries(FUNDS.map((funds, i) => [i + 1, { member: 20 + 5 * i, funds }]));
