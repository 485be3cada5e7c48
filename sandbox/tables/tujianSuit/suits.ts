import type { Rows } from '../../tables.ts';

const suit = (suitGroup: number, name: string, tujianGroup: string, steps: readonly (readonly [number: number, attribute: string])[]) =>
  steps.map(([number, attribute]) => ({ suitGroup, tujianGroup, number, name, attribute }));
export const rows: Rows<'tujianSuit'> = {
  1: suit(1, '荒原生灵', '1#2#5', [
    [2, '1#800'],
    [3, '1#2000|6#20|7#40'],
  ]),
  2: suit(2, '顽石之心', '3#4#7', [
    [2, '6#15|7#30'],
    [3, '6#40|7#80'],
  ]),
  3: suit(3, '魔影重重', '6#7#8', [
    [1, '1#500'],
    [2, '20#20|21#40'],
    [3, '1#3000|20#50|21#100'],
  ]),
};
