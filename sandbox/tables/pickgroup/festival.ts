import type { Rows } from '../../tables.ts';

const choices = (...items: string[]): Rows<'pickgroup'>[number] => Object.fromEntries(items.map((item, i) => [i + 1, { id: i + 1, item }]));
export const rows: Rows<'pickgroup'> = {
  1: choices('3041#30', '3042#10', '3031#2', '3045#10'),
  2: choices('3044#5', '3032#2', '3031#5', '3045#30'),
  3: choices('3044#20', '3032#8', '3046#5'),
};
