import { FLOORS } from '../../../src/utils/rules/diceTower.ts';
import type { Rows } from '../../tables.ts';
import { boxOf, isLed } from '../../towers/diceFloors.ts';

export const rows: Rows<'box'> = Object.fromEntries(
  Array.from({ length: FLOORS }, (_, i) => i + 1).map((floor) => {
    const gold = `1-${200 * floor}`;
    const more = isLed(floor) ? `;3031-${floor / 20};3041-${floor};3044-${floor / 20}` : '';
    return [boxOf(floor), { items: gold + more }];
  }),
);
