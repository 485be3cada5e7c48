// Whether something can be compounded from what the player has.
import { cm, gd } from '../../globals.ts';
import { type CompoundRow, ItemCol, ItemKind, type ItemRow } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { byRole } from '../../utils/byRole.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Pair, pairs, splitNum } from '../../utils/packed.ts';
import { isFused } from '../../utils/rules/improved.ts';
import { canWear } from '../../utils/rules/judging.ts';
import type { EquipGridData } from './EquipGridData.ts';

/** Rows that only tell how the product is got. */
const PROMPT_ROW = 998;
const CLOTH = 0;

const kindOf = (id: number): number | undefined => cm.item[id]?.[ItemCol.kind];
const rankOf = (row: ItemRow | undefined): number => row?.[ItemCol.rank] ?? 0;
const slotOf = (id: number): number => cm.item[id]?.[ItemCol.slot] ?? 0;

/** How much cheaper, in ten-thousandths, which materials are while the role wears the discount piece. */
export function discountOf(role: number): { cut: number; materials: readonly number[] } {
  const [item, cut] = pairs(cm.global[GlobalId.composeDiscounts]?.value)[role === 1 ? 0 : 1] ?? [0, 0];
  const wears = item > 0 && byRole(role, gd.player, gd.hero).equipInfo[slotOf(item)]?.itemId === item;
  return wears ? { cut, materials: splitNum(cm.global[GlobalId.composeDiscountMaterials]?.value, '#') } : { cut: 0, materials: [] };
}
export function reduced([id, count]: Pair, role: number): number {
  const { cut, materials } = discountOf(role);
  return materials.includes(id) ? (count * (10000 - cut)) / 10000 : count;
}
function needsOfRecipe(recipe: CompoundRow): Pair[] {
  const needs = new Map<number, number>();
  for (const pair of pairs(recipe.itemid1)) needs.set(pair[0], (needs.get(pair[0]) ?? 0) + reduced(pair, recipe.hero));
  return [...needs];
}
const wornBy = (recipe: CompoundRow) => byRole(recipe.hero, gd.player, gd.hero).equipInfo;

/** The worn piece, when the recipe may use it: the product can take its place at once, and whatever the forge gave it goes along. */
function wornMaterial(recipe: CompoundRow, id: number): EquipGridData | undefined {
  const product = cm.item[pairs(recipe.product)[0]?.[0] ?? 0];
  const worn = wornBy(recipe)[slotOf(id)];
  if (!recipe.type2 || kindOf(id) !== ItemKind.equipment || !worn?.lid || !product) return undefined;
  const fits = worn.itemId === id || worn.itemId === cm.item[id]?.[ItemCol.twin];
  const free = !isFused(worn) && !gd.insure.isInsureEquip(worn.lid);
  return fits && free && product[ItemCol.slot] === slotOf(id) && canWear(product, recipe.hero) ? worn : undefined;
}
const inBag = (id: number): number => gd.bag.getCount(id, { merge: true, plain: true });
/** How many of a material the recipe's role could use up. */
export const available = (recipe: CompoundRow, id: number): number => inBag(id) + (wornMaterial(recipe, id) ? 1 : 0);
/** The worn piece that the recipe needs, because the bag has one too few. */
export const wornNeeded = (recipe: CompoundRow): EquipGridData | undefined =>
  pairs(recipe.itemid1)
    .map(([id, need]) => (inBag(id) === need - 1 ? wornMaterial(recipe, id) : undefined))
    .find((worn) => worn);

/** Batches that raise a level by one each end at the next hundred. */
const TO_THE_HUNDRED = 7;
const MOST_AT_ONCE = 999;
/** How often a recipe can be made at once, from the bag alone. */
export function compoundMost(recipe: CompoundRow): number {
  const times = pairs(recipe.itemid1).map(([id, need]) => Math.floor(inBag(id) / need));
  const { level } = byRole(recipe.hero, gd.player, gd.hero);
  return Math.min(recipe.type === TO_THE_HUNDRED ? 100 - (level % 100) : MOST_AT_ONCE, ...times);
}

/** A fashion that both roles own and that has expired for both comes back in another way. */
function isExpired(product: number): boolean {
  const title = cm.title[splitNum(cm.item[product]?.[ItemCol.useParam], '#')[0] ?? 0];
  const owned = [gd.fame.titleDic, gd.fame.heroTitleDic].map((titles) => titles[title?.id ?? 0]);
  const now = DateUtil.serverNow() / 1000;
  return title?.type === CLOTH && owned.every((one) => one && one.timeout > 0 && one.timeout < now);
}

export function checkCompoundInGroup(recipe: CompoundRow): boolean {
  if (recipe.prompt && recipe.type === PROMPT_ROW) return false;
  const [product = 0] = splitNum(recipe.product, '#');
  const worn = wornBy(recipe)[slotOf(product)]?.config;
  if (!recipe.tab && kindOf(product) === ItemKind.equipment && worn && rankOf(worn) >= rankOf(cm.item[product])) return false;
  if (recipe.name === '时装合成' && isExpired(product)) return false;
  if (!Logic.checkCondition(recipe.condition) || !Logic.checkCondition(recipe.condition2)) return false;
  return needsOfRecipe(recipe).every(([id, count]) => available(recipe, id) >= count);
}
/** Whether some recipe of the groups can be made now. */
export const checkCompound = (groups: Record<string, readonly CompoundRow[]>): boolean =>
  Object.values(groups).some((recipes) => recipes.some((recipe) => Logic.checkCondition(recipe.condition) && checkCompoundInGroup(recipe)));
