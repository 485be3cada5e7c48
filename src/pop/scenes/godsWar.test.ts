import type { Container } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Client } from '../../../test/client.ts';
import type { MainUICtrlBase } from '../../homeui/MainUICtrlBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ShenMoTime } from '../godsWar/ShenMoTime.ts';

const MINUTE = 60_000;
const [BATTLEFIELD, TOWN, WAR] = [3, 1, 41001];
/** So long before a war begins. */
function start(before: number) {
  vi.setSystemTime(200_000 * 15 * MINUTE - before);
  const me = new Client();
  return { me, player: me.enterVeteran(), ...me.game };
}
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

test('a war is announced five minutes before, whatever is fought meanwhile; a tap on the countdown leads there', () => {
  const { me, gd, net } = start(5 * MINUTE + 500);
  const counts = () => me.texts.some((text) => text.startsWith('神魔大战即将开始'));
  me.wait(1000);
  const seen = [counts()];
  me.open(UIType.diceTower);
  me.tap('进入玲珑塔');
  me.wait(2000);
  seen.push(counts());
  net.DuplicateModel.ins().leave();
  me.wait(2000);
  seen.push(counts());
  expect(seen).toEqual([true, false, true]);
  me.tap('神魔大战即将开始');
  me.wait(3000);
  expect(gd.map.curMapId).toBe(BATTLEFIELD);
});

test('gods and demons: counted down, fought for points, and ended with a ranking and prizes', () => {
  const { me, player, gd, uim, net } = start(2000);
  const arrive = (mapId = BATTLEFIELD) => {
    player.game.world.travel(player, { mapId, x: 32, y: 50 });
    me.wait(500);
  };
  arrive();
  me.wait(3000);
  // Without a yes she stays on no side, and elsewhere the question is gone.
  expect([gd.arpgInst.fightModel, gd.arpgInst.cfgId, gd.arpgInst.shenmoMyGroup]).toEqual([0, undefined, 3]);
  arrive(TOWN);
  expect(me.texts).not.toContain('出 战');
  arrive();
  me.tap('出 战');
  me.wait(1000);
  const own = player.game.world.person(player);
  const { scene } = own;
  const foes = () => [...scene.people].filter((one) => one.camp !== own.camp && !one.dead);
  expect([gd.arpgInst.fightModel, gd.arpgInst.cfgId, scene.people.size, foes().length]).toEqual([10, WAR, 8, 4]);
  expect([!!uim.getUI(UIType.godsWarCountdown), foes().some((foe) => own.mayHurt(foe))]).toEqual([true, false]);

  // The picture that says it has begun stays, though the commander is named just then.
  const begun = () => uim.getUI<ShenMoTime>(UIType.godsWarCountdown)?.img_begun.visible;
  for (let i = 0; i < 1000 && !begun(); i++) me.wait(100);
  expect(begun()).toBe(true);
  me.wait(1000);
  expect(begun()).toBe(true);
  me.wait(2000);
  expect(begun()).toBeUndefined();
  const foe = foes().find(({ id }) => !gd.arpgInst.shenmobossId?.equals(id));
  if (!foe) throw new Error('no enemy is left');
  const before = gd.arpgInst.shenmoRank?.score ?? 0;
  foe.lose(1e9, own);
  scene.bury([foe], own);
  me.wait(50);
  expect(gd.arpgInst.shenmoRank?.score).toBe(before + 10);
  me.open(UIType.warPoints);
  me.find('击败敌方玩家');
  expect(me.texts.includes('击败魔族统帅')).toBe(gd.arpgInst.shenmoMyGroup !== 1);
  uim.hide(UIType.warPoints);

  own.lose(1e9, foe);
  scene.bury([own], foe);
  me.wait(3100);
  me.find(`您被${foe.name}击倒，2秒后在入场处复活`);

  Object.assign(scene.round ?? {}, { until: scene.game.now });
  me.wait(500);
  me.find('我的排名：第');
  uim.hide(UIType.warResult);
  // The map belongs to hunters again.
  me.wait(16_000);
  expect([gd.arpgInst.fightModel, gd.arpgInst.cfgId, scene.people.size]).toEqual([0, undefined, 1]);

  me.open(UIType.mainScreen);
  me.tap('退 出');
  me.wait(500);
  expect(gd.map.curMapId).toBe(TOWN);

  // Who comes while it is the hour for it fights, too, and may leave for another battle.
  arrive();
  me.tap('出 战');
  me.wait(200);
  expect(gd.arpgInst.cfgId).toBe(WAR);
  net.MapModel.ins().enter(418);
  me.wait(500);
  expect([gd.map.curMapId, gd.arpgInst.cfgId]).toEqual([418, 41801]);
  net.DuplicateModel.ins().leave();
  me.wait(500);
  // The way out leads to the town.
  expect(gd.arpgInst.cfgId).toBe(WAR);
  net.DuplicateModel.ins().leave();
  me.wait(500);
  expect([gd.map.curMapId, gd.arpgInst.cfgId]).toEqual([TOWN, undefined]);
});

test('whoever says no hunts on in peace while others fight, and reads no ranking', () => {
  const { me, player, gd, uim } = start(-1000);
  player.game.world.travel(player, { mapId: BATTLEFIELD, x: 32, y: 50 });
  me.open(UIType.mainScreen);
  me.wait(500);
  me.find('倒计时:');
  me.tap('旁 观');
  me.wait(300);
  // She may think better of it as long as the war lasts.
  const icon = () => (uim.getUI(UIType.mainScreen) as MainUICtrlBase).luoyanchanIcon;
  me.tap(icon() as Container);
  me.tap('旁 观');
  me.wait(300);
  expect(icon()).toBeTruthy();
  const other = me.meet('路人甲');
  other.player.role.level = 80;
  other.player.game.world.travel(other.player, { mapId: BATTLEFIELD, x: 33, y: 50 });
  me.wait(100);
  other.say('ShenmoModel.join');
  const own = player.game.world.person(player);
  const { round } = own.scene;
  me.wait(100_000);
  const fighters = [...own.scene.people].filter(({ colours }) => colours);
  const beast = own.scene.monsters.find((one) => !one.dead && !one.sheltered);
  expect([fighters.length, fighters.some((one) => one.mayHurt(own) || own.mayHurt(one)), beast && own.mayHurt(beast)]).toEqual([
    8,
    false,
    true,
  ]);
  Object.assign(round ?? {}, { until: player.game.now });
  me.wait(17_000);
  expect([uim.getUI(UIType.warResult), gd.arpgInst.cfgId, other.heard(194007).length, icon()]).toEqual([undefined, undefined, 1, null]);
});
