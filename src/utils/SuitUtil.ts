// Whether a worn piece, or a family of worn pieces, completes its set.
import { cm, gd } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { ItemCol } from '../tables/items.ts';
import { byRole } from './byRole.ts';
import { splitNum } from './packed.ts';
import { PARTNER } from './rules/better.ts';
import { isLianHun } from './rules/slots.ts';

const pairOf = (suit: number) => splitNum(cm.equipsuit[suit]?.equipid, '#');

/** Whether the piece worn in the slot is this instance and has its partner. */
function ifSuit(slot: number, lid: Long | undefined, hero: boolean): boolean {
  const { equipInfo } = hero ? gd.hero : gd.player;
  const worn = equipInfo[slot];
  if (!worn?.itemId || !lid || !worn.lid?.equals(lid)) return false;
  const [suit = 0] = splitNum(cm.item[worn.itemId]?.[ItemCol.useParam]?.split('&')[0], '#');
  const row = cm.equipsuit[suit];
  if (!row) return false;
  const at = pairOf(suit)[0] === worn.itemId ? 1 : 0;
  const accepted = [suit, ...splitNum(row.cover, '#')].map((one) => pairOf(one)[at]);
  const partner = cm.item[accepted[0] ?? 0]?.[ItemCol.slot];
  if (!partner) return false;
  // Rings and bracelets are worn on either hand.
  const places = [partner, PARTNER[partner] ?? 0].filter((place) => place && place !== slot);
  return places.some((place) => accepted.includes(equipInfo[place]?.itemId));
}

/** Whether the other piece of an ornament's set is worn as well. */
function ifPeishiSuit(slot: number, role: number): boolean {
  const { equipInfo } = byRole(role, gd.player, gd.hero);
  if (!equipInfo[slot]?.itemId) return false;
  const set = Object.values(cm.zzsqSuit).find((row) => splitNum(row?.subType, '#').includes(slot));
  const other = splitNum(set?.subType, '#').find((place) => place !== slot);
  return other !== undefined && !!equipInfo[other]?.itemId;
}
const wearsAll = (from: number, to: number): boolean => {
  for (let slot = from; slot <= to; slot++) if (!gd.player.equipInfo[slot]?.itemId) return false;
  return true;
};

export const SuitUtil = {
  ifSuit,
  ifPeishiSuit,
  /** These families are complete when every place is taken. */
  ifShenxiaoSuit: (): boolean => wearsAll(49, 54),
  ifLongWenSuit: (): boolean => wearsAll(301, 306),
  ifBaguaSuit: (): boolean => wearsAll(145, 152),
  ifLianhunSuit: (slot: number): boolean => isLianHun(slot) && wearsAll(11, 20),
  ifFuxiSuit: (): boolean => wearsAll(21, 24),
  ifZhuZaiSuit: (): boolean => wearsAll(25, 28),
};
