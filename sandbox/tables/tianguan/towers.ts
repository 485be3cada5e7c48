// The trial tower: three groups of sixteen stages, whose leaders come back stronger kinds of themselves.
import type { Rows } from '../../tables.ts';

const STAGES = 16;
const GROUPS: readonly (readonly [condition: string, txt: string, monsters: readonly number[]])[] = [
  ['10001', '', [101, 102, 103, 104]],
  ['10040', '等级达到40级后开启', [104, 105, 111, 112]],
  ['10090', '等级达到90级后开启', [113, 114, 115, 110]],
];
export const rows: Rows<'tianguan'> = Object.fromEntries(
  GROUPS.map(([condition, txt, monsters], group) => [
    group + 1,
    Array.from({ length: STAGES }, (_, i) => {
      const id = group * STAGES + i + 1;
      return {
        ...{ id, monsterId: monsters[i % monsters.length] ?? 0, reward: `1#${2000 * id}&3041#${1 + (id >> 2)}`, reward3: `2#${5 + id}` },
        ...(i === 0 && { condition, txt }),
      };
    }),
  ]),
);
