import { afterEach, expect, test, vi } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { Label } from '../../kit/label.ts';
import type { Renderer } from '../../kit/renderer.ts';
import type { Long } from '../../net/Long.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ForgePop } from './ForgePop.ts';
import type { ForgePop_jl } from './ForgePop_jl.ts';
import type { ForgePop_qh } from './ForgePop_qh.ts';
import type { ForgePopSoul } from './ForgePopSoul.ts';
import type { ForgePopXiLian } from './ForgePopXiLian.ts';
import type { NewCuilianPop } from './NewCuilianPop.ts';
import type { QStarBuyGailvAlert } from './QStarBuyGailvAlert.ts';
import type { QStarBuyNumAlert } from './QStarBuyNumAlert.ts';

const STAR_STONE = 92001;
const fate = (luck: number) => vi.spyOn(Math, 'random').mockReturnValue(luck);
afterEach(() => vi.restoreAllMocks());

function play(): Client {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  return me;
}
function page<P>(me: Client, tab: number, role = 1): P {
  return me.open<ForgePop>(UIType.forge, new UIData(undefined, tab, role)).page as never as P;
}

test('a star more or none, by luck that can be bought; what lacks is bought with it', () => {
  const me = play();
  const { gd, uim } = me.game;
  const forge = page<ForgePop_qh>(me, 0);
  const stars = () => gd.player.equipInfo[1]?.itemStarBean?.level;
  const attack = () => gd.player.attribute[5] ?? 0;
  const before = attack();
  const tryIt = (luck: number) => {
    fate(luck);
    me.tap(forge.upBtn);
    me.wait(200);
  };
  tryIt(0.99);
  expect([stars(), attack()]).toEqual([4, before]);
  tryIt(0.5);
  expect([stars(), forge.starList.items.source.filter((star) => star !== 'star_empty').length]).toEqual([5, 5]);
  expect(attack()).toBeGreaterThan(before);

  me.tap(forge.btn_add);
  me.wait(50);
  me.tap('+10%');
  me.tap((uim.getUI(UIType.starChance) as QStarBuyGailvAlert).btn_sure);
  expect(me.texts).toContain('成功率：86.5% +10%');
  tryIt(0.96);
  expect([stars(), gd.bag.QStarBuyGailvSelectNum]).toEqual([6, 0]);

  // The stones are gone: the next star asks whether to buy them.
  const stones = Object.values(gd.bag.bagDic).find((one) => one?.itemId === STAR_STONE);
  gd.bag.change({ action: 0, itemList: [], removedIdList: stones ? [stones.lid] : [] }, false);
  const diamonds = gd.bag.getCount(2, { merge: true });
  tryIt(0);
  expect([stars(), uim.getUI(UIType.starMaterial)?.inView]).toEqual([6, true]);
  me.tap((uim.getUI(UIType.starMaterial) as QStarBuyNumAlert).btn_sure);
  me.wait(200);
  expect([stars(), gd.bag.getCount(2, { merge: true }) <= diamonds]).toEqual([7, true]);
});

test('what is put on beside the forge stands there at once, for the player and for the hero', () => {
  const me = play();
  const { cm, gd, net } = me.game;
  const RING = 3;
  for (const [role, { uid }] of [[1, gd.player] as const, [2, gd.hero] as const])
    for (const tab of [0, 4, 7]) {
      const { lists } = page<ForgePop_qh>(me, tab, role);
      const lid = gd.bag.equipList.find(({ itemId }) => cm.item[itemId]?.[23] === RING)?.lid as Long;
      net.EquipModel.ins().wearFor(role, uid, RING, lid, false);
      me.wait(200);
      expect(lists.items.source.find(({ index }) => index === RING)?.lid).toEqual(lid);
    }
});

test('at its limit a piece says what would help', () => {
  const me = play();
  const forge = page<ForgePop_qh>(me, 0);
  const stuck = (itemStarBean: { level: number }, refineSoulLevel: number) => {
    Object.assign(forge.chosen ?? {}, { itemStarBean, refineSoulLevel });
    me.tap(forge.upBtn);
    me.wait(1000);
  };
  stuck({ level: 10 }, 0);
  expect(me.texts).toContain('提升炼魂等级可继续强星');
  forge.ckb_auto.change.emit(false);
  expect([forge.txt_full.text, forge.btn_add.visible, forge.txt_attr1.text]).toEqual(['提升炼魂等级可继续强星', false, '']);
  stuck({ level: 20 }, 4);
  expect(me.texts).toContain('当前强星已达上限');
});

test("refining a piece of the hero's leaves the player's alone, and has dots of its own", () => {
  const me = play();
  const { gd } = me.game;
  fate(0);
  const refining = page<ForgePop_jl>(me, 4, 2);
  me.tap(refining.upBtn);
  me.wait(200);
  const levels = [gd.player, gd.hero].map(({ equipInfo }) => equipInfo[1]?.jingLianLevel ?? 0);
  expect([levels, refining.txt_now.text, gd.angler.forgeRefineHero]).toEqual([[0, 1], '当前 +1', 1]);
  me.tap(refining.btn_temper);
  me.wait(50);
  expect(me.game.uim.getUI<NewCuilianPop>(UIType.tempering)?.page?.heroType).toBe(2);
});

test('refining, soul refining and washing improve the piece that is chosen, also one in the bag', () => {
  const me = play();
  const { gd } = me.game;
  const weapon = () => gd.player.equipInfo[1];
  fate(0);
  const refining = page<ForgePop_jl>(me, 4);
  me.tap(refining.upBtn);
  me.wait(200);
  expect([weapon()?.jingLianLevel, refining.txt_now.text]).toEqual([1, '当前 +1']);

  const souls = page<ForgePopSoul>(me, 7);
  me.tap(souls.btn_radio1);
  const { lid } = souls.chosen ?? {};
  me.tap(souls.list_cost.row(1) as never);
  expect(souls.txt_chance.text).toBe('成功率：90%');
  me.tap(souls.upBtn);
  me.wait(200);
  expect([gd.bag.bagDic[String(lid)]?.refineSoulLevel, gd.bag.getCount(92013, { merge: true })]).toEqual([1, 29]);

  // The answer is for the piece that was asked for, whichever is chosen by then.
  me.tap(souls.btn_radio0);
  me.tap(souls.upBtn);
  me.tap(souls.lists.row(1) as never);
  me.tap(souls.upBtn);
  me.wait(200);
  expect([weapon()?.refineSoulLevel, souls.chosen?.refineSoulLevel ?? 0]).toEqual([1, 0]);

  const washing = page<ForgePopXiLian>(me, 8);
  // A piece that was never washed calls.
  const calls = () => washing.lists.row(0)?.children.some((one) => 'name' in one && one.name === 'hint');
  expect(calls()).toBe(true);
  me.tap(washing.upBtn);
  me.wait(200);
  expect([weapon()?.jiPinBean, washing.btn_save.enabled]).toEqual([undefined, true]);
  me.tap(washing.btn_save);
  me.wait(200);
  expect([weapon()?.jiPinBean?.attributeType.length, washing.btn_save.enabled, calls()]).toEqual([8, false, false]);
  const lines = () =>
    washing.list_now.items.source.map((_, at) => (washing.list_now.row(at) as Renderer & { txt_attr: Label }).txt_attr.text);
  expect([lines().length, lines().includes('')]).toEqual([6, false]);
  // The upper end of a range alone.
  me.tap(washing.btn_radio1);
  me.tap(washing.lists.row(washing.lists.items.source.findIndex(({ jiPinBean }) => jiPinBean?.attributeType.join() === '5')) as never);
  expect(lines()).toEqual(['攻　　击：0-18']);
});
