// Each guardian from asleep to the last star of its last stage.
import type { ShouhuRow } from '../../../src/tables/items.ts';
import { guardianEffect, guardianId, guardians, guardianTalent, STAGES, STARS } from '../../roles/spirits.ts';
import type { Rows } from '../../tables.ts';

const TOP = STAGES * STARS;
/** Asleep it shows what its first star will give. */
const gains = (type: number, stars: number) =>
  `1#${stars * (120 + type * 20)}|6#${stars * 3}|7#${stars * (4 + type)}|20#${stars * 3}|21#${stars * (4 + type)}`;
const step = (type: number, at: number): ShouhuRow => ({
  id: guardianId(type, at),
  type,
  level: at ? Math.ceil(at / STARS) : 0,
  xlevel: at ? ((at - 1) % STARS) + 1 : 0,
  attribute: gains(type, Math.max(1, at)),
  ...(at < TOP && { cost: `91607#${at ? 4 + 2 * at : 10 * type}`, newid: guardianId(type, at + 1) }),
  icon: guardians[type - 1]?.icon ?? '',
  tianfu: guardianTalent(type, 1),
  effect: guardianEffect(type),
});
export const rows: Rows<'shouhu'> = Object.fromEntries(
  guardians.flatMap((_, i) => Array.from({ length: TOP + 1 }, (_, at) => [guardianId(i + 1, at), step(i + 1, at)] as const)),
);
