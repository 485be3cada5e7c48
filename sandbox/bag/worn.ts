// What a role and its hero wear, as the server knows it.
import { assign } from '../../src/engine/assign.ts';
import type { Reply } from '../../src/net/module.ts';
import { Equip } from '../../src/net/modules/equip.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { ItemCol, ItemKind, Slot } from '../../src/tables/items.ts';
import { PARTNER } from '../../src/utils/rules/better.ts';
import { lackOf } from '../../src/utils/rules/needs.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { growth } from '../roles/grown.ts';
import { heroOf } from '../roles/hero.ts';
import { easedBy } from '../roles/marrow.ts';
import { playersOwn } from '../tables/item/families.ts';
import { Bag, type Item, rowOf } from './Bag.ts';
import { BODIES, type Body, FAMILIES, familyOf, misspelt, type Piece } from './families.ts';
import { firstOfHero, firstWorn } from './firstBag.ts';

export { BODIES, type Body };

type Worn = Record<Body, Record<number, Item>>;
const MAIN = Array.from({ length: 10 }, (_, i) => i + 1);

const made = ({ game }: Player, pieces: ReturnType<typeof firstWorn>): Record<number, Item> =>
  Object.fromEntries(pieces.map(([slot, itemId, more]) => [slot, { lid: game.nextId(), itemId, count: 1, gridIndex: -1, ...more }]));
const heroBrings = (player: Player) => made(player, firstOfHero(heroOf(player).career, heroOf(player).level));
const wornParts = part('worn', (player): Worn => {
  const { career, level } = player.role;
  return { 1: made(player, firstWorn(career, level)), 2: heroBrings(player) };
});
export const wornBy = (player: Player, body: Body = 1): Record<number, Item> => wornParts(player)[body];
/** A new hero brings clothes of its own. */
export function dressHero(player: Player): void {
  wornParts(player)[2] = heroBrings(player);
}
/** What is worn and still not to be seen: asked for each slot. */
export const hidden: ((player: Player, slot: number) => boolean)[] = [];
/** As others see it. Whoever rides has something in the mount's slot, 0 if it is only the wardrobe's. */
export const looksOf = (player: Player, body: Body = 1): { equipIndex: number; itemId: number }[] =>
  Object.entries({ [Slot.mount]: { itemId: 0 }, ...wornBy(player, body) })
    .map(([slot, { itemId }]) => ({ equipIndex: Number(slot), itemId }))
    .filter(({ equipIndex }) => !hidden.some((hides) => hides(player, equipIndex)));
export const powerOf = (player: Player, body: Body = 1): number =>
  Object.values(wornBy(player, body)).reduce((sum, { itemId }) => sum + (rowOf(itemId)[ItemCol.power] ?? 0), 0);

/** The pieces that `fits` wants, with their slots. */
const pieces = (player: Player, body: Body, fits: (slot: number) => boolean): Piece[] =>
  Object.entries(wornBy(player, body)).flatMap(([slot, piece]) => (fits(Number(slot)) ? [{ ...piece, index: Number(slot) }] : []));

/** Every main slot, the empty ones with item 0; then the families. */
export function sendWorn(player: Player, body: Body): void {
  const main = pieces(player, body, (slot) => !familyOf(slot)).map(misspelt);
  const empty = MAIN.filter((slot) => !wornBy(player, body)[slot]).map((index) => ({ index }));
  player.send(Equip, 13001, { type: body, fightPower: powerOf(player, body), equipList: [...main, ...empty] });
  for (const family of FAMILIES) family.all(player, body, (whose) => pieces(player, whose, (slot) => familyOf(slot) === family));
}

/** Those who hear that a body wears something else. */
export const dressed: ((player: Player, body: Body) => void)[] = [];

/** Of a worn piece only what is known of it has changed. */
export function tellPiece(player: Player, body: Body, slot: number): void {
  const family = familyOf(slot);
  const [piece] = pieces(player, body, (one) => one === slot);
  if (family) family.change(player, body, slot, (whose) => pieces(player, whose, (one) => familyOf(one) === family));
  else {
    const equipChange = [{ equipIndex: slot, changeEquip: piece && misspelt(piece) }];
    player.send(Equip, 13005, { type: body, fightPower: powerOf(player, body), equipChange });
  }
}
/** A slot has changed. */
export function tellSlot(player: Player, body: Body, slot: number): void {
  tellPiece(player, body, slot);
  tellLook(player, body);
  for (const heard of dressed) heard(player, body);
}
export function tellLook(player: Player, body: Body): void {
  const look: Reply<typeof MapModule, 67021> = {
    objType: body,
    lid: body === 1 ? player.role.id : heroOf(player).id,
    equips: looksOf(player, body),
  };
  player.send(MapModule, 67021, look);
  player.game.world.broadcast(player, MapModule, 67021, look);
}

/** Puts on a piece of the bag; what was worn there takes its cell, and hands on what was built into it when `inherit` is set. */
export function wear(player: Player, body: Body, slot: number, { lid }: Pick<Item, 'lid'>, inherit = false): void {
  const bag = new Bag(player);
  const piece = bag.find(lid);
  checkWearer(player, body, piece, slot);
  const old = wornBy(player, body)[slot];
  bag.remove(piece);
  const extras = { extraType: piece.extraType, extraValue: piece.extraValue };
  if (old) {
    const handed = inherit && old.extraType?.length && !piece.extraType?.length;
    if (handed) assign(extras, { extraType: old.extraType, extraValue: old.extraValue });
    bag.put({ ...old, ...(handed && { extraType: [], extraValue: [] }) }, piece.gridIndex);
  }
  wornBy(player, body)[slot] = { ...piece, count: 1, gridIndex: -1, ...extras };
  bag.tell(141);
  tellSlot(player, body, slot);
}
/** Why a slot may not be used yet: slots that a feature opens ask it. */
export const closed: ((player: Player, slot: number) => string | undefined)[] = [];
export function whyNotWorn(player: Player, body: Body, itemId: number, slot: number): string | undefined {
  const row = rowOf(itemId);
  const own = row[ItemCol.slot] ?? 0;
  if (own === Slot.fire) return '该装备无法穿脱!';
  if (row[ItemCol.kind] !== ItemKind.equipment || (own !== slot && PARTNER[own] !== slot)) return '该物品不能穿戴在此部位';
  if (body === 2 && playersOwn(slot)) return '英雄无法穿戴该装备';
  for (const why of closed) {
    const told = why(player, slot);
    if (told) return told;
  }
  const { career, sex, level } = body === 1 ? player.role : heroOf(player);
  const { rein } = body === 1 ? growth(player) : heroOf(player);
  if (row[ItemCol.career] && row[ItemCol.career] !== career) return '职业不符合！';
  if (row[ItemCol.sex] && row[ItemCol.sex] !== sex) return '性别不符';
  return lackOf(row, { level, rebirth: rein, eased: easedBy(player, own) });
}
export function checkWearer(player: Player, body: Body, { itemId }: Item, slot: number): void {
  const why = whyNotWorn(player, body, itemId, slot);
  if (why) player.refuse(why);
}

export function takeOff(player: Player, body: Body, slot: number): void {
  const worn = wornBy(player, body);
  const piece = worn[slot];
  if (slot === Slot.fire) player.refuse('该装备无法穿脱!');
  if (!piece) player.refuse('当前部位未穿戴装备');
  const bag = new Bag(player);
  bag.put(piece);
  delete worn[slot];
  bag.tell(142);
  tellSlot(player, body, slot);
}
