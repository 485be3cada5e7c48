import { multiplied } from '../../../src/utils/packed.ts';
import type { Rows } from '../../tables.ts';
import { before, nodeId, SEED, TIERS } from '../talentTree.ts';

const KINDS = [
  ['根骨', '1#240'],
  ['膂力', '5#9&93#9&95#9'],
  ['铁骨', '7#8'],
  ['灵心', '21#8'],
  ['锐目', '8#12'],
  ['身法', '11#10'],
] as const;
export const rows: Rows<'tianfuXin'> = Object.fromEntries(
  TIERS.map((count, i) => {
    const cls = i + 1;
    const nodes = Array.from({ length: count }, (_, j) => {
      const group = j + 1;
      const [name, gain] = KINDS[(group * 5 + cls) % KINDS.length] ?? KINDS[0];
      const cost = `${SEED}#${cls * 2}`;
      const row = {
        ...{ id: nodeId(cls, group), cls, group, name, cost, cost1: cost },
        attribute: multiplied(gain, cls),
        condition: before(cls, group)
          .map((node) => nodeId(cls, node))
          .join('|'),
        ...{ condition1: String(10000 + cls * 20), condition2: String(70000 + cls * 20) },
        ...(group === 1 && { limit: Math.ceil(count * 0.7) }),
      };
      return [group, row] as const;
    });
    return [cls, Object.fromEntries(nodes)];
  }),
);
