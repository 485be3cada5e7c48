// The talents of guardians.
import { GUARDIAN_TALENTS, guardians, guardianTalent } from '../../roles/spirits.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'buff'> = Object.fromEntries(
  guardians.flatMap(({ talent, gives, icon }, i) =>
    Array.from({ length: GUARDIAN_TALENTS }, (_, at) => {
      const id = guardianTalent(i + 1, at + 1);
      return [
        id,
        { id, name: `${talent}·${at + 1}级`, txt: `${gives(at + 1).says}。`, icon, buffeffect: 0, bufferType: 0, cdTime: 0 },
      ] as const;
    }),
  ),
);
