import { GUARDIAN_TALENTS, guardians, guardianTalent } from '../../roles/spirits.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'shouhutf'> = Object.fromEntries(
  guardians.flatMap((_, i) =>
    Array.from({ length: GUARDIAN_TALENTS }, (_, at) => {
      const tianfuid = guardianTalent(i + 1, at + 1);
      return [tianfuid, { tianfuid, type: i + 1, ...(at + 1 < GUARDIAN_TALENTS && { cost: `91608#${(at + 1) * 10}` }) }] as const;
    }),
  ),
);
