// Treasure digs on the server: a book opens the place, and every dig there uncovers another prize.
import { CangBaoTu } from '../../src/net/modules/cangBaoTu.ts';
import { Bag } from '../bag/Bag.ts';
import { effects, UseType } from '../bag/effects.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { door } from '../world/doors.ts';
import { letInAlone, needsFeet } from '../world/entering.ts';
import { offers } from '../world/gathering.ts';
import { visitOf } from '../world/visits.ts';
import { resumed } from '../world/World.ts';
import { A_DAY, BOOK, COSTS, MOUND, mounds, PRIZES, SECONDS, SITE } from './digSites.ts';

const used = today('treasureBooks', () => ({ books: 0 }));
/**
 * The places that were dug, from 1 on, and what was found there. `next`: what the next dig uncovers, once it was begun; whoever breaks off,
 * or has no room for it at the end, draws nothing better.
 */
type Dig = { places: number[]; found: number[]; next?: number | undefined };
const digs = new WeakMap<Player, Dig>();

export const tellBooks = (player: Player): void => player.send(CangBaoTu, 88002, A_DAY - used(player).books);
function tellDig(player: Player, { places, found }: Dig): void {
  const prizes = PRIZES.map(([itemid, count], i) => ({ itemid, count, state: found.includes(i) ? 1 : 0 }));
  player.send(CangBaoTu, 88001, { bookItemid: BOOK, bookDugIndexs: places, prizes });
}
function open(player: Player): void {
  if (used(player).books >= A_DAY) player.refuse(`每日只能使用${A_DAY}本寻宝天书`);
  needsFeet(player);
  used(player).books++;
  letInAlone(player, SITE, mounds, SECONDS);
  const dig: Dig = { places: [], found: [] };
  digs.set(player, dig);
  tellDig(player, dig);
  tellBooks(player);
}
resumed.push((player) => {
  const dig = digs.get(player);
  if (dig && visitOf(player)?.duplicateId === SITE) tellDig(player, dig);
});
effects.set(UseType.treasureBook, (player, _row, count) => {
  if (count > 1) player.refuse('一次只能翻开一本');
  open(player);
});
door(SITE, (player) => {
  const bag = new Bag(player);
  if (!bag.count(BOOK)) player.refuse('需要一本寻宝天书，商城有售');
  bag.take(BOOK, 1);
  open(player);
  bag.tell();
});
offers.set(MOUND, (player, { id }) => {
  const dig = digs.get(player) ?? player.refuse('这里什么也没有');
  const left = PRIZES.map((_, i) => i).filter((i) => !dig.found.includes(i));
  const at = dig.next ?? left[Math.floor(Math.random() * left.length)] ?? player.refuse('宝物已经全部找到');
  const { monsters } = player.game.world.person(player).scene;
  new Bag(player).needRoom(PRIZES);
  dig.next = at;
  return {
    find: PRIZES[at] as (typeof PRIZES)[number],
    cost: COSTS[dig.places.length - 1],
    taken() {
      dig.places.push(monsters.findIndex((one) => one.id.equals(id)) + 1);
      dig.found.push(at);
      dig.next = undefined;
      tellDig(player, dig);
    },
  };
});
