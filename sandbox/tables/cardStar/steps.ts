import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { STARDUST, STEPS, warriors } from '../warriors.ts';

const stepOf = (quality: number, step: number) => ({
  ...{ star: 1 + Math.floor(step / 10), point: step % 10 || (step ? 10 : 0) },
  attribute: byCareer({ hp: step * (quality - 50) * 4, attack: Math.round((step * (quality - 50)) / 4) }),
  ...(step < STEPS && { cost: `${STARDUST}#${1 + Math.floor(step / 5)}` }),
});
export const rows: Rows<'cardStar'> = Object.fromEntries(
  warriors.map(({ id, quality }) => [
    id,
    Object.fromEntries(Array.from({ length: STEPS + 1 }, (_, step) => [step, stepOf(quality, step)])),
  ]),
);
