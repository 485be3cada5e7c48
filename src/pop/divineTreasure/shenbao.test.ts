import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { JunXianPop } from '../militaryRanks/JunXianPop.ts';
import type { ShenbaoPanel } from './ShenbaoPanel.ts';
import type { ShenbaoStore } from './ShenbaoStore.ts';

const veteran = () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  return me;
};

test('the treasure rises for the player, and the hero begins with his own', () => {
  const me = veteran();
  const { gd, cm } = me.game;
  const window = me.open<JunXianPop>(UIType.militaryRank, new UIData(undefined, 5));
  const page = window.page as ShenbaoPanel;
  expect([page.txt_jie.text + page.txt_xing.text, page.grp_star.items.source.filter((one) => one === 'shenb_s').length]).toEqual([
    '二阶三星',
    3,
  ]);
  const life = gd.player.attribute[1] ?? 0;
  me.tap(page.btn_buy);
  me.wait(100);
  expect([gd.shenbao.level, page.txt_xing.text, (gd.player.attribute[1] ?? 0) - life]).toEqual([14, '四星', 120]);

  me.tap('英');
  me.wait(50);
  expect([page.txt_jie.text + page.txt_xing.text, page.grp_star.items.source.includes('shenb_s')]).toEqual(['零阶零星', false]);
  me.tap(page.btn_buy);
  me.wait(100);
  expect([gd.shenbao.level, gd.shenbao.heroLevel]).toEqual([14, 1]);

  gd.shenbao.setInfo({ roleType: 2, level: Object.keys(cm.shenbao).length });
  expect(me.texts).toContain('已满级');
});

test('the shop offers the first pack that was not bought, beyond the own level the next', () => {
  const me = veteran();
  const shop = me.open<ShenbaoStore>(UIType.treasureShop);
  me.wait(50);
  const offers = [5, 10, 20].map(() => {
    const first = shop.list_reward.items.source[0]?.count;
    me.tap(shop.btn_get);
    me.wait(100);
    return first;
  });
  expect(offers).toEqual([20, 40, 60]);
  expect(shop.list_reward.items.source[0]?.count).toBe(60);
  // What comes in meanwhile can be spent.
  const owned = () => me.texts.find((text) => /\/\d+$/.test(text));
  const before = owned();
  me.game.net.UserModel.ins().command('item 2 9000');
  me.wait(100);
  expect(owned()).not.toBe(before);
});
