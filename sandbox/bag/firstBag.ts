// What lies in a bag and is worn at the beginning: little for a new role, something of everything for one that has come far.
import { Long } from '../../src/net/Long.ts';
import type { Player } from '../game/Player.ts';
import { beastPieceId } from '../roles/beasts.ts';
import { EYE_SLOTS, eyeId } from '../tables/arrayEyes.ts';
import { DEW_BOX } from '../tables/item/boxes.ts';
import { familyPieceId, playersOwn, trigramId } from '../tables/item/families.ts';
import { equipmentId } from '../tables/tiers.ts';
import { cardPiece } from '../tables/warriors.ts';
import type { BagState, Item } from './Bag.ts';
import { marksOf } from './marks.ts';

const FAR = 80;
/** What features add to the bag of one that has come far: `export const brings: Piece[]` in first/<feature>.ts. */
const more = Object.values(import.meta.glob<{ brings: readonly Piece[] }>('./first/*.ts', { eager: true })).flatMap((file) => file.brings);
export type Piece = readonly [itemId: number, count?: number, more?: Partial<Item>];

/** `tier` counts from 0. */
const own = (career: number) => (tier: number, slot: number) => equipmentId(career, tier, slot);
const shared = (tier: number, slot: number) => equipmentId(0, tier, slot);

const PURSE = {
  48: 26_000,
  ...{ 1: 1_280_000, 2: 8_888, 6: 3_000, 7: 1_200, 11: 25_000, 13: 3_600 },
  ...{ 19: 2_600, 20: 1_500, 39: 900, 41: 600, 3022812: 260, 3024353: 150 },
};
const newcomer = (): Piece[] => [[3033], [3001, 20], [3002, 20], [3022, 3], [407, 5], [92001, 10], [404, 3]];
function veteran(career: number): Piece[] {
  const piece = own(career);
  return [
    [piece(3, 1)],
    [shared(3, 3), 1, { jiPinBean: { attributeType: [5], attributeValue: [18] } }],
    [shared(2, 3)],
    [piece(2, 1), 1, { extraType: [1], extraValue: [1] }],
    [piece(2, 5), 1, { extraType: [5], extraValue: [2900201] }],
    [piece(3, 4), 1, { bind: 1, business: 0 }],
    [2900101],
    [2900201],
    ...[3001, 3002, 3003, 3005, 3006].map((id): Piece => [id, 99]),
    [3015, 30, { bind: 1, business: 0 }],
    [3007, 20],
    [3008, 10],
    [3011, 15],
    [3021, 30],
    [3022, 12],
    ...[8277, 404, 405, 8276, 407].map((id): Piece => [id, 20]),
    [3031, 5],
    [3032, 3],
    [403, 10],
    [3061, 3],
    [3062, 5],
    ...[4611, 4732].map((id): Piece => [id, 2]),
    ...[3051, 3052, 3053].map((id): Piece => [id, 15]),
    [410, 2],
    [3041, 260],
    [3042, 80],
    [3043, 45],
    [3044, 12],
    [3045, 60],
    ...[92001, 92002, 92003, 92005].map((id): Piece => [id, 150]),
    ...[92004, 92006, 92007, 92008, 92011, 92012, 92013].map((id): Piece => [id, 30]),
    [2900102],
    [2900103],
    [91601, 180],
    [91602, 90],
    [91603, 12],
    ...[91604, 91605, 91606, 91607, 91608].map((id): Piece => [id, 120]),
    ...[30003, 2016, 2017, 2018].map((id): Piece => [id, 6]),
    ...[1, 4, 5].flatMap((slot): Piece[] => [[piece(0, slot)], [piece(1, slot)]]),
    [shared(1, 2)],
    ...[20, 24, 28, 40, 43, 54, 109, 170, 306, 407, 413, 448].map((slot): Piece => [familyPieceId(slot)]),
    ...[0, 1, 2].map((trigram): Piece => [trigramId(1, trigram)]),
    [trigramId(1, 7)],
    [trigramId(2, 4)],
    ...more,
    [39051, 3],
    [39052],
    [DEW_BOX],
    [39053, 12],
    [39054, 5],
    [39055],
    [39056],
  ];
}

export function firstBag({ role, game }: Player): BagState {
  const far = role.level >= FAR;
  const pieces = far ? veteran(role.career) : newcomer();
  return {
    cells: far ? 184 : 100,
    added: 0,
    coins: far ? { ...PURSE } : { 1: 1_000, 2: 0, 6: 0, 11: 0, 20: 0, 41: 0 },
    items: pieces.map(([itemId, count = 1, more], gridIndex) => ({
      lid: game.nextId(),
      itemId,
      count,
      gridIndex,
      ...marksOf(itemId, game.now),
      ...more,
    })),
    // The cloud trader is already told to buy old gear and game.
    groups: far ? [21, 22, 23] : [],
  };
}

/** Of the families nearly all, so that there is something left to put on. */
const SPECIAL = [
  ...[11, 12, 13, 14, 15, 16, 17, 18, 19, 21, 22, 23, 25, 26, 27],
  ...[31, 32, 33, 34, 35, 36, 37, 38, 39],
  ...[41, 42, 61, 62, 49, 50, 51, 52, 53, 101, 102, 103, 104, 105, 106, 107],
  ...[159, 160, 161, 162, 163, 164, 165, 166, 167, 168, 169, 301, 302, 303, 304, 305],
  ...[401, 402, 403, 404, 405, 406, 408, 409, 410, 411, 412, 421, 430, 441, 442, 443, 444, 445, 446, 447, 511],
];
const BEAST_SLOTS = [141, 171, 172, 173, 174, 175, 177, 178, 181, 184, 185];
/** One inscription set, one hole free, one locked. */
const engraved = () => ({ mingwen1: { mingWenId: 3201, setTime: Long.from(1) }, mingwen2: {} });
type WornPiece = [slot: number, itemId: number, more?: Partial<Item>];
/** Of spirit treasures and eyes the hero has two. */
export const firstOfHero = (career: number, level: number): WornPiece[] =>
  firstWorn(career, level).filter(([slot]) => !playersOwn(slot) && !(slot > 32 && slot < 41) && slot !== 47 && slot !== 48);
export function firstWorn(career: number, level: number): WornPiece[] {
  const piece = own(career);
  if (!career) return [];
  if (level < FAR) return [1, 5].map((slot) => [slot, piece(0, slot)]);
  return [
    ...[1, 4, 5].map(
      (slot): WornPiece => [
        slot,
        piece(2, slot),
        { itemStarBean: { level: slot === 5 ? 9 : 4 }, ...(slot === 4 && { mingWenListBean: engraved() }) },
      ],
    ),
    ...[2, 6, 7, 8, 9].map((slot): WornPiece => [slot, shared(2, slot === 9 ? 2 : slot)]),
    [3, shared(2, 3)],
    [10, shared(1, 3)],
    ...SPECIAL.map((slot): WornPiece => [slot, familyPieceId(slot)]),
    ...[0, 1, 2, 3, 4, 5, 6].map((trigram): WornPiece => [145 + trigram, trigramId(1, trigram)]),
    ...EYE_SLOTS.slice(0, 4).map((slot): WornPiece => [slot, eyeId(1, slot)]),
    ...BEAST_SLOTS.map((slot): WornPiece => [slot, beastPieceId(slot)]),
    ...[0, 1, 2, 3, 4, 5, 6].map((part): WornPiece => [501 + part, cardPiece(0, part)]),
  ];
}
