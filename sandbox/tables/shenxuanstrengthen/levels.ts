import type { BeastSlotRow } from '../../../src/tables/divine.ts';
import { BEASTS, beastSlot, EXTREME, extremeGives } from '../../roles/beasts.ts';
import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { bySlot, levels, MAIN } from '../gains.ts';
import { BEAST_BLOOD } from '../item/divine.ts';

const LEVELS = 12;
/** Weapon and trinkets raise the attack, everything else what protects. */
const HURTS = [1, 2, 3, 8, 9, 10];
const row =
  (hurts: boolean, worth: number) =>
  (level: number): BeastSlotRow => ({
    attribute: byCareer(hurts ? { hp: level * 20, attack: level * worth } : { hp: level * worth * 15, defence: level * worth }),
    cost: `${BEAST_BLOOD}#${level * 3}`,
    condition: String(10000 + Math.min(150, 50 + level * 5)),
    condition2: String(70000 + Math.min(150, 20 + level * 5)),
  });
const extreme = (level: number): BeastSlotRow => ({
  ...row(true, 9)(level),
  txt: `<font color="#d7a53c">${extremeGives(level).says}</font>`,
});
export const rows: Rows<'shenxuanstrengthen'> = Object.fromEntries(
  BEASTS.map((_, at) => {
    const beast = at + 1;
    const ten = MAIN.map((main) => [beastSlot(beast, main), levels(LEVELS, row(HURTS.includes(main), 4))] as const);
    return [beast, { ...Object.fromEntries(ten), ...bySlot([EXTREME + beast], () => levels(LEVELS, extreme)) }];
  }),
);
