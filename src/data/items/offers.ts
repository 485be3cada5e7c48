// Newly got things that the player may want at once: a better piece to wear, an item to use.
import { cm, gd } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol, ItemKind, type ItemRow } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIData } from '../../ui/UIData.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { PARTNER } from '../../utils/rules/better.ts';
import { needsOf } from '../../utils/rules/needs.ts';
import type { ItemRecord } from './records.ts';

/** A level range "lowest#highest" or nothing decides alone for items of this use type. */
const BY_LEVEL = 10;

/** Why a piece is offered, and to whom: it gains something at once, or once the gains of the worn one are handed on (`heir`). */
type WearOffer = { gain: number; uid: Long; heir: boolean };
function wearOffer(row: ItemRow, record: ItemRecord): WearOffer | undefined {
  const slot = row[ItemCol.slot] ?? 0;
  const [atOnce] = CommonUtils.judge7(record);
  const [gain, uid] = CommonUtils.judge7(record, atOnce ? undefined : (role) => Logic.heirPowerFor(record, role));
  if (!gain || !uid || Logic.conditionShenEquip(slot)) return undefined;
  if (Logic.isShenBing(slot) && !CommonUtils.judge9(record)) return undefined;
  const role = !Logic.isShenBing(slot) && uid.equals(gd.hero.uid) ? 2 : 1;
  if (!Logic.sameCareerByHeroType(row[ItemCol.career], role) || !Logic.sameSexByHeroType(row[ItemCol.sex], role)) return undefined;
  return { gain, uid: byRole(role, gd.player, gd.hero).uid, heir: !atOnce };
}
/** Whether somebody would gain by it at once. */
export const isWanted = (record: ItemRecord): boolean => {
  const row = cm.item[record.itemId];
  return !!row && !!CommonUtils.judge7(record)[0] && !!wearOffer(row, record);
};
const offerToWear = (record: ItemRecord, { gain, uid, heir }: WearOffer) =>
  gd.bag.wearPrompts.add(record.lid, new UIData(record, gain, uid, heir));
/** Offers a new piece to whoever gains by it. */
export function checkEquipGet(row: ItemRow, record: ItemRecord, isNew: boolean): void {
  const offer = isNew && row[ItemCol.kind] === ItemKind.equipment ? wearOffer(row, record) : undefined;
  if (offer) offerToWear(record, offer);
}
/** Pieces of the bag that have waited for a level since the one before are offered, the best first. */
export function offerGrown(level: number, before: number): void {
  const due = gd.bag.equipList.flatMap((record) => {
    const row = cm.item[record.itemId];
    const needed = row ? needsOf(row, gd.player.xisuisubnum).level : 0;
    const offer = row && needed > before && needed <= level ? wearOffer(row, record) : undefined;
    return offer ? [{ record, offer }] : [];
  });
  for (const { record, offer } of due.sort((a, b) => b.offer.gain - a.offer.gain)) offerToWear(record, offer);
}
/** Of all that is offered to wear, the best for each place of each role. */
export function bestToWear(offered: readonly UIData[]): readonly UIData[] {
  const taken = new Map<string, number>();
  const strongest = [...offered].sort((a, b) => Logic.piecePower(b.data as ItemRecord) - Logic.piecePower(a.data as ItemRecord));
  return strongest.filter(({ data, args }) => {
    const slot = cm.item[(data as ItemRecord).itemId]?.[ItemCol.slot] ?? 0;
    const place = `${args[1]} ${slot}`;
    const before = taken.get(place) ?? 0;
    taken.set(place, before + 1);
    return before < (PARTNER[slot] ? 2 : 1);
  });
}

/** Offers a new item of the configured list for use. */
export function checkTip(row: ItemRow, record: ItemRecord, silent: boolean, count: number): void {
  if (silent || row[ItemCol.kind] !== ItemKind.item) return;
  if (!splitNum(cm.global[GlobalId.offeredItems]?.value, '#').includes(record.itemId)) return;
  const role = row[ItemCol.user] === 2 ? 2 : 1;
  const own = byRole(role, gd.player, gd.hero);
  if (own.level < (row[ItemCol.needLevel] ?? 0) || !Logic.sameCareerByHeroType(row[ItemCol.career], role)) return;
  const range = row[ItemCol.useParam]?.split(';')[0];
  const wanted = row[ItemCol.useType] === BY_LEVEL ? Logic.levelWithin(range) : Logic.itemConditon(row, role);
  if (!wanted) return;
  // Those that she hasn't answered for yet are still new.
  const before = gd.bag.usePrompts.find(record.lid)?.num(0) ?? 0;
  gd.bag.usePrompts.add(record.lid, new UIData(record, Math.min(record.count, before + count)));
}
