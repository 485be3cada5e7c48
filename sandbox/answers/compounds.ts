// Making things by recipe, and taking them apart.
import type { Long } from '../../src/net/Long.ts';
import { Compound } from '../../src/net/modules/compound.ts';
import { Decompose } from '../../src/net/modules/decompose.ts';
import { type CompoundRow, ItemCol, ItemKind } from '../../src/tables/items.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { type Pair, pairs, splitNum } from '../../src/utils/packed.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { needsOpenBag } from '../bag/lock.ts';
import { harvestOf } from '../bag/picking.ts';
import { type Body, FIRE, tellSlot, wornBy } from '../bag/worn.ts';
import { answers } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bookBag } from '../roles/books.ts';
import { demand } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';
import { spare, tellSpare } from './warriors.ts';
import { tellBooks } from './warSkills.ts';

const { compound, global } = sampleTables();
const recipes = new Map(
  Object.values(compound)
    .flatMap((parts) => Object.values(parts ?? {}).flatMap((rows) => rows ?? []))
    .map((recipe) => [recipe.id, recipe] as const),
);
const MOST = 999;

/** Only pieces into which nothing was built are used up. The last one may be the one that is worn: then the answer is its slot. */
function use(player: Player, bag: Bag, itemId: number, count: number, worn: Record<number, Item>): number {
  const row = rowOf(itemId);
  if (row[ItemCol.kind] === ItemKind.currency) bag.pay(itemId, count);
  else if (row[ItemCol.kind] !== ItemKind.equipment) bag.take(itemId, count);
  else {
    const plain = bag.items.filter((one) => one.itemId === itemId && !one.extraType?.length).slice(0, count);
    for (const one of plain) bag.remove(one);
    const slot = row[ItemCol.slot] ?? 0;
    const fits = worn[slot]?.itemId === itemId && !worn[slot].extraType?.length;
    if (plain.length === count - 1 && fits) return slot;
    if (plain.length < count) player.refuse(`${row[ItemCol.name]}不足`);
  }
  return 0;
}
/** What the piece that makes recipes cheaper leaves of a need. */
function reduced(worn: Record<number, Item>, body: Body, [itemId, need]: Pair): Pair {
  const [piece, cut] = pairs(global[GlobalId.composeDiscounts]?.value)[body - 1] ?? [0, 0];
  const holds = worn[rowOf(piece)[ItemCol.slot] ?? 0]?.itemId === piece;
  const materials = splitNum(global[GlobalId.composeDiscountMaterials]?.value, '#');
  return [itemId, holds && materials.includes(itemId) ? (need * (10_000 - cut)) / 10_000 : need];
}
function make(player: Player, recipe: CompoundRow, count: number, fast: boolean): number {
  const bag = new Bag(player);
  const body: Body = recipe.hero === 2 ? 2 : 1;
  const worn = wornBy(player, body);
  const [[product, each] = [0, 0]] = pairs(recipe.product);
  const needs = pairs(fast ? recipe.quickCost : recipe.itemid1).map((need) => reduced(worn, body, need));
  const used = needs.map(([itemId, need]) => use(player, bag, itemId, need * count, recipe.type2 ? worn : {})).find(Boolean) ?? 0;
  // The special fire grows where it is worn.
  const grows = rowOf(product)[ItemCol.slot] === FIRE;
  if (!grows) bag.needRoom([[product, each * count]]);
  const chance = fast ? 1 : (recipe.probability ?? 10000) / 10000;
  const made = Array.from({ length: count }).filter(() => Math.random() < chance).length;
  if (made && !grows) bag.give(product, each * made);
  bag.tell();
  if (used) delete worn[used];
  if (made && grows) worn[FIRE] = { lid: player.game.nextId(), itemId: product, count: 1, gridIndex: -1 };
  if (used || grows) tellSlot(player, body, used || FIRE);
  return made;
}

export const compoundAnswers = answers(Compound, {
  compose(player, id, count, fast) {
    const recipe = recipes.get(id);
    if (!recipe || count < 1 || count > MOST || (fast && !recipe.quickCost)) return player.refuse('无法合成');
    for (const condition of [recipe.condition, recipe.condition2]) demand(player, condition);
    player.send(Compound, 31004, make(player, recipe, count, fast));
  },
});
type Stack = { lid: Long; itemId: number; count: number };
type OtherBag = readonly [all: (player: Player) => Stack[], tell: (player: Player) => void];
/** Spare cards and books lie in bags of their own. */
const OTHER_BAGS: readonly OtherBag[] = [
  [spare, tellSpare],
  [bookBag, tellBooks],
];
function takeApart(player: Player, bag: Bag, [all, tell]: OtherBag, itemId: number, lid: Long, count: number): void {
  const stacks = all(player);
  const at = stacks.findIndex((one) => one.lid.equals(lid) && one.itemId === itemId && one.count >= count);
  const stack = stacks[at] ?? player.refuse('物品数量不足');
  const harvest = harvestOf(player, itemId);
  if (!harvest.length) player.refuse('该物品不能分解');
  for (const [id, each] of harvest) bag.give(id, each * count);
  bag.tell();
  stack.count -= count;
  if (!stack.count) stacks.splice(at, 1);
  tell(player);
  player.send(Decompose, 217002, itemId);
}
export const decomposeAnswers = answers(Decompose, {
  takeApart(player, _way, _kind, itemId, lid, count) {
    needsOpenBag(player);
    if (count < 1) player.refuse('物品数量不足');
    const bag = new Bag(player);
    const other = OTHER_BAGS.find(([all]) => all(player).some((stack) => stack.lid.equals(lid)));
    if (other) {
      takeApart(player, bag, other, itemId, lid, count);
      return;
    }
    const one = bag.find(lid, count);
    const harvest = harvestOf(player, one.itemId);
    if (one.itemId !== itemId || !harvest.length || one.extraType?.length) return player.refuse('该物品不能分解');
    for (const [id, each] of harvest) bag.give(id, each * count);
    bag.remove(one, count);
    bag.tell();
    player.send(Decompose, 217002, itemId);
  },
});
