// Items that must fill up before they can be used: with beasts that are killed for them, or with what fights teach.
import { Long } from '../../src/net/Long.ts';
import { ItemCol } from '../../src/tables/items.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import type { Item } from './Bag.ts';
import { UseType } from './effects.ts';

const { item, level } = sampleTables();
/** Of the experience that the level of its owner asks. */
const SHARE = 0.2;

type Filling = Pick<Item, 'goals' | 'extraExp'>;
const filled = (use: number, current: number, target: number): Filling =>
  use === UseType.hunted ? { goals: [{ current, target }] } : { extraExp: { current: Long.from(current), target: Long.from(target) } };
const useOf = (itemId: number): number => item[itemId]?.[ItemCol.useType] ?? 0;

/** What a new one wants: beasts, as its row begins, or experience. */
export function wantsOf({ role }: Player, itemId: number): Filling {
  const use = useOf(itemId);
  if (use === UseType.hunted) return filled(use, 0, Number.parseInt(item[itemId]?.[ItemCol.useParam] ?? '', 10));
  return use === UseType.taught ? filled(use, 0, Math.round(SHARE * (level[role.level]?.upgrade ?? 0))) : {};
}
export function fillingOf({ goals, extraExp }: Filling): { current: number; target: number } {
  const { current, target } = extraExp ?? goals?.[0] ?? {};
  return { current: Number(current ?? 0), target: Number(target ?? 0) };
}
export function isFull(one: Filling): boolean {
  const { current, target } = fillingOf(one);
  return current >= target;
}
/** The first one of that use which is not full yet takes in so much. */
export function fill(items: Item[], use: number, more: number): Item | undefined {
  const at = items.findIndex((one) => useOf(one.itemId) === use && !isFull(one));
  const old = items[at];
  if (!old) return undefined;
  const { current, target } = fillingOf(old);
  const grown = { ...old, ...filled(use, Math.min(current + more, target), target) };
  items[at] = grown;
  return grown;
}
