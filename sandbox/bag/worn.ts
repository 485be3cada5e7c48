// What a role and its hero wear, as the server knows it.
import type { Reply } from '../../src/net/module.ts';
import { Equip } from '../../src/net/modules/equip.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { ItemCol, ItemKind } from '../../src/tables/items.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { heroOf } from '../roles/hero.ts';
import { Bag, type Item, rowOf } from './Bag.ts';
import { firstWorn } from './firstBag.ts';

/** 1 the role, 2 the hero. */
export type Body = 1 | 2;
type Worn = Record<Body, Record<number, Item>>;
/** Rings and bracelets are worn in pairs. */
const PARTNER: Record<number, number> = { 2: 9, 3: 10 };
const MAIN = Array.from({ length: 10 }, (_, i) => i + 1);

const wornParts = part('worn', (player): Worn => {
  const first = ({ career, level }: { career: number; level: number }) =>
    Object.fromEntries(
      firstWorn(career, level).map(([slot, itemId]) => [slot, { lid: player.game.nextId(), itemId, count: 1, gridIndex: -1 }]),
    );
  return { 1: first(player.role), 2: first(heroOf(player)) };
});
export const wornBy = (player: Player, body: Body = 1): Record<number, Item> => wornParts(player)[body];
/** As others see it. */
export const looksOf = (player: Player, body: Body = 1): { equipIndex: number; itemId: number }[] =>
  Object.entries(wornBy(player, body)).map(([slot, { itemId }]) => ({ equipIndex: Number(slot), itemId }));
export const powerOf = (player: Player, body: Body = 1): number =>
  Object.values(wornBy(player, body)).reduce((sum, { itemId }) => sum + (rowOf(itemId)[ItemCol.power] ?? 0), 0);

const wire = (slot: number, { extraValue, ...piece }: Item) => ({ ...piece, index: slot, extraVlaue: extraValue });

/** Every main slot, the empty ones with item 0. */
export function sendWorn(player: Player, body: Body): void {
  const worn = wornBy(player, body);
  const slots = new Set([...MAIN, ...Object.keys(worn).map(Number)]);
  const equipList = [...slots].map((slot) => (worn[slot] ? wire(slot, worn[slot]) : { index: slot }));
  player.send(Equip, 13001, { type: body, fightPower: powerOf(player, body), equipList });
}

/** Those who hear that a body wears something else. */
export const dressed: ((player: Player, body: Body) => void)[] = [];

function tell(player: Player, body: Body, slot: number): void {
  const piece = wornBy(player, body)[slot];
  player.send(Equip, 13005, {
    type: body,
    fightPower: powerOf(player, body),
    equipChange: [{ equipIndex: slot, changeEquip: piece && wire(slot, piece) }],
  });
  const look: Reply<typeof MapModule, 67021> = {
    objType: body,
    lid: body === 1 ? player.role.id : heroOf(player).id,
    equips: looksOf(player, body),
  };
  player.send(MapModule, 67021, look);
  player.game.world.broadcast(player, MapModule, 67021, look);
  for (const heard of dressed) heard(player, body);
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
    if (handed) Object.assign(extras, { extraType: old.extraType, extraValue: old.extraValue });
    bag.put({ ...old, ...(handed && { extraType: [], extraValue: [] }) }, piece.gridIndex);
  }
  wornBy(player, body)[slot] = { ...piece, count: 1, gridIndex: -1, ...extras };
  bag.tell(141);
  tell(player, body, slot);
}
function checkWearer(player: Player, body: Body, piece: Item, slot: number): void {
  const row = rowOf(piece.itemId);
  const own = row[ItemCol.slot] ?? 0;
  if (row[ItemCol.kind] !== ItemKind.equipment || (own !== slot && PARTNER[own] !== slot)) player.refuse('该物品不能穿戴在此部位');
  const { career, sex, level } = body === 1 ? player.role : heroOf(player);
  if (row[ItemCol.career] && row[ItemCol.career] !== career) player.refuse('职业不符合！');
  if (row[ItemCol.sex] && row[ItemCol.sex] !== sex) player.refuse('性别不符');
  if ((row[ItemCol.needLevel] ?? 0) > level) player.refuse('等级不足');
}

export function takeOff(player: Player, body: Body, slot: number): void {
  const worn = wornBy(player, body);
  const piece = worn[slot];
  if (!piece) player.refuse('当前部位未穿戴装备');
  const bag = new Bag(player);
  bag.put(piece);
  delete worn[slot];
  bag.tell(142);
  tell(player, body, slot);
}
