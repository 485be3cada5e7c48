import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import type { Renderer } from '../../kit/renderer.ts';
import type { BagPop } from './BagPop.ts';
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
    net.BagModel.ins().send13(other.role.id);
    me.wait(300);
    return uim.getUI<TradePop>(543) as TradePop;
  };
  const trade = ask();
  const bag = uim.getUI<BagPop>(541) as BagPop;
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
  twice(trade.itemList1.row(0));
  expect(offered()).toEqual([]);

  gd.bag.sendReqTradeItem(lid, IRON, 3);
  me.wait(200);
  expect(trade.btn_agree.enabled).toBe(false);
  me.tap(trade.btn_lock);
  me.wait(200);
  gd.bag.sendReqTradeItem(lid, IRON, 9);
  me.wait(200);
  expect(offered()).toEqual([[IRON, 3]]);
  me.tap(trade.btn_agree);
  me.wait(300);
  expect([gd.bag.getCount(IRON), gd.bag.getCount(3001), uim.getUI(543), offered()]).toEqual([iron - 3, potions + 5, undefined, []]);

  ask();
  uim.hide(541);
  me.wait(200);
  expect([uim.getUI(543), gd.trade.deal]).toEqual([undefined, undefined]);
});
