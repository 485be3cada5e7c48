// Making things by recipe, and taking them apart.
import { Compound } from '../../src/net/modules/compound.ts';
import { Decompose } from '../../src/net/modules/decompose.ts';
import { type CompoundRow, ItemCol, ItemKind } from '../../src/tables/items.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { harvestOf } from '../bag/picking.ts';
import { answers } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';

const recipes = new Map(
  Object.values(sampleTables().compound)
    .flatMap((parts) => Object.values(parts ?? {}).flatMap((rows) => rows ?? []))
    .map((recipe) => [recipe.id, recipe] as const),
);
const MOST = 999;

/** Only pieces into which nothing was built are used up. */
function use(player: Player, bag: Bag, itemId: number, count: number): void {
  const row = rowOf(itemId);
  if (row[ItemCol.kind] === ItemKind.currency) {
    bag.pay(itemId, count);
    return;
  }
  if (row[ItemCol.kind] !== ItemKind.equipment) {
    bag.take(itemId, count);
    return;
  }
  const plain = bag.items.filter((one) => one.itemId === itemId && !one.extraType?.length).slice(0, count);
  if (plain.length < count) player.refuse(`${row[ItemCol.name]}不足`);
  for (const one of plain) bag.remove(one);
}
function make(player: Player, recipe: CompoundRow, count: number, fast: boolean): number {
  const bag = new Bag(player);
  const [[product, each] = [0, 0]] = pairs(recipe.product);
  for (const [itemId, need] of pairs(fast ? recipe.quickCost : recipe.itemid1)) use(player, bag, itemId, need * count);
  const chance = fast ? 1 : (recipe.probability ?? 10000) / 10000;
  const made = Array.from({ length: count }).filter(() => Math.random() < chance).length;
  if (made) bag.give(product, each * made);
  bag.tell();
  return made;
}

export const compoundAnswers = answers(Compound, {
  send3(player, id, count, fast) {
    const recipe = recipes.get(id);
    if (!recipe || count < 1 || count > MOST || (fast && !recipe.quickCost)) return player.refuse('无法合成');
    for (const condition of [recipe.condition, recipe.condition2]) if (!conditionHolds(player, condition)) player.refuse('未达到合成条件');
    player.send(Compound, 31004, make(player, recipe, count, fast));
  },
});
export const decomposeAnswers = answers(Decompose, {
  send1(player, _way, _kind, itemId, lid, count) {
    const bag = new Bag(player);
    const one = bag.find(lid, count);
    const harvest = harvestOf(one.itemId);
    if (one.itemId !== itemId || !harvest.length || one.extraType?.length) return player.refuse('该物品不能分解');
    for (const [id, each] of harvest) bag.give(id, each * count);
    bag.remove(one, count);
    bag.tell();
    player.send(Decompose, 217002, itemId);
  },
});
