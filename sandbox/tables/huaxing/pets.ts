import { petEffect } from '../../roles/divine.ts';
import { byCareer } from '../../roles/lines.ts';
import { PETS, petBuff } from '../../roles/pets.ts';
import type { Rows } from '../../tables.ts';
import { PET_FOOD } from '../item/divine.ts';

export const rows: Rows<'huaxing'> = Object.fromEntries(
  PETS.map((pet, at) => {
    const type = at + 1;
    const worth = type * 12;
    return [
      type,
      {
        ...{ type, name: pet.name, index: type, icon: pet.icon, effect: petEffect(type), maxuse: 10 },
        ...('buff' in pet && { buffers: String(petBuff(type)) }),
        attribute: byCareer({ hp: worth * 10, attack: worth / 2, defence: worth / 3 }),
        cost: `${PET_FOOD}#${type * 5}`,
        condition: String(10_020 + type * 10),
      },
    ];
  }),
);
