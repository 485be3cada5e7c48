// What pieces give while they are worn, besides their own attributes: many together, a special ring alone.
import { ItemCol } from '../../src/tables/items.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { fusedInto } from '../../src/utils/rules/improved.ts';
import { rowOf } from '../bag/Bag.ts';
import { wornBy } from '../bag/worn.ts';
import { sampleTables } from '../tables.ts';
import { bonuses, gifts } from './attributes.ts';
import { RING_GIFTS } from './rings.ts';
import { SUIT_GIFTS } from './wholeSuits.ts';

const { awakeSuit, cardEquip, equipsuit, longWenSuit, mohunSuit, shengxiaoSuit, shenqisuit, shishensuit } = sampleTables();
/** By tier: so many of their pieces, or better ones in their places. */
const COUNTED = [shengxiaoSuit, shenqisuit, shishensuit];
type Worn = ReturnType<typeof wornBy>;
const slotOf = (itemId: number) => rowOf(itemId)[ItemCol.slot] ?? 0;

gifts.push((player, body) => Object.keys(wornBy(player, body)).flatMap((slot) => RING_GIFTS[Number(slot)] ?? []));
const wears = (worn: Worn, slot: number, tier: number) => !!worn[slot] && (rowOf(worn[slot].itemId)[ItemCol.rank] ?? 0) >= tier;
const countOf = (worn: Worn, ids: string, tier: string) => splitNum(ids, '#').filter((id) => wears(worn, slotOf(id), Number(tier))).length;
const wholeSuits = (worn: Worn) =>
  COUNTED.flatMap(Object.entries).flatMap(([tier, suit]) => (countOf(worn, suit.equipid, tier) >= suit.param ? suit : []));

gifts.push((player, body) => wholeSuits(wornBy(player, body)).flatMap(({ buff = 0 }) => SUIT_GIFTS[buff] ?? []));
bonuses.push((player, body) => {
  const worn = wornBy(player, body);
  const pieces = Object.values(worn);
  const built = new Set(pieces.flatMap((piece) => [piece.itemId, fusedInto(piece).enchant]));
  const whole = (ids: string | undefined) => splitNum(ids, '#').every((id) => built.has(id));
  // Of the warriors' equipment the least piece counts.
  const ofWarriors = Object.values(cardEquip).flatMap((row) => row ?? []);
  const least = ofWarriors.findLast((row) => {
    const fitting = ofWarriors.filter(({ rank }) => rank >= row.rank).flatMap(({ subType }) => splitNum(subType, '#'));
    return fitting.filter((id) => built.has(id)).length >= splitNum(row.subType, '#').length;
  });
  return [
    ...wholeSuits(worn).map(({ attribute }) => attribute),
    ...Object.entries(longWenSuit).flatMap(([tier, steps]) =>
      (steps ?? []).map(({ equipid, param, attribute }) => (countOf(worn, equipid, tier) >= param ? attribute : undefined)),
    ),
    ...Object.values(awakeSuit).map((suit) =>
      suit && splitNum(suit.group, '#').filter((slot) => wears(worn, slot, 0)).length >= suit.count ? suit.attribute : undefined,
    ),
    ...[equipsuit, mohunSuit].flatMap(Object.values).map((suit) => (whole(suit?.equipid) ? suit?.attribute : undefined)),
    least?.attribute,
  ];
});
