import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Cosplay_zb } from './Cosplay_zb.ts';
import type { CosplayPop } from './CosplayPop.ts';
import type { FashionItem } from './FashionItem.ts';
import type { GMShenZhuang } from './GMShenZhuang.ts';
import type { HuijiNewPop } from './HuijiNewPop.ts';
import type { TitleCaoDialog } from './TitleCaoDialog.ts';
import type { TitleInfomation } from './TitleInfomation.ts';

function open(title?: number, touch = false) {
  const me = new Client();
  me.capability.mobileUI = touch;
  me.enterVeteran();
  me.wait(300);
  const window = me.open<CosplayPop>(UIType.wardrobe, new UIData(title));
  const press = (target: Parameters<typeof me.tap>[0]) => {
    me.tap(target);
    me.wait(100);
  };
  const turn = (tab: number) => press(window.tabButton(tab) as never);
  return { me, window, press, turn, ...me.game };
}

test.each([
  [undefined, 0],
  [1101, 0],
  [1141, 2],
  [1241, 5],
  [1301, 6],
  [1401, 7],
  [1501, 9],
  [1901, 10],
  [999_999, 0],
])('opened for %s it shows tab %i with that piece', (title, tab) => {
  const { window } = open(title);
  expect(window.currSelectRadioIndex).toBe(tab);
  const chosen = (window.page as Cosplay_zb).list_sz?.selectedItem?.config.id;
  if (title && tab !== 9 && title < 9999) expect(chosen).toBe(title);
});

test('a cloth is put on, seen by others, and taken off; the same piece stays chosen', () => {
  const { me, window, press, gd } = open(1102);
  const page = window.page as Cosplay_zb;
  const other = me.meet('路人甲');
  me.wait(100);
  expect(page.btn_put_take.label).toBe('升 级');
  press(page.btn_wear);
  expect([gd.player.fashionId, page.btn_put_take.label, page.btn_wear.label]).toEqual([1102, '升 级', '卸 下']);
  press(page.list_sz.row(2) as never);
  const id = page.list_sz.selectedItem?.config.id ?? 0;
  press(page.btn_put_take);
  expect([gd.player.fashionId, page.btn_put_take.label, page.list_sz.selectedIndex]).toEqual([id, '卸 下', 0]);
  expect(other.heard(67007).at(-1)).toMatchObject({ fashionType: 0, fashionId: id });
  press(page.btn_put_take);
  expect([gd.player.fashionId, page.btn_put_take.label, page.list_sz.selectedItem?.config.id]).toEqual([0, '装 备', id]);
});

test('a cloth that grows does so with the beasts that are felled in it, and its tip says how far', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { net } = me.game;
  const parts = player.role.parts as { wardrobe: { 1: { owned: object } }; growingClothes: object };
  Object.assign(parts.wardrobe[1].owned, { 101: { level: 1, timeout: 0 } });
  parts.growingClothes = { 1: { 1: 99 }, 2: {} };
  net.TitleModel.ins().wear(101, 1);
  me.wait(100);
  const person = player.game.world.person(player);
  const hare = person.scene.call(101, person.spot);
  Object.assign(hare?.life ?? {}, { hp: 0 });
  hare?.fell(person);
  me.wait(300);
  me.tap((me.open<CosplayPop>(UIType.wardrobe, new UIData(101)).page as Cosplay_zb).group_buff);
  me.wait(100);
  me.find('已猎杀100只');
});

test('from a mount that one lacks it is one tap to where it is sold', () => {
  const { me, window, press } = open(1902);
  const page = window.page as Cosplay_zb;
  press(page.btn_put_take);
  expect([page.btn_put_take.label, me.texts.includes('购 买')]).toEqual(['获 取', true]);
});

test('the sum of all attributes follows what is raised beside it', () => {
  const { window, press, uim } = open(1102);
  const page = window.page as Cosplay_zb;
  press(page.btn_attr);
  const sum = () => (uim.getUI(UIType.wardrobeAttributes) as TitleInfomation).txt_attr1.text;
  const before = sum();
  press(page.btn_put_take);
  expect([before, sum()].map((text) => text.split('：').at(-1))).toEqual(['8080', '8400']);
});

test.each([true, false])('with every slot taken, a title goes where the player wants it (touch: %s)', (touch) => {
  const { me, window, press, turn, gd, uim } = open(undefined, touch);
  turn(7);
  const page = window.page as Cosplay_zb;
  const slots = () => Object.fromEntries(Object.values(gd.fame.onTitleDic).map(({ index, titleId }) => [index, titleId]));
  const choose = (title: number) =>
    press(page.list_sz.row(page.list_sz.items.source.findIndex(({ config }) => config.id === title)) as never);
  expect([slots(), page.btn_put_take.label, page.btn_th.visible]).toEqual([{ 1: 1401 }, '卸 下', false]);

  press(page.grp_cao0);
  for (const level of [4, 5]) {
    press((uim.getUI(UIType.titleSlots) as TitleCaoDialog).btn);
    expect(gd.fame.titleCaoLv).toBe(level);
  }
  uim.hide(UIType.titleSlots);
  choose(1402);
  press(page.btn_put_take);
  expect(slots()).toEqual({ 1: 1401, 2: 1402 });
  choose(1403);
  expect(page.btn_th.visible).toBe(true);
  press(page.btn_th);
  expect(me.texts).toEqual(expect.arrayContaining(['替换1称号', '替换2称号']));
  me.pointer('pointerdown', 5, 5);
  expect(me.texts).not.toContain('替换2称号');
  press(page.btn_th);
  press('替换2称号');
  expect(slots()).toEqual({ 1: 1401, 2: 1403 });
  choose(1401);
  press(page.btn_th);
  press('替换2称号');
  expect(slots()).toEqual({ 1: 1403, 2: 1401 });
});

test('a divine outfit and an emblem rise for what they cost, the hero by himself', () => {
  const { me, window, press, turn, gd, cm, uim, emIns } = open();
  turn(8);
  const outfit = window.page as GMShenZhuang;
  const stars = () => outfit.gp_star.items.source.filter((one) => one === 'sz_star_1').length;
  expect([outfit.txt_level.text, stars()]).toEqual(['十三星', 3]);
  press(outfit.btn_upgrade);
  expect([gd.gmsz.gmShenZhuangLevel[1], outfit.txt_level.text, stars()]).toEqual([14, '十四星', 4]);
  const told = outfit.txt_buff0.text;
  press(outfit.radio_1);
  press(outfit.radio_0);
  expect(told).toBe(outfit.txt_buff0.text);
  gd.gmsz.onGMSZUpgradeResult({ type: 1, level: Object.keys(cm.gmsz[1] ?? {}).length, objType: 1 });
  expect([outfit.btn_upgrade.visible, outfit.txt_maximum.visible]).toEqual([false, true]);

  press(outfit.radio_2);
  expect(me.texts).toContain('尚未提升');
  press(outfit.radio_1);
  press(outfit.btn_link);
  expect(uim.getUI(UIType.store)).toBeDefined();
  uim.hide(UIType.store);

  turn(9);
  const emblem = window.page as HuijiNewPop;
  press(emblem.btn_upgrade);
  expect(gd.fame.huijiLevel(1501, 1)).toBe(14);
  press(emblem.btn_put_take);
  expect(emblem.btn_put_take.label).toBe('卸 下');
  press(emblem.btn_put_take);
  expect(emblem.btn_put_take.label).toBe('装 备');

  press('英');
  expect([window.currSelectRadioIndex, window.heroType]).toEqual([0, 2]);
  // Not called out, she has no figure that could show it.
  turn(9);
  const hers = window.page as HuijiNewPop;
  press(hers.btn_put_take);
  expect([emIns.firstHero ?? null, hers.btn_put_take.label]).toEqual([null, '卸 下']);
});

test('a piece from the bag goes to the role that the player names, and the wardrobe opens on it', () => {
  const { me, window, gd, net, uim, press } = open();
  window.closeUI();
  const [row, item, title] = [203, 3109, 109];
  expect(me.game.cm.store[row]?.itemId).toBe(item);
  net.StoreModel.ins().buy(row, 1, 0);
  me.wait(100);
  const piece = Object.values(gd.bag.bagDic).find(({ itemId }) => itemId === item);
  gd.bag.sendReqUseItem(1, item, 0, piece?.lid);
  me.wait(100);
  press('英雄');
  me.wait(200);
  const opened = uim.getUI(UIType.wardrobe) as CosplayPop;
  expect([gd.hero.zuoqiId, opened.heroType, opened.currSelectRadioIndex]).toEqual([title, 2, 10]);
  expect((opened.page as Cosplay_zb).btn_put_take.label).toBe('卸 下');
});

test('a lent piece goes when its time is over, also while it is worn and looked at', () => {
  const LENT = 1901;
  const { me, window, press, gd } = open(LENT);
  const page = window.page as Cosplay_zb;
  const cell = page.list_sz.row(page.list_sz.selectedIndex) as FashionItem;
  expect([cell.img_outTime.visible, page.img_outTime.visible]).toEqual([true, true]);
  press(page.btn_put_take);
  expect(gd.player.zuoqiId).toBe(LENT);
  const life = () => me.game.emIns.firstPlayer?.fighterObject.maxHp ?? 0;
  const before = life();
  me.server?.clock.step(600_000);
  me.wait(1000);
  me.find('已到期');
  expect(before - life(), 'its life goes with it, and not with the next level').toBe(200);
  expect([gd.player.zuoqiId, gd.fame.titleDic[LENT], page.btn_put_take.label]).toEqual([0, undefined, '获 取']);
});
