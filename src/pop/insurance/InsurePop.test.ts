import { afterEach, expect, test, vi } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { Long } from '../../net/Long.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { InsureEquipment } from './InsurePanel.ts';
import type { InsurePop } from './InsurePop.ts';

afterEach(() => vi.restoreAllMocks());

test('a worn piece is insured after a question, moves to the other list, and gives a part of its price back', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<InsurePop>(UIType.insurance).page as InsureEquipment;
  const charms = () => gd.bag.getCount(93403);
  const before = charms();
  const count = page.items.items.length;
  expect(page.btn_buy1.enabled).toBe(false);

  const lid = page.items.items.source[0]?.lid;
  me.tap(page.items.row(0) as never);
  for (const answer of ['取 消', '确 定']) {
    me.tap(page.btn_buy1);
    me.tap(answer);
    me.wait(200);
  }
  expect([gd.insure.isInsureEquip(lid as never), page.items.items.length, before - charms()]).toEqual([true, count - 1, 12]);

  me.tap(page.change_state);
  expect(page.items.items.source.map((piece) => [piece?.lid, piece?.param])).toEqual([[lid, '穿']]);
  me.tap(page.items.row(0) as never);
  me.tap(page.btn_buy1);
  me.tap('确 定');
  me.wait(200);
  expect([gd.insure.isInsureEquip(lid as never), before - charms()]).toEqual([false, 8]);
});

test('what one has chosen to insure next stays when the server tells again what is insured', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const page = me.open<InsurePop>(UIType.insurance).page as InsureEquipment;
  const lids = page.items.items.source.map((piece) => piece?.lid as Long);
  for (const lid of lids.slice(0, 2)) me.game.net.InsureequipModel.ins().insure(1, lid);
  me.wait(600);
  me.tap(page.items.row(1) as never);
  me.wait(31_000, 100);
  expect(page.items.selectedItem?.lid).toEqual(lids[3]);
});

test('an insured artifact says so', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const page = me.open<InsurePop>(UIType.insurance, new UIData(undefined, 1)).page as InsureEquipment;
  const lid = page.items.items.source[0]?.lid as Long;
  me.game.net.InsureequipModel.ins().insure(1, lid);
  me.wait(200);
  const artifact = Object.values(me.game.gd.player.equipInfo).find((piece) => piece.lid?.equals(lid));
  me.game.tipsManager.showTips(0, artifact);
  expect(me.texts.some((text) => text.startsWith('[神器投保]'))).toBe(true);
});

test('whoever falls in hell, of which she was warned, may lose a worn piece for a while; an insured one stays on, once', () => {
  const me = new Client();
  const server = me.enterVeteran();
  me.wait(300);
  const { gd, net, uim } = me.game;
  const person = () => server.game.world.person(server);
  const goThere = (answer: string) => {
    me.open(UIType.crossHub, new UIData(undefined, 14));
    me.wait(100);
    me.tap('立即前往');
    me.wait(400);
    me.find('在无间炼狱倒下，可能掉落一件穿戴中的装备，已投保的不会掉落。仍要前往？');
    me.tap(answer);
    me.wait(500);
    return person().scene.map.id;
  };
  const HELL = 71;
  expect([goThere('取 消'), goThere('确 定')]).toEqual([expect.not.toBeOneOf([HELL]), HELL]);
  me.open(UIType.worldMap);
  me.find('此地死亡可能掉落装备');
  uim.hide(UIType.worldMap);

  const weapon = () => gd.player.equipInfo[1];
  const before = { ...weapon() };
  const lid = before.lid as Long;
  const fall = () => {
    const { scene, life } = person();
    const [keeper] = scene.monsters;
    life.hp = 0;
    // Luck is against her, and chooses the first slot.
    const luck = vi.spyOn(Math, 'random').mockReturnValue(0);
    if (keeper) scene.bury([person()], keeper);
    luck.mockRestore();
    me.wait(200);
  };
  const rise = () => {
    net.MapModel.ins().revive(2);
    me.wait(200);
  };
  net.InsureequipModel.ins().insure(1, lid);
  me.wait(100);
  fall();
  me.find('已投保，没有掉落');
  expect([weapon()?.lid, gd.insure.isInsureEquip(lid)]).toEqual([lid, false]);
  rise();
  fall();
  me.find('掉落在无间炼狱');
  expect(weapon()).toBeUndefined();
  rise();
  net.MapModel.ins().pickUp(lid);
  me.wait(200);
  const { itemStarBean, extraType } = gd.bag.bagDic[lid.toString()] ?? {};
  expect([itemStarBean, extraType]).toEqual([before.itemStarBean, before.extraType]);
});
