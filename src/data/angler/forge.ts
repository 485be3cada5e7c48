// Dots of worn pieces and slots that the forge can improve now, the player's and the hero's.
import { cm, gd } from '../../globals.ts';
import { ItemCol, STAR_ARM } from '../../tables/items.ts';
import type { Table } from '../../tables/tables.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { ForgeData } from '../ForgeData.ts';
import type { EquipGridData } from '../items/EquipGridData.ts';
import type { Rule } from './Rule.ts';

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
const MAIN = range(1, 10);
const SPECIAL = range(401, 406);

type Owner = Pick<typeof gd.player, 'equipInfo'>;
const wears = ({ equipInfo }: Owner, ready: (piece: EquipGridData) => boolean): boolean =>
  Object.values(equipInfo).some((piece) => piece.itemId && ready(piece));

const starReady = (piece: EquipGridData) => gd.forge.isStarAble(piece) && gd.player.checkArmQstarUp(piece);
export const checkForgeReinForceAngler: Rule = {
  keeps: ['forgeReinForce', 'forgeReinForceHero'],
  gate: [UIType.forge, ForgeData.TYPE_qh_zhen],
  find: () => ({ forgeReinForce: Number(wears(gd.player, starReady)), forgeReinForceHero: Number(wears(gd.hero, starReady)) }),
};

/** The next refining level of a piece can be paid. */
export function refineReady({ itemId, jingLianLevel = 0 }: Partial<EquipGridData>): boolean {
  const next = cm.jinglian[cm.item[itemId ?? 0]?.[ItemCol.slot] ?? 0]?.[jingLianLevel + 1];
  return !!next && Logic.checkCostItems(next.cost);
}
export const checkForgeRefineAngler: Rule = {
  keeps: ['forgeRefine', 'forgeRefineHero'],
  gate: [UIType.forge, ForgeData.TYPE_jl],
  find: () => ({ forgeRefine: Number(wears(gd.player, refineReady)), forgeRefineHero: Number(wears(gd.hero, refineReady)) }),
};

const tempers = (role: number) => Number([...range(0, 9), ...SPECIAL].some((place) => gd.forge.checkRefineHint(place, role)));
export const checkCuillian: Rule = {
  keeps: ['equip_cl', 'Heroequip_cl'],
  find: () => ({ equip_cl: tempers(1), Heroequip_cl: tempers(2) }),
};

/** Never washed, and the first time can be paid. */
export function washReady({ itemId, jiPinBean }: Partial<EquipGridData>): boolean {
  const row = cm.xilian[itemId ?? 0];
  return !!row && !jiPinBean?.attributeType.length && Logic.checkCostItems(row.purifyCost);
}
const washes = ({ equipInfo }: Owner) => MAIN.some((slot) => washReady(equipInfo[slot] ?? {}));
export const checkForgeXiLian: Rule = {
  keeps: ['forgeXiLianHint', 'forgeXiLianHintHero'],
  gate: [UIType.forge, ForgeData.TYPE_XL],
  onlyChanges: true,
  find: () => ({ forgeXiLianHint: washes(gd.player), forgeXiLianHintHero: washes(gd.hero) }),
};

/** Slots for which the bag holds a star arm that can be paid. */
export function starArmSlots(): Set<number | undefined> {
  const arms = gd.bag.equipList.map(({ itemId }) => cm.item[itemId]).filter((row) => row?.[ItemCol.subKind] === STAR_ARM);
  const ready = arms.filter((row) => {
    const star = gd.forge.getStarConfBySpec(row?.[ItemCol.id]);
    return star && Logic.checkCostItems(star.cost);
  });
  return new Set(ready.map((row) => row?.[ItemCol.slot]));
}
export const checkStarArmBuild: Rule = {
  keeps: ['starArmBuild', 'herostarArmBuild', 'bagstarArmBuild'],
  gate: [UIType.casting, 1],
  onlyChanges: true,
  find() {
    const slots = starArmSlots();
    const takes = (piece: { itemId?: number } | undefined) =>
      gd.forge.isStarBuildBase(piece) && slots.has(cm.item[piece?.itemId ?? 0]?.[ItemCol.slot]);
    const wearsBase = ({ equipInfo }: Owner) => slots.size > 0 && [...MAIN, ...range(408, 413)].some((slot) => takes(equipInfo[slot]));
    const starArmBuild = wearsBase(gd.player);
    return {
      starArmBuild,
      herostarArmBuild: wearsBase(gd.hero),
      bagstarArmBuild: !starArmBuild && slots.size > 0 && gd.bag.equipList.some(takes),
    };
  },
};

const some = (table: Table<unknown>, ready: (type: number) => boolean) => Object.keys(table).some((type) => ready(Number(type)));
export const checkZhuHunHint: Rule = {
  keeps: ['zhuHunHint', 'herozhuhunHint'],
  find: () => ({
    zhuHunHint: some(cm.zhuhun, (type) => gd.forge.checkZhuHunUp(type, 1)),
    herozhuhunHint: some(cm.zhuhun, (type) => gd.forge.checkZhuHunUp(type, 2)),
  }),
};
export const checkShenZhuHint: Rule = {
  keeps: ['shenZhuHint', 'heroshenzhuHint'],
  find: () => ({
    shenZhuHint: some(cm.shenZhu, (type) => gd.forge.checkShenZhuUp(type, 1)),
    heroshenzhuHint: some(cm.shenZhu, (type) => gd.forge.checkShenZhuUp(type, 2)),
  }),
};
