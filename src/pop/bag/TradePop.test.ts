import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import type { Renderer } from '../../kit/renderer.ts';
import type { Long } from '../../net/Long.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BagPop } from './BagPop.ts';
import type { TradeMoneyAlert } from './TradeDialogs.ts';
import type { TradePop } from './TradePop.ts';

const IRON = 3041;

test('a trade: pieces are laid down and taken back, locked, and change hands; closing the bag ends it', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, uim, net } = me.game;
  const other = player.game.world.everybody.find(({ role }) => role !== player.role);
  if (!other) throw new Error('there is nobody else');
  const ask = () => {
    net.BagModel.ins().askForTrade(other.role.id);
    me.wait(300);
    return uim.getUI<TradePop>(UIType.trade) as TradePop;
  };
  const trade = ask();
  const bag = uim.getUI<BagPop>(UIType.bag) as BagPop;
  const twice = (cell?: Renderer) => {
    for (const _ of [1, 2]) {
      me.tap(cell as Renderer);
      me.wait(100);
    }
    me.wait(300);
  };
  const inBag = (fits: (one: NonNullable<(typeof gd.bag.itemList)[number]>) => boolean) =>
    bag.itemList.row(Object.values(gd.bag.bagDic).find((one) => fits(one) && one.gridIndex < 48)?.gridIndex ?? -1);
  const offered = () => Object.values(gd.bag.myTradeItemByLid).map(({ itemId, count }) => [itemId, count]);
  const [iron, potions] = [gd.bag.getCount(IRON), gd.bag.getCount(3001)];

  const { lid } = Object.values(gd.bag.bagDic).find(({ itemId }) => itemId === IRON) ?? {};
  gd.bag.sendReqTradeItem(lid, IRON, 3);
  me.wait(200);
  expect(offered()).toEqual([[IRON, 3]]);
  expect(inBag(({ itemId }) => itemId === IRON)?.data).toMatchObject({ count: iron - 3 });
  const lay = () => {
    gd.bag.sendReqTradeItem(lid, IRON, 3);
    me.wait(200);
  };
  twice(trade.itemList1.row(0));
  expect(offered()).toEqual([]);
  lay();
  me.tap(trade.itemList1.row(0) as Renderer);
  me.wait(600);
  expect(offered()).toEqual([]);

  lay();
  expect(trade.btn_agree.enabled).toBe(false);
  me.tap(trade.btn_lock);
  me.wait(200);
  gd.bag.sendReqTradeItem(lid, IRON, 9);
  me.wait(200);
  expect(offered()).toEqual([[IRON, 3]]);
  me.tap(trade.btn_agree);
  me.wait(300);
  expect([gd.bag.getCount(IRON), gd.bag.getCount(3001), uim.getUI(UIType.trade), offered()]).toEqual([
    iron - 3,
    potions + 5,
    undefined,
    [],
  ]);

  ask();
  uim.hide(UIType.bag);
  me.wait(200);
  expect([uim.getUI(UIType.trade), gd.trade.deal]).toEqual([undefined, undefined]);
});

test('two players trade: only who was asked may accept, a change opens both locks, and who leaves takes nothing along', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, uim, net } = me.game;
  const other = me.meet('路人甲');
  const bag = net.BagModel.ins();
  const after = (run: () => void) => {
    run();
    me.wait(100);
  };
  const theirs = (itemId: number) => bagOf(other.player).reduce((sum, one) => sum + (one.itemId === itemId ? one.count : 0), 0);
  const bagOf = ({ role }: typeof player) => (role.parts.bag as { items: { itemId: number; count: number; lid: object }[] }).items;
  after(() => other.say('BagModel.answerTrade', player.role.id, true));
  expect(gd.trade.deal).toBeUndefined();

  after(() => other.say('BagModel.askForTrade', player.role.id));
  expect(me.texts).toContain('路人甲想和你交易');
  after(() => me.tap('接 受'));
  const trade = uim.getUI<TradePop>(UIType.trade) as TradePop;
  const iron = Object.values(gd.bag.bagDic).find(({ itemId }) => itemId === IRON);
  const potion = bagOf(other.player).find(({ itemId }) => itemId === 3001);
  const [had, gold, potions] = [gd.bag.getCount(IRON), gd.bag.gold, gd.bag.getCount(3001)];
  after(() => bag.offer(iron?.lid, IRON, 7));
  after(() => other.say('BagModel.offer', potion?.lid, 3001, 4));
  after(() => me.tap(trade.btn_money));
  after(() => {
    const money = uim.getUI<TradeMoneyAlert>(UIType.tradeMoney) as TradeMoneyAlert;
    money.count.txt_input.type('500');
    me.tap(money.btn_agree);
  });
  after(() => me.tap(trade.btn_lock));
  after(() => other.say('BagModel.lockOffer', true));
  expect(trade.btn_agree.enabled).toBe(true);
  after(() => other.say('BagModel.agree'));
  me.find('已确认');
  // She takes a potion back at the last moment.
  after(() => other.say('BagModel.lockOffer', false));
  after(() => other.say('BagModel.offer', potion?.lid, 3001, 3));
  expect([trade.btn_agree.enabled, gd.trade.deal?.locked]).toEqual([false, false]);
  me.find('交易物品有变化，请重新确认');
  after(() => me.tap(trade.btn_lock));
  after(() => other.say('BagModel.lockOffer', true));
  after(() => me.tap(trade.btn_agree));
  expect(gd.bag.getCount(IRON)).toBe(had);
  after(() => other.say('BagModel.agree'));
  expect([gd.bag.getCount(IRON), gd.bag.gold, gd.bag.getCount(3001), theirs(IRON)]).toEqual([had - 7, gold - 500, potions + 3, 7]);

  after(() => bag.askForTrade(other.player.role.id));
  after(() => other.say('BagModel.answerTrade', player.role.id, true));
  after(() => bag.offer(iron?.lid, IRON, 7));
  other.leave();
  after(() => bag.lockOffer(true));
  expect([gd.trade.deal, gd.bag.getCount(IRON)]).toEqual([undefined, had - 7]);
});

test('the mouse lays down what it drags, not what was clicked before; a broken trade gives everything back at once', () => {
  const me = new Client();
  me.capability.mobileUI = false;
  const player = me.enterVeteran();
  me.wait(300);
  const { dragManager, gd, uim, net } = me.game;
  const other = me.meet('路人甲');
  other.say('BagModel.askForTrade', player.role.id);
  net.BagModel.ins().answerTrade(other.player.role.id, true);
  me.wait(300);
  const [trade, bag] = [uim.getUI<TradePop>(UIType.trade), uim.getUI<BagPop>(UIType.bag)] as [TradePop, BagPop];
  const cells = bag.itemList.items.source.flatMap((item, at) => {
    const isFree = item?.itemId && item.count === 1 && !item.bind && !me.game.cm.item[item.itemId]?.[14];
    return isFree ? [bag.itemList.row(at) as Renderer<{ itemId: number; lid: Long }>] : [];
  });
  const [clicked, dragged] = cells as [(typeof cells)[0], (typeof cells)[0]];
  const { itemId, lid } = dragged.data;
  me.tap(clicked);
  me.wait(600);
  const [from, to] = [dragged, trade.itemList1.row(0) as Renderer].map((cell) => cell.toGlobal({ x: 30, y: 30 }));
  me.drag(dragged, (to?.x ?? 0) - (from?.x ?? 0), (to?.y ?? 0) - (from?.y ?? 0), 100);
  me.wait(300);
  const offered = () => Object.values(gd.bag.myTradeItemByLid).map((one) => one.itemId);
  expect(offered()).toEqual([itemId]);
  me.tap(trade.itemList1.row(0) as Renderer);
  me.wait(600);
  expect([offered(), dragManager._touchStatus]).toEqual([[], false]);
  gd.bag.sendReqTradeItem(lid, itemId, 1);
  me.wait(300);
  const shown = () => bag.itemList.items.source.filter((one) => one?.itemId).length;
  const left = shown();
  // The page is loaded anew: she sits at the same table.
  player.game.enter(other.player);
  expect(other.heard(10030).at(-1)).toMatchObject({ uid: player.role.id, itemList: [{ itemId }] });
  other.say('BagModel.leaveTrade');
  me.wait(300);
  expect(shown()).toBe(left + 1);
});

test('a piece that has changed since it was shown does not change hands', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const other = me.meet('路人甲');
  me.wait(300);
  const { gd, net } = me.game;
  net.BagModel.ins().askForTrade(other.player.role.id);
  me.wait(100);
  other.say('BagModel.answerTrade', player.role.id, true);
  me.wait(100);
  const piece = Object.values(gd.bag.bagDic).find(({ itemId }) => itemId === IRON);
  gd.bag.sendReqTradeItem(piece?.lid, IRON, 3);
  me.wait(100);
  net.BagModel.ins().lockOffer(true);
  other.say('BagModel.lockOffer', true);
  me.wait(100);
  const stored = (player.role.parts.bag as { items: { lid: { equals(other: unknown): boolean }; bind?: boolean }[] }).items;
  Object.assign(stored.find(({ lid }) => lid.equals(piece?.lid)) ?? {}, { bind: true });
  other.say('BagModel.agree');
  net.BagModel.ins().agree();
  me.wait(200);
  expect(other.heard(10044)).toEqual([]);
  expect(other.heard(10019).at(-1)).toMatchObject({ locked: false, theirLocked: false });
  // It has left the table, and the trade goes on without it; but not into a full bag.
  expect(Object.values(gd.bag.myTradeItemByLid)).toEqual([]);
  const agree = () => {
    for (const request of ['lockOffer', 'agree'] as const) {
      other.say(`BagModel.${request}`, true);
      net.BagModel.ins()[request](true);
      me.wait(100);
    }
  };
  const sword = Object.values(gd.bag.bagDic).find(({ itemId, bind }) => !bind && (me.game.cm.item[itemId]?.[16] ?? 1) === 1);
  gd.bag.sendReqTradeItem(sword?.lid, sword?.itemId ?? 0, 1);
  me.wait(100);
  const theirs = other.player.role.parts.bag as { cells: number };
  const { cells } = theirs;
  theirs.cells = 0;
  agree();
  me.wait(1000);
  me.find('路人甲的背包已满，无法完成交易');
  expect([...other.heard(7001), ...other.heard(7002)]).toContain('路人甲的背包已满，无法完成交易');
  theirs.cells = cells;
  agree();
  expect(other.heard(10044)).toEqual([true]);
});
