// Which pieces leave the bag in bulk: the groups that the player has ticked, and what is always kept.
import { cm, gd } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { isBetterFor } from '../../utils/rules/better.ts';
import { barePower } from '../../utils/rules/power.ts';
import { isPlain } from './improved.ts';
import type { ItemRecord } from './records.ts';

/** By group: the items that it takes. */
export type Groups = Record<number, ReadonlySet<number>>;
/** The groups of one type: 1 recycling, 2 the cloud trader, 3 resolving. */
export const groupsOf = (type: number): Groups =>
  Object.fromEntries(
    Object.entries(cm.huishou).flatMap(([id, row]) => (row?.type === type ? [[id, new Set(splitNum(row.itemId, '#'))]] : [])),
  );
export const itemsOf = (groups: Groups, ids: readonly number[]): Set<number> => new Set(ids.flatMap((id) => [...(groups[id] ?? [])]));

/**
 * No bulk choice takes equipment that is improved, insured, or better than what player or hero wears.
 * The worn piece counts without its stars here: they can go over to the new one.
 */
export function isKept(record: ItemRecord): boolean {
  const row = cm.item[record.itemId];
  if (row?.[ItemCol.kind] !== ItemKind.equipment) return false;
  const better = (role: number) => {
    const { career, sex, equipInfo } = byRole(role, gd.player, gd.hero);
    return isBetterFor(row, { career, sex, powerAt: (slot) => barePower(equipInfo[slot]) });
  };
  return !isPlain(record) || better(1) || (Logic.haveHero() && better(2));
}

/** The pieces of the ticked groups that may go. */
export const autoRecycle = (): Long[] =>
  Object.values(gd.bag.bagDic)
    .filter((record) => gd.bag.canRecycle.has(record.itemId) && !isKept(record))
    .map(({ lid }) => lid);
