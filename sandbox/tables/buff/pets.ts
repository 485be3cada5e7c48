// What some soul pets bring besides attributes.
import { PETS, petBuff } from '../../roles/pets.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'buff'> = Object.fromEntries(
  PETS.flatMap((pet, at) => {
    if (!('buff' in pet)) return [];
    const id = petBuff(at + 1);
    return [[id, { id, name: pet.buff, txt: pet.gives.says, icon: pet.icon, buffeffect: 0, bufferType: 0, cdTime: 0 }] as const];
  }),
);
