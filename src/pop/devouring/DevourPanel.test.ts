import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BagItemHandldeDialog } from '../bag/BagItemHandldeDialog.ts';
import type { BaoshiPop } from '../gems/BaoshiPop.ts';
import type { DevourPanel } from './DevourPanel.ts';

test('two taps put a thing in; devoured it becomes essence, and essence a level', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  const page = me.open<BaoshiPop>(UIType.gems, new UIData(null, 3)).page as DevourPanel;
  me.tap(page.btn_eat);
  expect(me.texts).toContain('请放入被吞噬的道具');
  const twice = (at: number) => {
    me.tap(page.bagList.row(at) as never);
    me.wait(100);
    me.tap(page.bagList.row(at) as never);
  };
  const at = (itemId: number) => page.bagList.items.source.findIndex((one) => one?.itemId === itemId && !one.showRect);
  const [potion, armour] = [3001, 2010105];
  twice(at(armour));
  expect(gd.devourdata.EatDevlist[armour]).toEqual({ itemId: armour, count: 1 });
  gd.devourdata.PutDevItem({ itemId: armour, count: 0 });
  twice(at(potion));
  me.wait(50);
  me.tap((uim.getUI(UIType.itemQuantity) as BagItemHandldeDialog).btn_agree);
  const put = gd.devourdata.EatDevlist[potion]?.count as number;
  expect(put).toBeGreaterThan(0);
  me.tap(page.btn_reward);
  me.wait(150);
  expect([page.Gr_Pre.visible, page.prelist.items.source[0]?.count]).toEqual([true, put]);

  const [essence, potions] = [gd.bag.getCount(93415), gd.bag.getCount(potion)];
  me.tap(page.btn_eat);
  expect(page.Gr_Pre.visible).toBe(false);
  me.wait(200);
  expect([gd.bag.getCount(93415) - essence, potions - gd.bag.getCount(potion), gd.devourdata.EatDevlist]).toEqual([put, put, {}]);
  uim.hide(UIType.devourResult);
  const level = gd.devourdata.Devourlv;
  me.tap(page.btn_back);
  me.tap(page.btn_up);
  me.wait(200);
  expect(gd.devourdata.Devourlv).toBe(level + 1);
});
