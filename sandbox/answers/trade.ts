// Trades between two players. Those whom nobody plays are pleased to be asked, and give a little something.
import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import { Bag as BagModule } from '../../src/net/modules/bag.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { needsOpenBag } from '../bag/lock.ts';
import { needsPeace } from '../friends/friends.ts';
import { answers, entering } from '../game/answers.ts';
import { answered, ask, askersOf, questions } from '../game/asking.ts';
import { today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import { type Player, Refusal } from '../game/Player.ts';
import { departures } from '../game/presence.ts';

const MOST = 10;
const GOLD = 1;
const TRADED = 481;
const GIFT = [3001, 5] as const;
/** A little something once a day. */
const gifts = today('strollerGifts', () => ({ had: false }));

type Side = {
  player: Player /** Nobody plays the others. */;
  live: boolean;
  items: Item[];
  gold: number;
  locked: boolean;
  agreed: boolean;
};
type Deals = Map<string, readonly [Side, Side]>;
const deals = new WeakMap<Game, Deals>();
const dealsOf = ({ game }: Player): Deals => {
  const all = deals.get(game) ?? new Map();
  deals.set(game, all);
  return all;
};
const key = ({ role }: Player) => role.id.toString();
const isPlayed = (player: Player) => player.game.has(player);

function sides(player: Player): { own: Side; other: Side } {
  const deal = dealsOf(player).get(key(player));
  const own = deal?.find((side) => side.player === player);
  const other = deal?.find((side) => side !== own);
  return own && other ? { own, other } : player.refuse('没有进行中的交易');
}
function tell(own: Side, other: Side): void {
  for (const [side, facing] of [
    [own, other],
    [other, own],
  ] as const) {
    const { role } = facing.player;
    for (const { player, items } of [side, facing]) side.player.send(BagModule, 10030, { uid: player.role.id, itemList: items });
    side.player.send(BagModule, 10019, {
      uid: role.id,
      name: role.name,
      level: role.level,
      gold: Long.from(side.gold),
      theirGold: Long.from(facing.gold),
      locked: side.locked,
      theirLocked: facing.locked,
      agreed: side.agreed,
      theirAgreed: facing.agreed,
    });
  }
}
function end(own: Side, other: Side, done = false): void {
  for (const { player } of [own, other]) {
    dealsOf(player).delete(key(player));
    player.send(BagModule, 10044, done);
  }
}
departures.push((player) => {
  if (!dealsOf(player).has(key(player))) return;
  const { own, other } = sides(player);
  end(own, other);
  other.player.notice('交易已中断');
});
const isBusy = (...both: readonly Player[]): boolean => both.some((who) => dealsOf(who).has(key(who)));
questions.set('trade', {
  tell: (other) =>
    other.send(
      BagModule,
      10009,
      askersOf(other, 'trade').map(({ role }) => ({ uid: role.id, name: role.name })),
    ),
  stands: (asker, other) => !isBusy(asker, other),
});
/** Whoever lost the connection, or has loaded the page anew, sits at the table again, or sees that it is gone. */
export const tradeEntering = entering('once', (player) => {
  const deal = dealsOf(player).get(key(player));
  if (deal) tell(...deal);
  else player.send(BagModule, 10044, false);
});
function begin(player: Player, other: Player): void {
  const side = (who: Player): Side => ({ player: who, live: isPlayed(who), items: [], gold: 0, locked: false, agreed: false });
  const deal = [side(player), side(other)] as const;
  for (const who of [player, other]) dealsOf(player).set(key(who), deal);
  tell(...deal);
}

/** Whatever the bag no longer has as it was shown leaves the table; false when something did. */
function holds(side: Side): boolean {
  const { player, items, gold, live } = side;
  if (!live) return true;
  const look = (item: Item) => JSON.stringify({ ...item, count: 0, gridIndex: 0 });
  const bag = new Bag(player);
  side.items = items.filter((shown) =>
    bag.items.some((one) => one.lid.equals(shown.lid) && one.count >= shown.count && look(one) === look(shown)),
  );
  side.gold = Math.min(gold, bag.coins[GOLD] ?? 0);
  return side.items.length === items.length && side.gold === gold;
}
/** Both bags as they will be, or whose can't take it all. Nothing holds until they tell. */
function exchange(deal: readonly [Side, Side]): { bags: Bag[]; full?: Player } {
  const bags = deal.map(({ player }) => new Bag(player));
  // First everybody gives away: that makes room.
  const given = deal.map(({ live, items, gold }, at) => {
    const bag = bags[at] as Bag;
    if (!live) return items;
    bag.coins[GOLD] = (bag.coins[GOLD] ?? 0) - gold;
    return items.map(({ lid, count }) => {
      const one = bag.find(lid, count);
      const piece = { ...one, count };
      bag.remove(one, count);
      return piece;
    });
  });
  for (const [at, { player, live }] of deal.entries()) {
    const bag = bags[at] as Bag;
    if (!live) continue;
    bag.give(GOLD, deal[1 - at]?.gold ?? 0);
    try {
      for (const one of given[1 - at] ?? []) {
        if ((rowOf(one.itemId)[ItemCol.stack] ?? 1) > 1) bag.give(one.itemId, one.count);
        else bag.put(one);
      }
    } catch (error) {
      if (error instanceof Refusal) return { bags, full: player };
      throw error;
    }
  }
  return { bags: bags.filter((_, at) => deal[at]?.live) };
}
/** Whoever changes an offer opens both again. */
function changed(own: Side, other: Side): void {
  for (const side of [own, other]) {
    if (side.locked) side.player.notice('交易物品有变化，请重新确认');
    assign(side, { locked: false, agreed: false });
  }
  tell(own, other);
}

export const tradeAnswers = answers(BagModule, {
  askForTrade(player, uid) {
    const { game } = player;
    const other = game.players.get(uid.toString()) ?? game.world.everybody.find(({ role }) => role.id.equals(uid));
    if (!other || other === player) return player.refuse('对方不在线，无法交易');
    if (isBusy(player, other)) player.refuse('正在交易中');
    needsPeace(player, other);
    if (!isPlayed(other)) return begin(player, other);
    ask(player, other, 'trade');
    player.notice('已发出交易邀请');
  },
  answerTrade(player, uid, accepted) {
    const other = player.game.players.get(uid.toString());
    if (!other || !answered(player, other, 'trade')) return player.refuse('交易邀请已失效');
    // Who has asked back has her answer, too.
    answered(other, player, 'trade');
    if (accepted) begin(player, other);
    else other.notice(`${escapeMarkup(player.role.name)}拒绝了交易`);
  },
  offerGold(player, gold) {
    needsOpenBag(player);
    const { own, other } = sides(player);
    const amount = gold.toNumber();
    if (own.locked) player.refuse('请先解除锁定');
    if (amount < 0 || amount > (new Bag(player).coins[GOLD] ?? 0)) player.refuse('金币不足');
    own.gold = amount;
    changed(own, other);
  },
  lockOffer(player, locked) {
    const { own, other } = sides(player);
    assign(own, { locked, agreed: false });
    other.agreed = false;
    if (!other.live) {
      const [itemId, count] = GIFT;
      if (!other.items.length && !gifts(player).had) other.items = [{ lid: player.game.nextId(), itemId, count, gridIndex: 0 }];
      other.locked = locked;
    }
    tell(own, other);
  },
  agree(player) {
    const { own, other } = sides(player);
    if (!own.locked || !other.locked) player.refuse('双方锁定后才能确认');
    for (const side of [own, other]) if (side.live) needsOpenBag(side.player);
    if ([own, other].map(holds).includes(false)) {
      changed(own, other);
      return;
    }
    const { bags, full } = exchange([own, other]);
    if (full) {
      const why = `${escapeMarkup(full.role.name)}的背包已满，无法完成交易`;
      other.player.notice(why);
      player.refuse(why);
    }
    own.agreed = true;
    if (!other.agreed && other.live) return tell(own, other);
    for (const bag of bags) bag.tell(TRADED);
    if (!other.live && other.items.length) gifts(player).had = true;
    end(own, other, true);
  },
  leaveTrade(player) {
    if (!dealsOf(player).has(key(player))) return;
    const { own, other } = sides(player);
    end(own, other);
  },
  offer(player, lid, itemId, count) {
    needsOpenBag(player);
    const { own, other } = sides(player);
    const one = new Bag(player).find(lid, Math.max(1, count));
    if (own.locked) player.refuse('请先解除锁定');
    if (one.itemId !== itemId || one.bind || rowOf(itemId)[ItemCol.twin]) player.refuse('道具已绑定');
    const others = own.items.filter((item) => !item.lid.equals(lid));
    if (count > 0 && others.length >= MOST) player.refuse('交易栏已满');
    own.items = count > 0 ? [...others, { ...one, count }] : others;
    changed(own, other);
  },
});
