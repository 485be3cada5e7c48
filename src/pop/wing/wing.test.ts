import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { FashionFoot } from './FashionFoot.ts';
import type { LightRingPop } from './LightRingPop.ts';
import type { WingEquipPanel } from './WingEquipPanel.ts';
import type { WingPop } from './WingPop.ts';

const SAND = 93705;
function open<P>(tab: number, role = 1) {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const window = me.open<WingPop>(UIType.formations, new UIData(undefined, tab, role));
  const press = (target: Parameters<typeof me.tap>[0], ms = 100) => {
    me.tap(target);
    me.wait(ms);
  };
  return { me, player, window, page: window.page as P, press, ...me.game };
}

test('steps fill a level; what runs by itself ends with the stage, or when the bag lacks something', () => {
  const { page, press, gd, me, player } = open<LightRingPop>(0);
  const { roleWing } = gd.wing;
  press(page.btn_sj);
  expect([roleWing.wingId, roleWing.count, page.progressBarTxt0.text]).toEqual([8013, 70, '70/160']);
  press(page.btn_yjsx);
  expect(page.btn_yjsx.label).toBe('停止升级');
  player.attempt(() => player.refuse('等级不足'));
  me.wait(50);
  expect(page.btn_yjsx.label).toBe('自动升级');
  press(page.btn_yjsx);
  press(page.btn_sj);
  me.wait(20_000);
  expect([gd.wing.roleWing.wingId, page.btn_yjsx.label, page.txt_level.text]).toEqual([8017, '自动升级', '4阶']);

  const { items } = player.role.parts.bag as { items: { itemId: number; count: number }[] };
  for (const item of items) if (item.itemId === SAND) item.count = 7;
  press(page.btn_yjsx, 1000);
  expect([page.btn_yjsx.label, gd.wing.roleWing.count]).toEqual(['自动升级', 10]);
});

test('with a halo one chooses among the stages up to the own one, and others see it', () => {
  const { me, page, press, gd } = open<LightRingPop>(0);
  const other = me.meet('路人甲');
  me.wait(100);
  expect([page.btn_hh.selected, page.btn_left.visible, page.btn_right.visible]).toEqual([true, true, true]);
  press(page.btn_right);
  expect([page.btn_hh.visible, page.btn_right.visible]).toEqual([false, false]);
  for (const _ of [1, 2, 3]) press(page.btn_left);
  expect([page.btn_hh.selected, page.btn_left.visible]).toEqual([false, false]);
  press(page.btn_hh);
  expect([gd.wing.wingGroup, page.btn_hh.selected]).toEqual([1, true]);
  expect(other.heard(67008).at(-1)).toMatchObject({ wing: gd.wing.roleWing.illusionId });
  press(page.btn_hh);
  expect([gd.wing.wingGroup, gd.wing.roleWing.illusionId]).toEqual([3, 8013]);

  // The server soon repeats what has changed; the page stays where it was turned to.
  press(page.btn_sj);
  press(page.btn_left);
  me.wait(31_000, 100);
  expect(page.btn_hh.selected).toBe(false);
});

test('footprints belong to player and hero each, and make suits with the formation', () => {
  const { me, window, page, press, gd } = open<FashionFoot>(2);
  press(page.img_suit);
  expect(page.grp_suitdesc.text).toMatch(/2级 {3}已激活[\s\S]*3级 {3}未激活/);
  press(page.rec_suit);
  expect(page.grp_suit.visible).toBe(false);
  press('英');
  expect([window.heroType, page.progressBarTxt0.text]).toEqual([2, '0/40']);
  press(page.btn_sj);
  expect([gd.foot.heroFoot.count, gd.foot.roleFoot.count]).toEqual([10, 30]);
  me.wait(100);
});

test('eyes of the formation: what is worn rises while level, condition and material allow it', () => {
  const { page, press, gd, me, player } = open<WingEquipPanel>(1);
  const level = (slot: number, role = 1) => gd.ronglian.levelOf(slot, role);
  me.wait(5000);
  expect([page.btn_yjsj.label, level(45), gd.angler.WingEquipUp]).toEqual(['自动升级', 4, true]);
  press(page.btn_sj);
  expect(level(45)).toBe(5);
  const bag = player.role.parts.bag as { items: { itemId: number; count: number }[] };
  press(page.btn_yjsj, 3000);
  const lacked = level(45);
  expect([page.btn_yjsj.label, lacked > 5, lacked < 10]).toEqual(['自动升级', true, true]);
  for (const item of bag.items) if (item.itemId === 92021) item.count = 900;
  press(page.btn_yjsj, 3000);
  expect([page.btn_yjsj.label, gd.ronglian.stepOf(45, 1).next === undefined || !gd.ronglian.canRise(45, 1)]).toEqual(['自动升级', true]);

  press(page.btn_yjsj, 50);
  press('英', 1000);
  expect([page.btn_yjsj.label, level(45, 2)]).toEqual(['自动升级', 0]);
  const [first] = page.equiplist.items.source;
  press(page.equiplist.row(0) as never, 100);
  press(page.equiplist.row(0) as never, 300);
  expect([!!first?.itemId, gd.hero.equipInfo[45]?.itemId ?? 0]).toEqual([true, 0]);
});

test('a whole set of eyes lets the combined skill strike twice as hard now and then, as its key says', () => {
  const { me, gd, net, cm, uim } = open(1);
  uim.hide(UIType.formations);
  me.open(UIType.mainScreen);
  const wear = (slot: number, lid = Long.Zero) => {
    net.EquipModel.ins().wear(1, lid, slot);
    me.wait(300);
  };
  for (const { itemId, lid } of [...gd.bag.equipList]) {
    const slot = cm.item[itemId]?.[ItemCol.slot] ?? 0;
    if (slot === 69 || slot === 70) wear(slot, lid);
  }
  expect(me.texts).toContain('双倍LV.1');
  wear(70);
  expect(me.texts).toContain('合击');
});
