import type { Rows } from '../../tables.ts';

const steps = [100, 300, 600, 1000, 1500];
export const rows: Rows<'xiandaoreward'> = {
  1: Object.fromEntries(steps.map((param, i) => [i + 1, { id: i + 1, param, reward: `1#${20_000 * (i + 1)}&3041#${4 * (i + 1)}` }])),
};
