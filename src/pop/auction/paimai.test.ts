import { expect, test, vi } from 'vitest';
import { lotsOf } from '../../../sandbox/auction/house.ts';
import { letters } from '../../../sandbox/mail/letters.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { H5HomeUIDownCtrl } from '../../homeui/H5HomeUIDownCtrl.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { KFPaimaiPop } from './KFPaimaiPop.ts';
import type { Paimai, PaimaiPop } from './Paimai.ts';
import type { PaimaiJingPaiAlert } from './PaimaiJingPaiAlert.ts';
import type { PaimaiMyPutOnPop } from './PaimaiMyPutOnPop.ts';
import type { PaimaiPutOnAlert2 } from './PaimaiPutOnAlert2.ts';
import type { PaimaiWorldPop } from './PaimaiWorldPop.ts';
import type { PaimaiWorldRender } from './PaimaiWorldRender.ts';

const SWORD = 2010401;

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(200);
  const page = <P>(tab: number, mode = 0): P => {
    const window = me.open<PaimaiPop>(UIType.auction, new UIData(undefined, mode, tab));
    me.wait(100);
    return (window.page as Paimai).page as never as P;
  };
  return { me, player, page, ...me.game };
}
type Play = ReturnType<typeof start>;
/** Opens the dialog for the first thing on offer that fits. */
function dialog({ me, gd }: Play, type: number, joined = false) {
  const product = gd.paimai.paimaiListData?.find(
    (one) => (one.maxBidder.equals(gd.player.uid) || !joined) && one.itemBean?.itemId !== SWORD && gd.paimai.onceOf(one) < 3000,
  );
  return { product, alert: me.open<PaimaiJingPaiAlert>(UIType.bid, new UIData(product, type)) };
}

test('a bid must be higher than the last one; the own bid counts when it is bought at once', () => {
  const play = start();
  const { me, gd, page } = play;
  page<PaimaiWorldPop>(0);
  const { product, alert } = dialog(play, 1);
  const [price, once] = [product?.curBiddingPrice ?? 0, product?.banPrice ?? 0];
  alert.txt_input.type(String(price));
  me.tap(alert.btn_sure);
  expect([me.texts.includes('出价金额必须大于当前竞价'), alert.inView]).toEqual([true, true]);
  const { money } = gd.bag;
  expect(alert.txt_own.text).toBe(String(money));
  alert.txt_input.type(String(price + 5));
  me.tap(alert.btn_sure);
  me.wait(100);
  expect(gd.bag.money).toBe(money - price - 5);
  const buying = dialog(play, 2, true);
  expect([buying.alert.txt_once.text, buying.alert.txt_paid.text]).toEqual([String(once - price - 5), `已出价${price + 5}`]);
  const had = gd.bag.getCount(product?.itemBean?.itemId ?? 0);
  me.tap(buying.alert.btn_sure);
  me.wait(100);
  expect([gd.bag.money, gd.bag.getCount(product?.itemBean?.itemId ?? 0)]).toEqual([money - once, had + 1]);
  page(5);
  expect(me.texts.filter((text) => ['买入', '卖出'].includes(text))).toEqual(['买入']);
});

test('what is on offer is looked through by tier and category, and sorted by a column', () => {
  const { me, gd, cm, page } = start();
  const list = page<PaimaiWorldPop>(0);
  const ranks = () => new Set(gd.paimai.paimaiListData?.map(({ itemBean }) => cm.item[itemBean?.itemId ?? 0]?.[4]));
  expect(ranks().size).toBeGreaterThan(1);
  me.tap('全部阶级');
  me.tap('四阶');
  me.wait(100);
  expect(ranks()).toEqual(new Set([4]));
  me.tap('饰品');
  me.tap(list.group_now);
  const prices = () => list.list_item.items.source.map(({ curBiddingPrice }) => curBiddingPrice);
  const rising = [...prices()].sort((a, b) => a - b);
  expect([prices().length, prices()]).toEqual([5, rising]);
  me.tap(list.group_now);
  expect(prices()).toEqual(rising.toReversed());
});

test('whoever has bid most when the time is over gets it', () => {
  const play = start();
  const { me, gd, page } = play;
  page<PaimaiWorldPop>(0);
  const { product, alert } = dialog(play, 1);
  const itemId = product?.itemBean?.itemId ?? 0;
  const had = gd.bag.getCount(itemId);
  // Within nine hours much is told, and the last stays in sight.
  const told = vi.spyOn(play.player, 'notice');
  me.tap(alert.btn_sure);
  me.wait(100);
  expect(gd.bag.getCount(itemId)).toBe(had);
  me.server?.clock.step(9 * 3_600_000);
  me.wait(100);
  expect(gd.bag.getCount(itemId)).toBe(had + 1);
  expect(told).toHaveBeenCalledWith(expect.stringContaining('灵符拍得'));
});

test('whoever is outbid reads it over the open window, and by letter when she was away', () => {
  const play = start();
  const { me, player, page } = play;
  page<PaimaiWorldPop>(0);
  const { product, alert } = dialog(play, 1);
  me.tap(alert.btn_sure);
  me.wait(100);
  const rival = me.meet('路人甲');
  (rival.player.role.parts.bag as { coins: Record<number, number> }).coins[2] = 9999;
  const bid = (more: number) => rival.say('BourseModel.bid', false, product?.productId, (product?.curBiddingPrice ?? 0) + more);
  bid(10);
  me.read('的出价已被超过');
  me.game.net.BourseModel.ins().bid(false, product?.productId, (product?.curBiddingPrice ?? 0) + 20);
  me.wait(100);
  player.leave();
  bid(30);
  expect(letters(player).list[0]).toMatchObject({ title: '拍卖行', text: expect.stringContaining('的出价已被超过，返还') });
});

test('a listed item leaves the bag, another player buys it, and the money comes', () => {
  const { me, gd, page, uim } = start();
  const own = page<PaimaiMyPutOnPop>(4);
  const { source } = own.itemArr.items;
  expect([source[0]?.showRect, source.at(-1)?.showRect]).toEqual([false, true]);
  // What was improved isn't the first thing that one is led to sell.
  const [piece] = Object.values(gd.bag.bagDic).filter(({ lid }) => source[0]?.lid?.equals(lid));
  Object.assign(piece ?? {}, { itemStarBean: { level: 1 } });
  gd.bag.sendNotif('bag');
  const { source: sorted } = own.itemArr.items;
  expect([sorted.findIndex((item) => item?.lid === piece?.lid) > 0, sorted[0]?.showRect]).toEqual([true, false]);
  own.itemArr.itemTap.emit(source.at(-1), 0);
  me.find('非可拍卖物品');
  own.itemArr.itemTap.emit(
    source.find((item) => item?.itemId === SWORD),
    0,
  );
  me.wait(50);
  const listing = uim.getUI(UIType.putOnSale) as PaimaiPutOnAlert2;
  listing.txt_price.focus();
  listing.txt_price.type('abc');
  me.wait(3000);
  listing.txt_price.blur();
  expect([me.texts.includes('请输入数字！'), listing.txt_price.text]).toEqual([true, '0']);
  listing.txt_price.type('1');
  listing.txt_onceprice.type('40');
  // Whoever says last how many there are keeps her prices.
  listing.count.txt_input.focus();
  listing.count.txt_input.type('1');
  const money = gd.bag.money;
  me.tap(listing.btn_puton);
  me.wait(100);
  expect([gd.bag.getCount(SWORD), own.list_own.items.length]).toEqual([0, 1]);

  const buyer = me.meet('路人甲');
  const buy = () => buyer.say('BourseModel.buyOut', gd.paimai.myPutonListData?.[0]?.info.productId, 1);
  buy();
  expect(own.list_own.items.length).toBe(1);
  (buyer.player.role.parts.bag as { coins: Record<number, number> }).coins[2] = 50;
  me.open(UIType.takeOffSale, new UIData(gd.paimai.myPutonListData?.[0]));
  buy();
  me.wait(100);
  expect([gd.bag.money, own.list_own.items.length, uim.getUI(UIType.takeOffSale)]).toEqual([money + 40, 0, undefined]);
  me.read('已售出，获得40');
});

test('nobody is offered to bid on her own goods', () => {
  const { me, gd, net, page } = start();
  const sword = Object.values(gd.bag.bagDic).find(({ itemId, business }) => itemId === SWORD && business);
  net.BourseModel.ins().sell(sword?.lid, 1, 1, 40, 2, false);
  me.wait(100);
  gd.paimai.myPutonListData = undefined;
  const { list_item } = page<PaimaiWorldPop>(0);
  list_item.items = (gd.paimai.paimaiListData ?? []).filter((one) => gd.paimai.isOwn(one));
  me.wait(50);
  const { txt_state, btn_up, btn_once } = list_item.row(0) as PaimaiWorldRender;
  expect([txt_state.text, btn_up.enabled, btn_once.enabled]).toEqual(['您的商品', false, false]);
});

test('all servers share an auction: each bid adds one of three steps', () => {
  const { me, gd } = start();
  const window = me.open<KFPaimaiPop>(UIType.sharedAuction);
  me.wait(100);
  const money = gd.bag.money;
  me.tap('+200');
  me.tap('确 定');
  me.wait(100);
  expect(gd.bag.money).toBe(money - 480 - 200);
  expect(window.list_item.items.source[0]).toMatchObject({ bourseSystemCfgId: 2, hasjoin: true, curBiddingPrice: 680 });
  me.tap('+200');
  me.tap('确 定');
  me.wait(100);
  expect(gd.bag.money).toBe(money - 880);
});

test('a dot tells of what the guild is offered, until its list was seen', () => {
  const { me, gd, page, uim } = start();
  me.open(UIType.mainScreen);
  me.wait(100);
  const leadsThere = () => uim.getUI<H5HomeUIDownCtrl>(UIType.touchBar)?.grp_sysBtns.button('btn_paimai')?.hinted;
  expect([gd.paimai.paimaiUnionHit, leadsThere()]).toEqual([true, true]);
  page<PaimaiWorldPop>(1);
  expect([gd.paimai.paimaiUnionHit, leadsThere(), gd.paimai.paimaiListData?.length]).toEqual([false, false, 1]);
  me.wait(40_000, 100);
  expect(gd.paimai.paimaiUnionHit).toBe(false);
});

test('the dot goes, too, when the time of what the guild was offered is over', () => {
  const { me, player, gd } = start();
  expect(gd.paimai.paimaiUnionHit).toBe(true);
  for (const lot of lotsOf(player.game)) lot.since = 0;
  me.wait(40_000, 100);
  expect(gd.paimai.paimaiUnionHit).toBe(false);
});
