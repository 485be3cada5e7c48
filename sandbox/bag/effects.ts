// What happens when an item is used, by its use type. The feature that knows tells it: `effects.set(UseType.drink, …)`.
import type { ItemRow } from '../../src/tables/items.ts';
import type { Player } from '../game/Player.ts';
import type { Bag, Item } from './Bag.ts';

/** Column 21 of the sample items; the client asks questions of its own for types 4, 51, 67, 111, 112, 201, 206, 243, 249 and 252 to 254. */
export const UseType = {
  drink: 1,
  box: 2,
  jump: 3,
  home: 5,
  learn: 6,
  cells: 7,
  lead: 8,
  incense: 9,
  autoRecycling: 10,
  medal: 11,
  luck: 12,
  talent: 31,
  career: 32,
  marrow: 33,
  giftBox: 52,
  choiceBox: 53,
  randomBox: 54,
  treasureMap: 55,
  wheel: 51,
  writ: 56,
  weaponSoul: 57,
  treasureBook: 58,
  bargain: 59,
  bodyItem: 60,
  map: 253,
  wardrobe: 4,
  hunted: 210,
  taught: 247,
  titleSlot: 111,
  titlePlate: 112,
  halo: 252,
  inscription: 228,
  guardian: 50,
  cure: 67,
  amulet: 201,
  disenchant: 243,
  starSplit: 249,
  sharedPill: 254,
} as const;

/** The item is already out of `bag`, where the effect may put and take more; when it refuses, nothing has happened. What is used as it is bought was never one of its own (`used`). */
export type Effect = (player: Player, row: ItemRow, count: number, bag: Bag, parameter?: number, used?: Item) => void;
export const effects = new Map<number, Effect>();
