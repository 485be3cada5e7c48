// Whether a worn piece, or a family of worn pieces, completes its set.
import { cm, gd } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { ItemCol } from '../tables/items.ts';
import { splitNum } from './packed.ts';
import { PARTNER } from './rules/power.ts';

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

export const SuitUtil = {
  ifSuit,
  ifShenxiaoSuit: (): boolean => false,
  ifZhuZaiSuit: (): boolean => false,
  ifFuxiSuit: (): boolean => false,
  ifBaguaSuit: (): boolean => false,
  ifLianhunSuit: (_slot: number): boolean => false,
};
