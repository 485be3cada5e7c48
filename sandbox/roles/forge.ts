// How far a role and its hero have come in the forge, and what that adds to them.
import { ItemCol, Slot } from '../../src/tables/items.ts';
import { multiplied, type Pair, packPairs } from '../../src/utils/packed.ts';
import { forgedAttributes } from '../../src/utils/rules/improved.ts';
import { type Item, rowOf } from '../bag/Bag.ts';
import { type Body, wornBy } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { fireGift } from '../tables/fire.ts';
import { MAIN, SPECIAL } from '../tables/gains.ts';
import { sampleTables } from '../tables.ts';
import { bonuses, gifts } from './attributes.ts';
import { gift } from './gifts.ts';
import { sights } from './seen.ts';
import { WAKES } from './wakes.ts';

const tables = sampleTables();
const { refines, refineSuit, zhuhun, shenZhu } = tables;

/** By slot. */
type Levels = Record<number, number>;
export type Line = 'tempered' | 'awake' | 'cast';
const FAR = 80;
/** What a level of casting adds to the attributes of the piece itself. */
const CAST = 0.005;
export const TEMPERED = [...MAIN, ...SPECIAL];
export const forgeOf = part('forge', ({ role }): Record<Body, Record<Line, Levels>> => {
  const far = role.level >= FAR;
  const tempered = Object.fromEntries(TEMPERED.map((slot) => [slot, slot > 10 ? 3 : 4 + (slot % 5)]));
  return {
    1: far ? { tempered, awake: { 1: 4, 4: 2, 5: 3 }, cast: { 1: 3, 5: 1, 8: 3 } } : { tempered: {}, awake: {}, cast: {} },
    2: { tempered: {}, awake: {}, cast: {} },
  };
});

const rolled = ({ jiPinBean }: Item): string =>
  packPairs(
    (jiPinBean?.attributeType ?? []).map((id, i): Pair => [id, jiPinBean?.attributeValue?.[i] ?? 0]),
    '|',
  );
const ofPiece = (piece: Item): (string | undefined)[] => [
  ...forgedAttributes(tables, rowOf(piece.itemId)[ItemCol.slot] ?? 0, piece),
  rolled(piece),
];
bonuses.push((player, body) => {
  const { tempered, awake, cast } = forgeOf(player)[body];
  const worn = wornBy(player, body);
  const suits = Object.values(refineSuit).filter((suit) => TEMPERED.every((slot) => (tempered[slot] ?? 0) >= (suit?.level ?? 0)));
  const ofWorn = (levels: Levels, table: typeof zhuhun | typeof shenZhu) =>
    Object.entries(levels).map(([slot, level]) => (worn[Number(slot)] ? table[slot]?.[level]?.attribute : undefined));
  return [
    ...Object.values(worn).flatMap(ofPiece),
    ...Object.entries(tempered).map(([slot, level]) => refines[slot]?.[level]?.attribute),
    suits.at(-1)?.attribute,
    ...ofWorn(awake, zhuhun),
    ...ofWorn(cast, shenZhu),
    ...Object.entries(cast).map(([slot, level]) => {
      const piece = worn[Number(slot)];
      return piece && multiplied(rowOf(piece.itemId)[ItemCol.attributes], level * CAST);
    }),
  ];
});
gifts.push((player, body) => {
  const { awake } = forgeOf(player)[body];
  const worn = wornBy(player, body);
  return WAKES.flatMap(({ slot, gives }) => (worn[slot] && awake[slot] ? gives(awake[slot]) : []));
});
/** Each skill that casting has woken in a worn piece: one per cent. */
gifts.push((player, body) => {
  const worn = wornBy(player, body);
  const woken = Object.entries(forgeOf(player)[body].cast).flatMap(([slot, level]) =>
    worn[Number(slot)]
      ? Object.values(shenZhu[slot] ?? {}).filter((row) => row?.skillCondition && Number(row.skillCondition) <= level)
      : [],
  );
  return gift.deals(woken.length);
});

/** The special fire. */
gifts.push((player, body) => {
  const fire = wornBy(player, body)[Slot.fire];
  return fire && fireGift(rowOf(fire.itemId)[ItemCol.rank] ?? 0);
});

export const beans = (levels: Levels) => Object.entries(levels).map(([type, level]) => ({ type: Number(type), level }));
export const temperedOf = (player: Player, body: Body) =>
  TEMPERED.map((equipSlot) => ({ equipSlot, refileLevel: forgeOf(player)[body].tempered[equipSlot] ?? 0 }));
sights.push((player, body) => {
  const { awake, cast } = forgeOf(player)[body];
  return { refineList: temperedOf(player, body), castSoulEquipList: beans(awake), godCastList: beans(cast) };
});
