// Whether something can be compounded from what the player has, pieces with the material built into them included.
import { cm, gd } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { type CompoundRow, ItemCol, ItemKind, type ItemRow } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { byRole } from '../../utils/byRole.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Pair, pairs, splitNum } from '../../utils/packed.ts';
import { PARTNER } from '../../utils/rules/better.ts';
import type { GridData } from './GridData.ts';
import { isImproved } from './recycle.ts';

/** Rows that only tell how the product is got. */
const PROMPT_ROW = 998;
const CLOTH = 0;

type Piece = Pick<GridData, 'itemId' | 'lid' | 'extraType' | 'extraValue'>;
const kindOf = (id: number): number | undefined => cm.item[id]?.[ItemCol.kind];
const rankOf = (row: ItemRow | undefined): number => row?.[ItemCol.rank] ?? 0;
const slotOf = (id: number): number => cm.item[id]?.[ItemCol.slot] ?? 0;

/** The piece, when the item was built into it as its enchant or star arm. */
export function checkBeComsumed(piece: Piece | undefined, itemId: number): Long | undefined {
  if (!piece || piece.itemId === itemId) return undefined;
  const { extraType, extraValue } = piece;
  const star = cm.star[gd.bag.getStarArmId(extraType, extraValue)];
  return star?.itemid === itemId || gd.bag.getMohunId(extraType, extraValue) === itemId ? piece.lid : undefined;
}
/** All pieces that hold the item: worn ones of the player (1), the hero (2) or both (0), and those of the bag. */
export function getBeComsumedArr(itemId: number, role = 0): Long[] {
  const slot = slotOf(itemId);
  const slots = [slot, PARTNER[slot] ?? 0];
  const worn = [1, 2]
    .filter((one) => !role || role === one)
    .flatMap((one) => slots.map((at) => byRole(one, gd.player, gd.hero).equipInfo[at]));
  return [...worn, ...gd.bag.equipList].flatMap((piece) => checkBeComsumed(piece, itemId) ?? []);
}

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

/** How many of a material the recipe's role could use up. */
export function available(recipe: CompoundRow, id: number): number {
  const plain = gd.bag.getCount(id, { merge: true, withStarArm: false, withInscribed: false, withEnchanted: false });
  const worn = wornBy(recipe)[slotOf(id)];
  const fits = worn?.itemId === id || (!!worn && worn.itemId === cm.item[id]?.[ItemCol.twin]);
  const usable = recipe.type2 && kindOf(id) === ItemKind.equipment && worn && fits && !isImproved(worn);
  return plain + (usable ? 1 : 0) + getBeComsumedArr(id, recipe.hero).length;
}

/** Batches that raise a level by one each end at the next hundred. */
const TO_THE_HUNDRED = 7;
const MOST_AT_ONCE = 999;
/** How often a recipe can be made at once. */
export function compoundMost(recipe: CompoundRow): number {
  const worn = wornBy(recipe);
  const times = pairs(recipe.itemid1).map(([id, need]) => {
    const piece = recipe.type3 ? worn[slotOf(id)] : undefined;
    const fits = !!piece && (piece.itemId === id || piece.itemId === cm.item[id]?.[ItemCol.twin]);
    const usable = fits && !gd.mingwen.checkHaveMingWen(piece) ? 1 : 0;
    return Math.floor((gd.bag.getCount(id, { merge: true, withStarArm: false }) + usable) / need);
  });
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
