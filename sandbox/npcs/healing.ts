// What the healer takes and how often.
import { Cure } from '../../src/net/modules/cure.ts';
import { Bag } from '../bag/Bag.ts';
import { part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { PRICES } from './prices.ts';

/** Seconds between two cures for nothing. */
const PAUSE = 60;

const cures = part('cures', () => ({ freeAt: 0 }));
const paid = today('paidCures', () => ({ times: 0 }));

export function tellCures(player: Player): void {
  player.send(Cure, 215001, { freeAt: cures(player).freeAt, times: paid(player).times, quick: true });
}
/** Fills up life and magic; refuses the dead and the healthy before anything is paid. */
function heal(player: Player): void {
  const person = player.game.world.person(player);
  if (person.dead) player.refuse('死亡状态无法治疗');
  if (!person.restore(person.most.hp, person.most.mp)) player.refuse('你身上没有伤');
}
export function healFree(player: Player): void {
  const now = Math.floor(player.game.now / 1000);
  if (now < cures(player).freeAt) player.refuse('【提示】60秒内只能治疗一次！！！');
  heal(player);
  cures(player).freeAt = now + PAUSE;
  tellCures(player);
}
export function healForMoney(player: Player): void {
  const { times } = paid(player);
  const cost = PRICES.findLast(([from]) => times + 1 >= from)?.[1];
  const bag = new Bag(player);
  bag.spend(cost);
  heal(player);
  bag.tell();
  paid(player).times++;
  tellCures(player);
}
