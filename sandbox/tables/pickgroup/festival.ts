import type { Rows } from '../../tables.ts';

/** Some are offered from a level on. */
const choices = (...items: (string | [item: string, level: number])[]): Rows<'pickgroup'>[number] =>
  Object.fromEntries(
    items.map((one, i) => {
      const [item, level] = typeof one === 'string' ? [one] : one;
      return [i + 1, { id: i + 1, item, ...(level && { showcondition: String(10_000 + level) }) }];
    }),
  );
export const rows: Rows<'pickgroup'> = {
  1: choices('3041#30', '3042#10', '3031#2', '3045#10'),
  2: choices('3044#5', '3032#2', '3031#5', '3045#30'),
  3: choices('3044#20', '3032#8', ['3046#5', 60]),
};
