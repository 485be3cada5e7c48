import { byCareer } from '../../roles/lines.ts';
import { THUNDER_GROUPS, THUNDER_PARTS, thunderCalled } from '../../roles/thunder.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

const STEPS = [1, 3, 5, 7, 10];
const suit = (group: number, count: number) =>
  Object.fromEntries(
    STEPS.map((level) => [
      level,
      {
        attribute: byCareer({ hp: count * level * group * 20, attack: count * level, defence: Math.round((count * level) / 2) }),
        ...(count === THUNDER_PARTS.length && { buffdesc: thunderCalled(level).says }),
      },
    ]),
  );
export const rows: Rows<'leishensuit'> = levels(THUNDER_GROUPS.length, (group) =>
  Object.fromEntries([4, 7, THUNDER_PARTS.length].map((count) => [count, suit(group, count)])),
);
