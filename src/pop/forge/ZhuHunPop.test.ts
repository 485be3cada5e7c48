import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { PieceRow } from '../../controls/pieces/PieceRow.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ForgePop_sz } from './ForgePop_sz.ts';
import type { ForgePop_zh } from './ForgePop_zh.ts';
import type { StarArmBuild } from './StarArmBuild.ts';
import type { StarArmDisassemble } from './StarArmDisassemble.ts';
import type { ZhuHunPop } from './ZhuHunPop.ts';

function play(): Client {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(2000);
  return me;
}
function page<P>(me: Client, tab: number, role = 1): P {
  return me.open<ZhuHunPop>(UIType.casting, new UIData(undefined, tab, role)).page as never as P;
}

test("slots wake and are cast, the player's and the hero's; the piece worn there gets a new name", () => {
  const me = play();
  const { forge, player } = me.game.gd;
  const waking = page<ForgePop_zh>(me, 0);
  const attack = player.attribute[5] ?? 0;
  me.tap(waking.btn_up);
  me.wait(200);
  expect([forge.zhuHunData[1]?.level, (player.attribute[5] ?? 0) > attack, waking.txt_name.text]).toEqual([5, true, '武器　5级']);
  expect(me.texts).toContain('主角等级达到 80 可继续升级');

  const casting = page<ForgePop_sz>(me, 3);
  me.tap('灵铸·破军战甲');
  expect([casting.txt_name.text, casting.txt_attr0.text.split('\n').at(-1)]).toEqual(['衣服　1级', '装备基础属性　+0.5%']);
  // Lists name the pieces by the castings of whoever wears them.
  const isCast = () => {
    const { lists } = page<StarArmBuild>(me, 1, 2);
    return lists.items.source.some((_, at) => (lists.row(at) as PieceRow | undefined)?.txt_name.text.startsWith('灵铸'));
  };
  expect(isCast()).toBe(false);
  const hero = page<ForgePop_sz>(me, 3, 2);
  expect(hero.txt_attr0.text).toBe('暂无属性');
  me.tap(hero.btn_up);
  me.wait(200);
  expect(Object.values(forge.shenzhuDatahero).map((cast) => cast?.level)).toEqual([1]);
  expect(isCast()).toBe(true);
});

test('a star arm joins a piece of its slot and comes out again', () => {
  const me = play();
  const { gd } = me.game;
  const weapon = () => gd.bag.getStarArmId(gd.player.equipInfo[1]?.extraType, gd.player.equipInfo[1]?.extraValue);
  const building = page<StarArmBuild>(me, 1);
  expect([building.btn_act.enabled, building.lists.items.source[0]?.showRed]).toEqual([false, true]);
  me.tap('破军刀');
  expect(building.lists.items.source.map(({ itemId }) => itemId)).toEqual([2900101]);
  me.tap('天狼星刃');
  expect(me.texts).toContain('破军刀·天狼');
  me.tap(building.btn_act);
  me.wait(200);
  expect([weapon(), gd.bag.getCount(2900101, { merge: true }), building.btn_act.enabled]).toEqual([1, 0, false]);

  const bare = building.lists.items.source.findIndex(({ showRed }) => !showRed);
  me.tap(building.lists.row(bare) as never);
  me.wait(50);
  expect(me.texts).toContain('没有可以融合的星武');

  const splitting = page<StarArmDisassemble>(me, 2);
  me.wait(2000);
  expect(splitting.btn_act.enabled).toBe(false);
  me.tap(splitting.lists.row(0) as never);
  me.tap(splitting.btn_act);
  me.wait(200);
  expect([weapon(), gd.bag.getCount(2900101, { merge: true }), splitting.lists.items.length]).toEqual([0, 1, 0]);
});
