import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { H5RightActiveCtrl } from '../../homeui/side/H5RightActiveCtrl.ts';
import type { PopCommon } from '../../ui/PopCommon.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { GoldBattleFieldPop } from '../lands/GoldBattleFieldPop.ts';
import type { H5WorldGardenCtrl } from './altar.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.open(UIType.mainScreen);
  me.wait(300);
  const panel = me.game.uim.getUI<H5RightActiveCtrl>(UIType.sidePanel) as H5RightActiveCtrl;
  const clear = () => {
    const person = player.game.world.person(player);
    for (const one of person.scene.monsters) one.lose(1e9, person);
    person.scene.bury(person.scene.monsters, person);
  };
  return { me, player, panel, clear, ...me.game };
}

test('a floor of the magic tower leads on to the next; who is not asked any more can stop it for ten seconds', () => {
  const { me, player, gd, cm, net, clear } = start();
  gd.boss.gmTreasureTips = true;
  net.DuplicateModel.ins().enter(37001);
  me.wait(500);
  const keys = gd.bag.getCount(3000845, { merge: true }) + 1;
  gd.store.commonBuy(cm.store[346] as never, 1);
  me.wait(200);
  me.find(`剩余魔塔密匙：${keys}`);
  clear();
  // The floor has today's welfare, which takes longer to be picked up.
  me.wait(4500);
  expect(gd.arpgInst.cfgId).toBe(37001);
  me.wait(1000);
  me.find('前往下一关需要消耗');
  me.tap('确 定');
  me.wait(500);
  expect([gd.arpgInst.cfgId, keys - gd.bag.getCount(3000845, { merge: true })]).toEqual([37002, 1]);
  gd.boss.gmTreasureTips = false;
  gd.arpgInst.setAutoFight(1);
  clear();
  me.wait(3500);
  me.find('7秒后前往魔塔三层');
  me.tap('停 止');
  me.wait(20_000);
  // What was felled does not come back while one still looks round.
  expect([gd.arpgInst.cfgId, player.game.world.person(player).scene.monsters.every(({ dead }) => dead)]).toEqual([37002, true]);
  me.tap('前往魔塔三层');
  me.wait(500);
  expect([gd.arpgInst.cfgId, gd.arpgInst.autoFightType]).toEqual([37003, 1]);
  gd.arpgInst.setAutoFight();
  clear();
  me.wait(9500);
  expect(gd.arpgInst.cfgId).toBe(37003);
  me.wait(1000);
  expect(gd.arpgInst.cfgId).toBe(37004);
});

test('a tap on what the escorts’ valley still brings opens the escorts', () => {
  const { me, player, panel, uim } = start();
  player.game.world.travel(player, { mapId: 5279, x: 22, y: 86 });
  me.wait(800);
  me.find('今日奖励次数');
  me.tap(panel);
  expect(uim.getUI(UIType.crossHub)).toBeDefined();
});

test('of players who may strike one is warned only where there are any, and not as a newcomer', () => {
  const { me, gd, net, emIns } = start();
  Object.assign(me.gameVars, { platform: 1 });
  const told = () => {
    gd.arpgInst.issafe = true;
    emIns.firstPlayer?.setPosition(15, 16);
    let warned = false;
    for (let i = 0; i < 20; i++) {
      me.wait(100);
      warned ||= me.texts.some((text) => text.includes('PK区域'));
    }
    me.wait(6000);
    return warned;
  };
  const before = [told()];
  gd.player.level = 29;
  before.push(told());
  gd.player.level = 80;
  net.DuplicateModel.ins().enter(37001);
  me.wait(500);
  expect([...before, told()]).toEqual([true, false, false]);
});

test('in a dark hall one sees who is there; help is called for from the guild', () => {
  const { me, panel, gd, net } = start();
  net.MapModel.ins().enter(4);
  me.wait(800);
  expect([panel.type, gd.map.curMapId]).toEqual([1035, 4]);
  me.find('幽冥狼魂');
  me.find(`1、${gd.player.roleName}`);
  me.tap('攻击首领');
  expect(gd.arpgInst.autoFightType).toBe(1);
});

test('at the altar a felled demon uses up a seal, and more are bought', () => {
  const { me, panel, clear, gd, uim } = start();
  me.open(UIType.crossHub, new UIData(undefined, 4));
  me.wait(200);
  me.find('封印值：3');
  me.tap('前往挑战');
  me.wait(800);
  expect([panel.type, gd.map.curMapId]).toEqual([1011, 11]);
  me.find('封印值 3');
  clear();
  me.wait(200);
  expect(gd.boss.goldBossNum).toBe(2);
  me.game.net.PlayModel.ins().leave();
  me.wait(800);
  uim.hide(UIType.crossHub);
  const hub = me.open<{ page: { page: GoldBattleFieldPop } } & PopCommon>(UIType.crossHub, new UIData(undefined, 4));
  me.wait(200);
  // Nothing else happens that would draw the page.
  me.wait(5000);
  for (const seals of [3, 4]) {
    me.tap(hub.page.page.btn_add);
    me.find('是否花费30灵符购买1点封印值');
    me.tap('确 定');
    me.wait(200);
    me.find(`封印值：${seals}`);
  }
});

test('the garden of all servers has seals of its own, and a list of its demons', () => {
  const { me, panel, player, gd, net, uim } = start();
  net.DuplicateModel.ins().enter(29001);
  me.wait(800);
  expect([panel.type, gd.map.curMapId, gd.boss.goldBossNum]).toEqual([29, 13, 3]);
  me.find('封印值 3');
  const person = player.game.world.person(player);
  const [demon] = person.scene.monsters;
  demon?.lose(1e9, person);
  person.scene.bury(person.scene.monsters, person);
  me.wait(300);
  expect([gd.boss.worldGardenBossNum, gd.boss.goldBossNum]).toEqual([2, 3]);
  me.tap((panel.scene.ui as H5WorldGardenCtrl).btn_bossInfo);
  me.wait(300);
  expect(uim.getUI(UIType.altarBosses)).toBeDefined();
  me.find('00:0');
  uim.hide(UIType.altarBosses);
  me.tap('离开');
  me.tap('确 定');
  me.wait(500);
  expect([gd.map.curMapId, gd.arpgInst.cfgId ?? 0]).toEqual([2, 0]);
});

test('in the gorge of all servers one sees when each of three bosses is back', () => {
  const { me, panel, clear, gd, net } = start();
  net.PlayModel.ins().enter(14);
  me.wait(800);
  expect([panel.type, gd.map.curMapId]).toEqual([1018, 14]);
  me.find('在场首领：3/3');
  clear();
  me.wait(1200);
  me.find('在场首领：0/3');
  me.tap('首领信息');
  me.wait(200);
  me.find('寒谷·霜翼');
  me.find('00:0');
});
