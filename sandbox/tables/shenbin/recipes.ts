import { byCareer } from '../../roles/lines.ts';
import { WEAPONS, weaponBox, weaponId } from '../../roles/weapons.ts';
import type { Rows } from '../../tables.ts';
import { METAL } from '../item/divine.ts';

export const rows: Rows<'shenbin'> = Object.fromEntries(
  WEAPONS.flatMap(({ name, recipes }, at) =>
    recipes.map((name2, i) => {
      const id = weaponId(at + 1, i + 1);
      const worth = (i + 2) * 30;
      const needs = `${METAL}#${20 * (i + 1)}&3044#${2 * (i + 1)}`;
      return [
        id,
        {
          ...{ id, boxId: weaponBox(at + 1), name1: name, name2 },
          attribute: byCareer({ hp: worth * 20, attack: worth, defence: worth / 2 }),
          attribute2: 800,
          cost: i === 1 ? needs : `${needs}&1#${50_000 * (i + 1)}`,
          cost2: `${METAL}#${i + 2}&1#5000`,
        },
      ];
    }),
  ),
);
