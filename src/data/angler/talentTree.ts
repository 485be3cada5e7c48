// Dots of the talent tree: a node could wake in a tier that was begun, or the first one of the next tier.
import { cm, gd } from '../../globals.ts';
import type { TianfuXinRow } from '../../tables/cards.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import type { Rule } from './Rule.ts';

function ready(role: number): boolean {
  const can = (row: TianfuXinRow | undefined) =>
    !!row && Logic.checkCondition(role === 2 ? row.condition2 : row.condition1) && Logic.checkCostItems(role === 2 ? row.cost1 : row.cost);
  for (const [tier, nodes] of Object.entries(cm.tianfuXin)) {
    const woken = gd.newTianfu.of(role)[Number(tier)] ?? {};
    const count = Object.keys(woken).length;
    if (!count) return can(nodes?.[1]);
    if (count >= (nodes?.[1]?.limit ?? 0)) continue;
    const ids = new Set(Object.keys(woken).map((group) => nodes?.[Number(group)]?.id));
    const opens = (row: TianfuXinRow | undefined) => !!row && !woken[row.group] && splitNum(row.condition, '|').some((id) => ids.has(id));
    if (Object.values(nodes ?? {}).some((row) => opens(row) && can(row))) return true;
  }
  return false;
}
export const checkNewTianfuHint: Rule = {
  keeps: ['newTianfuHint', 'newTianfuHintHero'],
  find: () => ({ newTianfuHint: ready(1), newTianfuHintHero: ready(2) }),
};
