// Whether an item may be offered for quick use.
import { Extra, extraOf } from '../../data/items/records.ts';
import { cm, gd } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { constants } from '../../shell/constants.ts';
import { ItemCol, type ItemRow } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { splitNum } from '../packed.ts';
import { checkCostItems } from './conditions.ts';
import { itemConditon } from './roles.ts';

/** Items that can be used once a day of the server. */
const ONCE_A_DAY = [1072, 1181];
const FIRST_DAY_PACK = 20445513;
const NEVER_OFFERED = 20445514;

/** "lowest#highest", or nothing to ask. */
export const levelWithin = (range: string | undefined): boolean => {
  const [least = 0, most = Number.POSITIVE_INFINITY] = splitNum(range, '#');
  return gd.player.level >= least && gd.player.level <= most;
};

/** How far an item is that must fill up before it can be used: with beasts that are killed for it, or with what fights teach. */
export function fillingOf(lid: string): { current: number; target: number }[] {
  const { goals = [], extraExp } = gd.bag.bagDic[lid] ?? {};
  const { current, target } = gd.bag.itemPro[lid] ?? extraExp ?? {};
  return [
    ...goals.flatMap((goal) => goal ?? []),
    ...(current && target ? [{ current: current.toNumber(), target: target.toNumber() }] : []),
  ];
}
const isFull = (lid: string): boolean => fillingOf(lid).every(({ current, target }) => current >= target);

/** By use type; a type that is not here can be used whenever the player meets its needs. */
const READY: Record<number, (row: ItemRow, lid: string) => boolean> = {
  10: (row) => levelWithin(row[ItemCol.useParam]),
  232: (row) => levelWithin(row[ItemCol.useParam]?.split(';')[0]),
  112: () => gd.fame.checkTitleCaoAngle(1) || gd.fame.checkSelectAnger(2),
  64: (row) => gd.bag.checkSkillBookCanUse(row[ItemCol.id], userOf(row)),
  216: (row) => gd.bag.checkSkillBookCanUse(row[ItemCol.id], userOf(row)),
  210: (_row, lid) => isFull(lid),
  229: (row, lid) => {
    const cost = cm.yuanshi[row[ItemCol.id]]?.[gd.bag.bagDic[lid]?.stoneLevel ?? 0]?.cost;
    return !!cost && checkCostItems(cost);
  },
  247: (_row, lid) => fillingOf(lid).length > 0 && isFull(lid),
};
const userOf = (row: ItemRow): number => (row[ItemCol.user] === 2 ? 2 : 1);

export function check_item_can_be_use(row: ItemRow | undefined, instance: Long): boolean {
  if (!row || !itemConditon(row, userOf(row))) return false;
  const id = row[ItemCol.id];
  const type = row[ItemCol.useType] ?? 0;
  const lid = instance.toString();
  if (!splitNum(cm.global[GlobalId.useTypes]?.value, '#').includes(type)) return false;
  if (gd.bag.itemSurplusNum[id] === 0 || Object.values(constants.yaobao).some((pack) => pack.includes(id))) return false;
  if (id === NEVER_OFFERED) return false;
  if (id === FIRST_DAY_PACK) return !gd.angler.onceRedDic[2];
  if (ONCE_A_DAY.includes(id)) {
    const { extraType, extraValue } = gd.bag.bagDic[lid] ?? {};
    return extraOf(extraType, extraValue, Extra.usedOnDay, -1) !== gd.serv.openDay;
  }
  return READY[type]?.(row, lid) ?? true;
}
