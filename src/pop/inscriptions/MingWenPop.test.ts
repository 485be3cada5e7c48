import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BagPop } from '../bag/BagPop.ts';
import type { MingWen } from './MingWen.ts';
import type { MingWenPop } from './MingWenPop.ts';
import type { MingWenQieGe } from './MingWenQieGe.ts';
import type { MingWenRecycle } from './MingWenRecycle.ts';

function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  return { me, gd: me.game.gd };
}
const HELMET = 4;

test('a hole is unlocked and takes an inscription; an equal one that would not work is asked about', () => {
  const { me, gd } = start();
  const page = me.open<MingWenPop>(UIType.inscriptions).page as MingWen;
  const holes = () => gd.player.equipInfo[HELMET]?.mingWenListBean;
  me.tap(page.lists.row(page.lists.items.source.findIndex(({ index }) => index === HELMET)) as never);
  me.tap(page.icon2);
  me.tap(page.upBtn);
  me.wait(200);
  expect([!!holes()?.mingwen3, gd.bag.getCount(93406), page.icon2.select.visible]).toEqual([true, 170, true]);

  me.tap(page.icon1);
  expect(page.itemList.selectedItem?.itemId).toBe(3201);
  for (const answer of ['取 消', '确 定']) {
    me.tap(page.upBtn);
    me.tap(answer);
    me.wait(200);
    expect(holes()?.mingwen2?.mingWenId ?? 0).toBe(answer === '取 消' ? 0 : 3201);
  }
  me.tap(page.icon2);
  const life = gd.player.attribute[1] ?? 0;
  me.tap(page.itemList.row(page.itemList.items.source.findIndex((one) => one?.itemId === 3204)) as never);
  // Loot changes no choice.
  me.game.net.UserModel.ins().command('item 3001 1');
  me.wait(100);
  me.tap(page.upBtn);
  me.wait(200);
  expect([holes()?.mingwen3?.mingWenId, (gd.player.attribute[1] ?? 0) - life, gd.bag.MingwenList.length]).toEqual([3204, 2000, 6]);
});

test('stones are cut by a line or by themselves, as long as there are any; cuts bring a reward', () => {
  const { me, gd } = start();
  const window = me.open<MingWenQieGe>(UIType.stoneCutting);
  me.wait(100);
  expect(window.txt_progress.text).toBe('切割次数 8/10');
  me.tap(window.btn_reward);
  me.wait(200);
  expect(gd.xunbao.stoneRecord).toEqual([3]);
  const stones = () => gd.bag.itemList.filter(({ itemId }) => itemId >= 93421 && itemId <= 93423).length;
  expect(stones()).toBe(5);
  me.drag(window.touch, 120, 60);
  me.wait(200);
  expect([stones(), gd.xunbao.stoneTime]).toEqual([4, 9]);
  me.tap(window.checkbox);
  me.wait(4000);
  expect([stones(), window.checkbox.selected, gd.xunbao.stoneTime]).toEqual([0, false, 13]);
});

test('a raw stone leads from the bag to where it is cut, and lies there ready', () => {
  const { me, gd } = start();
  const stone = gd.bag.itemList.find(({ itemId }) => itemId === 93422);
  me.game.net.BagModel.ins().move(stone?.lid as never, 0);
  me.wait(100);
  me.tap(me.open<BagPop>(UIType.bag).itemList.row(0) as never);
  me.wait(500);
  expect(me.texts.filter((text) => /使\s*用/.test(text))).toEqual(['使 用']);
  me.tap('使 用');
  me.wait(100);
  const window = me.game.uim.getUI(UIType.stoneCutting) as MingWenQieGe;
  expect(window.txt_name.text).toBe('紫纹原石');
  // An empty place.
  me.tap(window.right.row(2) as Container);
  expect(window.txt_name.text).toBe('紫纹原石');
});

test('inscriptions are recycled by quality, and one by one', () => {
  const { me, gd } = start();
  const window = me.open<MingWenRecycle>(UIType.inscriptionRecycling);
  me.tap(window.cbox1);
  me.tap(window.btn0);
  expect(Object.values(gd.mingwen.recycleListArr).map(({ mingWenId }) => mingWenId)).toEqual([3202]);
  const gold = gd.bag.getCount(1);
  me.tap(window.btn1);
  me.wait(200);
  expect([gd.bag.MingwenList.length, gd.bag.getCount(1) - gold, gd.mingwen.recycleListArr]).toEqual([7, 2000, {}]);
  me.tap(window.cbox0);
  me.tap(window.btn0);
  expect(Object.keys(gd.mingwen.recycleListArr)).toHaveLength(3);
});

test('inscriptions that are won are named', () => {
  const { me } = start();
  me.game.net.UserModel.ins().command('item 3202 2');
  me.read(`获得 ${me.game.cm.item[3202]?.[2]} *2`);
});
