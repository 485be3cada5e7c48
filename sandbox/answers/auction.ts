// The auction house: lists, bids, own listings.
import type { Long } from '../../src/net/Long.ts';
import { Bourse } from '../../src/net/modules/bourse.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { splitNum } from '../../src/utils/packed.ts';
import * as house from '../auction/house.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { needsOpenBag } from '../bag/lock.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { guildOf, onlineOf } from '../guilds/guilds.ts';
import { insured } from '../roles/insured.ts';
import { sampleTables } from '../tables.ts';

const [WORLD, GUILD, BIDS, OWN, RECORDS, FOLLOWED, SHARED] = [1, 2, 3, 4, 5, 6, 8];
const MOST = 99_999_999;
const MOST_LOTS = 10;
const coins = splitNum(sampleTables().global[GlobalId.auctionCurrencies]?.value, '#');
const holds = (list: readonly Long[], { role }: Player) => list.some((one) => one.equals(role.id));

/** Somebody of the player's guild sells it to the guild alone, in the game or not. */
const isOurs = (player: Player, { forGuild, sellerId }: house.Lot): boolean =>
  !!forGuild && !!sellerId && !!guildOf(player)?.members.some(({ id }) => id.equals(sellerId));
/** The dot on the guild's list, until the player has looked at it. */
const DOT = { on: 1, off: 2 } as const;
const looked = part('guildAuction', () => ({ at: 0 }));
function listed(player: Player, kind: number): house.Lot[] {
  const all = house.lotsOf(player.game);
  const lots = all.filter((lot) => !!lot.shared === (kind === SHARED));
  if (kind === WORLD) return lots.filter((lot) => !lot.forGuild);
  if (kind === GUILD) return lots.filter((lot) => isOurs(player, lot));
  if (kind === BIDS) return lots.filter((lot) => holds(lot.bidders, player));
  if (kind === OWN) return lots.filter((lot) => lot.sellerId?.equals(player.role.id));
  return kind === FOLLOWED ? lots.filter((lot) => holds(lot.followers, player)) : lots;
}
function records(player: Player): void {
  house.lotsOf(player.game);
  const deals = house.dealsOf(player.game);
  player.send(Bourse, 131008, {
    records: deals,
    myDealRecordIdList: deals.filter(({ parties }) => holds(parties, player)).map(({ logId }) => logId),
  });
}
/** Whether the player may bid on it now. */
function open(player: Player, id: Long): house.Lot {
  const lot = house.lotOf(player, id);
  if (lot.sellerId?.equals(player.role.id)) player.refuse('不能竞拍自己的商品');
  if (lot.forGuild && !isOurs(player, lot)) player.refuse('该商品仅限行会成员竞拍');
  if (house.timesOf(lot).opens > house.secondsOf(player.game)) player.refuse('该商品处于准备时间');
  return lot;
}

export const auctionAnswers = answers(Bourse, {
  askList(player, kind, career, tier) {
    if (kind === RECORDS) return records(player);
    const fits = ({ item }: house.Lot) => {
      const row = rowOf(item.itemId);
      return (!career || row[ItemCol.career] === career) && (!tier || row[ItemCol.rank] === tier);
    };
    const lots = listed(player, kind).filter(fits);
    player.send(Bourse, 131002, { type: kind, productList: lots.map((lot) => house.view(lot, player)) });
    if (kind !== GUILD) return;
    looked(player).at = house.secondsOf(player.game);
    player.send(Bourse, 131020, DOT.off);
  },
  sell(player, lid, count, price, once, coin, forGuild) {
    needsOpenBag(player);
    // Settles first: what comes back lies in the bag before it is read.
    if (listed(player, OWN).length >= MOST_LOTS) player.refuse(`最多同时上架${MOST_LOTS}件商品`);
    const bag = new Bag(player);
    const piece = bag.find(lid, count);
    if (!piece.business) player.refuse('该物品无法上架');
    if (insured(player).lids.includes(lid.toString())) player.refuse('保险状态的装备无法上架');
    if (!coins.includes(coin)) player.refuse('不支持该货币');
    if (price < 1 || price > MOST || once < 0 || once > MOST || (once && once < price)) player.refuse('价格不正确');
    const guild = guildOf(player);
    if (forGuild && !guild) player.refuse('您还没有加入行会');
    const { game, role } = player;
    const item = { ...piece, count, gridIndex: 0, lid: count === piece.count ? lid : game.nextId() };
    bag.remove(piece, count);
    bag.tell();
    house.putOn(game, {
      ...{ id: game.nextId(), item, seller: role.name, sellerId: role.id, joinType: 0, since: house.secondsOf(game) },
      ...{ price, once, coin, bidders: [], followers: [], forGuild },
    });
    if (forGuild && guild) for (const mate of onlineOf(guild, game)) if (mate !== player) mate.send(Bourse, 131020, DOT.on);
    player.notice('上架成功');
  },
  takeDown(player, id) {
    const lot = house.lotOf(player, id);
    if (!lot.sellerId?.equals(player.role.id)) player.refuse('这不是您的商品');
    if (lot.bidder) player.refuse('已有人出价，无法下架');
    house.takeBack(player, lot);
  },
  follow(player, id, on) {
    const lot = house.lotOf(player, id);
    lot.followers = lot.followers.filter((one) => !one.equals(player.role.id));
    if (on) lot.followers.push(player.role.id);
    player.send(Bourse, 131003, { type: 2, productInfo: house.view(lot, player) });
  },
  bid(player, shared, id, price) {
    needsOpenBag(player);
    const lot = open(player, id);
    if (shared !== !!lot.shared) player.refuse('该商品已下架');
    const [, , , step = 0] = house.paramsOf(lot.item.itemId, lot.joinType);
    if (price < lot.price + (lot.bidder ? Math.max(1, step) : 0) || price > MOST) player.refuse('出价金额必须大于当前竞价');
    if (lot.once && price >= lot.once) player.refuse('出价已达到一口价');
    house.bid(player, lot, price);
  },
  buyOut(player, id) {
    needsOpenBag(player);
    const lot = open(player, id);
    if (!lot.once) player.refuse('该商品没有一口价');
    house.buyOut(player, lot);
    player.notice('购买成功');
  },
  closeList() {},
});
export const auctionEntering = entering('features', (player) => {
  // What has ended while nobody was there.
  house.settle(player.game);
  const isNew = ({ since, sellerId }: house.Lot) => since > looked(player).at && !sellerId?.equals(player.role.id);
  player.send(Bourse, 131020, listed(player, GUILD).some(isNew) ? DOT.on : DOT.off);
});
