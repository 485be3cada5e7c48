// Making things by recipe, and taking them apart.
import { assign } from '../../src/engine/assign.ts';
import type { Long } from '../../src/net/Long.ts';
import { Compound } from '../../src/net/modules/compound.ts';
import { Decompose } from '../../src/net/modules/decompose.ts';
import { type CompoundRow, ItemCol, ItemKind, Slot } from '../../src/tables/items.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { type Pair, pairs, splitNum } from '../../src/utils/packed.ts';
import { builtAs, handedOn, holdersOf, isFused, withoutExtra } from '../../src/utils/rules/improved.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { needsOpenBag } from '../bag/lock.ts';
import { harvestOf } from '../bag/picking.ts';
import { type Body, tellSlot, whyNotWorn, wornBy } from '../bag/worn.ts';
import { answers } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bookBag } from '../roles/books.ts';
import { demand } from '../roles/conditions.ts';
import { isInsured } from '../roles/insured.ts';
import { sampleTables } from '../tables.ts';
import { spare, tellSpare } from './warriors.ts';
import { tellBooks } from './warSkills.ts';

const tables = sampleTables();
const { compound, global } = tables;
/** From this group on things are forged, for the price that their recipe names. */
const FORGED = 1000;
const recipes = new Map(
  Object.entries(compound).flatMap(([group, parts]) =>
    Object.values(parts ?? {})
      .flatMap((rows) => rows ?? [])
      .map((recipe) => [recipe.id, { ...recipe, isForged: Number(group) >= FORGED }] as const),
  ),
);
type Recipe = CompoundRow & { isForged: boolean };
const MOST = 999;
/** What a piece tells of itself: somebody has made it. */
const MADE = 2;

/** What the piece that makes recipes cheaper leaves of a need. */
function reduced(worn: Record<number, Item>, body: Body, [itemId, need]: Pair): Pair {
  const [piece, cut] = pairs(global[GlobalId.composeDiscounts]?.value)[body - 1] ?? [0, 0];
  const holds = worn[rowOf(piece)[ItemCol.slot] ?? 0]?.itemId === piece;
  const materials = splitNum(global[GlobalId.composeDiscountMaterials]?.value, '#');
  return [itemId, holds && materials.includes(itemId) ? (need * (10_000 - cut)) / 10_000 : need];
}
/** The worn piece that the recipe may use up: the product takes its place, and whatever the forge gave it goes along. */
function wornMaterial(player: Player, body: Body, { type2, type3, product }: CompoundRow): Item | undefined {
  const [[made] = [0]] = pairs(product);
  const slot = rowOf(made)[ItemCol.slot] ?? 0;
  const piece = wornBy(player, body)[slot];
  const free = (type2 || type3) && piece && !isFused(piece) && !isInsured(player, piece.lid);
  return free && (slot === Slot.fire || !whyNotWorn(player, body, made, slot)) ? piece : undefined;
}
function make(player: Player, recipe: Recipe, count: number, fast: boolean): number {
  const bag = new Bag(player);
  const body: Body = recipe.hero === 2 ? 2 : 1;
  const worn = wornBy(player, body);
  const [[product, each] = [0, 0]] = pairs(recipe.product);
  const slot = rowOf(product)[ItemCol.slot] ?? 0;
  const old = fast ? undefined : wornMaterial(player, body, recipe);
  // The special fire grows where it is worn.
  let isWorn = slot === Slot.fire;
  const holders: [piece: Item, itemId: number][] = [];
  for (const need of pairs(fast ? recipe.quickCost : recipe.itemid1)) {
    const [itemId, cost] = recipe.isForged ? need : reduced(worn, body, need);
    const total = cost * count;
    if (rowOf(itemId)[ItemCol.kind] === ItemKind.currency) {
      bag.pay(itemId, total);
      continue;
    }
    // What the bag lacks may be worn, or have become part of another piece, which stays.
    let lacks = Math.max(0, total - bag.count(itemId));
    if (lacks && old?.itemId === itemId) {
      isWorn = true;
      lacks--;
    }
    const held = fast ? [] : holdersOf(tables, itemId, bag.items, [worn]).slice(0, lacks);
    holders.push(...held.map((piece): [Item, number] => [piece, itemId]));
    const fromBag = Math.min(total, bag.count(itemId)) + lacks - held.length;
    if (fromBag) bag.take(itemId, fromBag);
  }
  const stored = (times: number) => each * times - (isWorn ? 1 : 0);
  if (stored(count)) bag.needRoom([[product, stored(count)]]);
  const chance = fast ? 1 : (recipe.probability ?? 10000) / 10000;
  const made = Array.from({ length: count }).filter(() => Math.random() < chance).length;
  const fromBean = { type: MADE, params: ['合成', player.role.name, String(Math.floor(player.game.now / 1000))] };
  if (made && stored(made)) bag.give(product, stored(made), fromBean);
  for (const [piece, itemId] of holders) assign(piece, withoutExtra(piece, builtAs(tables, piece, itemId)));
  bag.tell();
  // What failed leaves the worn piece as it was.
  if (made && isWorn)
    worn[slot] = { lid: player.game.nextId(), itemId: product, count: 1, gridIndex: -1, fromBean, ...(old && handedOn(old)) };
  const changed = Object.keys(worn)
    .map(Number)
    .filter((at) => holders.some(([piece]) => piece === worn[at]));
  for (const at of new Set([...changed, ...(made && isWorn ? [slot] : [])])) tellSlot(player, body, at);
  return each * made;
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
    if (isInsured(player, lid)) player.refuse('保险状态的装备无法分解');
    if (one.itemId !== itemId || !harvest.length || one.extraType?.length) return player.refuse('该物品不能分解');
    // Its own cell may be the last one.
    bag.remove(one, count);
    for (const [id, each] of harvest) bag.give(id, each * count);
    bag.tell();
    player.send(Decompose, 217002, itemId);
  },
});
