import type { Rows } from '../../tables.ts';

const wheel = (items: readonly string[], cost?: (index: number) => string) =>
  Object.fromEntries(items.map((item, i) => [i + 1, { id: i + 1, index: i + 1, item, ...(cost && { cost: cost(i + 1) }) }]));

/** Eggs are paid with iron or diamonds, and each costs more than the one before. */
export const rows: Rows<'fuliwheel'> = {
  2221: wheel(['3031#2', '3041#30', '3042#10', '3044#3', '3045#20', '3032#1', '6#300', '2#188'], (n) => `3041#${n * 2}|2#${n * 10}`),
  2222: wheel(['2#10', '2#20', '2#50', '2#88', '2#188', '2#388', '2#666', '2#888']),
  2223: wheel(['3032#5', '3041#30', '3031#3', '3042#10', '3044#10', '3005#50', '3045#30', '3043#20']),
};
