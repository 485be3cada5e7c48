// Whether something can be compounded from what the player has.
import { alertDlgManager, cm, gd } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { type CompoundRow, ItemCol, ItemKind, type ItemRow } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { byRole } from '../../utils/byRole.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Pair, pairs, splitNum } from '../../utils/packed.ts';
import { holdersOf, isFused } from '../../utils/rules/improved.ts';
import { canWear } from '../../utils/rules/judging.ts';
import type { EquipGridData } from './EquipGridData.ts';
import { gainsOf } from './improved.ts';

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
  for (const pair of pairs(recipe.itemid1)) {
    const [id, count] = pair;
    needs.set(id, (needs.get(id) ?? 0) + (recipe.tab ? count : reduced(pair, recipe.hero)));
  }
  return [...needs];
}
const wornBy = (recipe: CompoundRow) => byRole(recipe.hero, gd.player, gd.hero).equipInfo;

/** The worn piece, when the recipe may use it: the product can take its place at once, and whatever the forge gave it goes along. */
function wornMaterial(recipe: CompoundRow, id: number): EquipGridData | undefined {
  const product = cm.item[pairs(recipe.product)[0]?.[0] ?? 0];
  const worn = wornBy(recipe)[slotOf(id)];
  if (kindOf(id) !== ItemKind.equipment || !worn?.lid || !product) return undefined;
  const fits = worn.itemId === id || worn.itemId === cm.item[id]?.[ItemCol.twin];
  const free = !isFused(worn) && !gd.insure.isInsureEquip(worn.lid);
  return fits && free && product[ItemCol.slot] === slotOf(id) && canWear(product, recipe.hero) ? worn : undefined;
}
const holders = (itemId: number, role: number) =>
  holdersOf(
    cm,
    itemId,
    gd.bag.equipList,
    [1, 2].filter((one) => !role || role === one).map((one) => byRole(one, gd.player, gd.hero).equipInfo),
  );
/** The pieces of which the item has become part, worn by the player (1), the hero (2) or both (0), and in the bag. */
export const getBeComsumedArr = (itemId: number, role = 0): Long[] => holders(itemId, role).flatMap(({ lid }) => lid ?? []);

const inBag = (id: number): number => gd.bag.getCount(id, { merge: true, plain: true });
/** How many of a material the recipe's role could use up. */
export const available = (recipe: CompoundRow, id: number): number =>
  inBag(id) + (recipe.type2 && wornMaterial(recipe, id) ? 1 : 0) + getBeComsumedArr(id, recipe.hero).length;

/** Batches that raise a level by one each end at the next hundred. */
const TO_THE_HUNDRED = 7;
const MOST_AT_ONCE = 999;
/** How often a recipe can be made at once, with what lies in the bag and maybe the worn piece. */
export function compoundMost(recipe: CompoundRow): number {
  const times = pairs(recipe.itemid1).map(([id, need]) => {
    const owned = inBag(id) + (recipe.type3 && wornMaterial(recipe, id) ? 1 : 0);
    return Math.floor(owned / need);
  });
  const { level } = byRole(recipe.hero, gd.player, gd.hero);
  return Math.min(recipe.type === TO_THE_HUNDRED ? 100 - (level % 100) : MOST_AT_ONCE, ...times);
}

/** What a recipe takes because the bag lacks it: the worn piece, and what has become part of others. */
function takenElsewhere(recipe: CompoundRow, count: number): string[] {
  const nameOf = (id = 0) => cm.item[id]?.[ItemCol.name];
  const product = nameOf(pairs(recipe.product)[0]?.[0]);
  const fails = (recipe.probability ?? 10_000) < 10_000;
  return needsOfRecipe(recipe).flatMap(([id, need]) => {
    let lacks = need * count - inBag(id);
    const worn = lacks > 0 && (recipe.type2 || recipe.type3) ? wornMaterial(recipe, id) : undefined;
    if (worn) lacks--;
    const gains = gainsOf(worn, 1).join('、');
    const held = holders(id, recipe.hero).slice(0, Math.max(0, lacks));
    return [
      ...(worn ? [`合成将用掉穿戴中的${nameOf(id)}，${product}会直接穿上${gains && `，并保留${gains}`}。`] : []),
      ...(worn && fails ? ['若合成失败，穿戴中的装备不会失去。'] : []),
      ...held.map((piece) => `合成将取出并用掉${nameOf(piece.itemId)}上的${nameOf(id)}，${nameOf(piece.itemId)}本身保留。`),
    ];
  });
}
/** What a question adds where a recipe can fail. */
export const riskOf = ({ probability = 10_000 }: CompoundRow): string =>
  probability < 10_000 ? `\n成功率${Math.floor(probability / 100)}%，若失败，背包里的材料和费用不退还。` : '';
/** Whoever gives more than what lies in the bag is asked, and no yes can silence it. */
export function askForMore(recipe: CompoundRow, count: number, make: () => void, otherwise = make): void {
  const lines = takenElsewhere(recipe, count);
  if (lines.length)
    alertDlgManager.showAlert(lines.join('\n') + riskOf(recipe), '提示', undefined, (answer) => answer === 'AGREE' && make());
  else otherwise();
}

/** A fashion that both roles own and that has expired for both comes back in another way. */
function isExpired(product: number): boolean {
  const title = cm.title[splitNum(cm.item[product]?.[ItemCol.useParam], '#')[0] ?? 0];
  const owned = [gd.fame.titleDic, gd.fame.heroTitleDic].map((titles) => titles[title?.id ?? 0]);
  const now = DateUtil.serverNow() / 1000;
  return title?.type === CLOTH && owned.every((one) => one && one.timeout > 0 && one.timeout < now);
}

/** Of a piece: its role wears nothing as good in that slot. */
export function isStepUp(recipe: CompoundRow): boolean {
  const [product = 0] = splitNum(recipe.product, '#');
  const worn = wornBy(recipe)[slotOf(product)]?.config;
  return kindOf(product) !== ItemKind.equipment || !worn || rankOf(worn) < rankOf(cm.item[product]);
}
export function checkCompoundInGroup(recipe: CompoundRow): boolean {
  if (recipe.prompt && recipe.type === PROMPT_ROW) return false;
  if (!recipe.tab && !isStepUp(recipe)) return false;
  const [product = 0] = splitNum(recipe.product, '#');
  if (recipe.name === '时装合成' && isExpired(product)) return false;
  if (!Logic.checkCondition(recipe.condition) || !Logic.checkCondition(recipe.condition2)) return false;
  return needsOfRecipe(recipe).every(([id, count]) => available(recipe, id) >= count);
}
/** Whether some recipe of the groups can be made now. */
export const checkCompound = (groups: Record<string, readonly CompoundRow[]>): boolean =>
  Object.values(groups).some((recipes) => recipes.some((recipe) => Logic.checkCondition(recipe.condition) && checkCompoundInGroup(recipe)));
