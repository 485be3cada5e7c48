// Boxes that give one thing of a list, chosen or by chance; treasure maps.
import { Bag as BagModule } from '../../src/net/modules/bag.ts';
import { Chat } from '../../src/net/modules/chat.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { ItemCol, type ItemRow } from '../../src/tables/items.ts';
import { type Pair, pairs, splitNum } from '../../src/utils/packed.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { type Effect, effects, UseType } from '../bag/effects.ts';
import { announce } from '../chat/announce.ts';
import { mayTalk, spoke } from '../chat/talks.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { postRest } from '../mail/prizes.ts';
import { places } from '../npcs/places.ts';
import { place } from '../world/place.ts';

const listOf = (row: ItemRow): Pair[] => (row[ItemCol.useParam] ?? '').split(';').flatMap((prize) => pairs(prize));

const choose: Effect = (player, row, count, bag, parameter) => {
  const chosen = listOf(row).find(([itemId]) => itemId === parameter);
  if (!chosen) return player.refuse('请选择想要的奖励');
  bag.give(chosen[0], chosen[1] * count);
};
effects.set(UseType.giftBox, choose);
effects.set(UseType.choiceBox, choose);

/** What was drawn waits until its light has stopped. */
const waiting = part('prize', (): { prize?: Pair | undefined; announced?: boolean } => ({}));
/** What finds no place in the bag comes by letter. */
function hand(player: Player, bag: Bag): void {
  const state = waiting(player);
  if (!state.prize) return;
  const [itemId, count] = state.prize;
  state.prize = undefined;
  if (bag.hasRoomFor(itemId, count)) bag.give(itemId, count);
  else {
    postRest(player, '宝箱奖励', { items: `${itemId}#${count}` });
    player.notice('背包已满，奖励已通过邮件发放');
  }
}
/** How everybody hears of a good one. */
const [ANNOUNCED, WORLD] = [1001, 1];
const GOOD = 4;
const draw: Effect = (player, row, count, bag) => {
  const prizes = listOf(row);
  const state = waiting(player);
  for (let drawn = 0; drawn < count; drawn++) {
    hand(player, bag);
    const at = Math.floor(Math.random() * prizes.length);
    const prize = prizes[at] as Pair;
    Object.assign(state, { prize, announced: false });
    const announceId = (rowOf(prize[0])[ItemCol.quality] ?? 0) >= GOOD ? ANNOUNCED : 0;
    player.send(BagModule, 10015, { itemId: row[ItemCol.id], count: prize[1], cfgId: at + 1, announceId });
  }
};
effects.set(UseType.randomBox, draw);
effects.set(UseType.wheel, draw);

/** Whoever left while the light still turned has it now. */
export const prizeEntering = entering('once', (player) => {
  const bag = new Bag(player);
  hand(player, bag);
  bag.tell();
});
export const prizeAnswers = answers(BagModule, {
  takePrize(player) {
    const bag = new Bag(player);
    hand(player, bag);
    bag.tell();
  },
});
export const announcementAnswers = answers(Chat, {
  announce(player, announceId, itemId) {
    const state = waiting(player);
    // The page asks by itself: what comes too soon is passed over, and nobody reads why.
    if (announceId !== ANNOUNCED || state.prize?.[0] !== itemId || state.announced || !mayTalk(player)) return;
    state.announced = true;
    spoke(player, WORLD);
    announce(player.game, announceId, player.role.name, String(itemId));
  },
});

const NEAR = 3;
const TREASURE: readonly Pair[] = [
  [1, 20_000],
  [3044, 2],
  [3041, 60],
  [2, 30],
];
/** Where an orange map leads. */
const GREAT_TREASURE: readonly Pair[] = [
  [1, 100_000],
  [3044, 8],
  [3041, 200],
  [2, 188],
];
const ORANGE = 4;
export const diggingAnswers = answers(MapModule, {
  dig(player) {
    const { mapId, x, y } = place(player);
    const bag = new Bag(player);
    const map = bag.items.find(({ itemId }) => {
      const row = rowOf(itemId);
      const [deliver = 0, toX = 0, toY = 0] = splitNum(row[ItemCol.useParam], '#');
      const isHere = places[deliver]?.mapId === mapId && Math.max(Math.abs(toX - x), Math.abs(toY - y)) <= NEAR;
      return row[ItemCol.useType] === UseType.treasureMap && isHere;
    });
    if (!map) return player.refuse('这里什么也没有');
    bag.remove(map, 1);
    const treasure = (rowOf(map.itemId)[ItemCol.quality] ?? 0) >= ORANGE ? GREAT_TREASURE : TREASURE;
    bag.needRoom(treasure);
    bag.give(...(treasure[Math.floor(Math.random() * treasure.length)] as Pair));
    bag.tell();
  },
});
