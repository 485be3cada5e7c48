import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';

const MINUTE = 60_000;
const [BATTLEFIELD, TOWN] = [3, 1];
beforeEach(() => {
  // Six minutes before a war, and one before it is announced.
  vi.useFakeTimers({ now: 200_000 * 15 * MINUTE - 6 * MINUTE, toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

test('gods and demons: announced, counted down, fought for points, and ended with a ranking and prizes', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { gd, uim } = me.game;
  me.open(UIType.mainScreen);
  me.wait(MINUTE + 1000);
  me.find('跨服活动即将开始');
  player.game.world.travel(player, { mapId: BATTLEFIELD, x: 32, y: 50 });
  me.wait(1000);
  expect([gd.arpgInst.fightModel, gd.arpgInst.cfgId]).toEqual([0, undefined]);

  me.wait(5 * MINUTE);
  me.find('本场倒计时');
  expect(uim.getUI(UIType.godsWarCountdown)).toBeTruthy();
  const { scene } = player.game.world.person(player);
  const own = player.game.world.person(player);
  const foes = () => [...scene.people].filter((one) => one.camp !== own.camp);
  expect([gd.arpgInst.fightModel, scene.people.size, foes().length]).toEqual([10, 8, 4]);
  expect(foes().some((foe) => own.mayHurt(foe))).toBe(false);

  me.wait(1.5 * MINUTE);
  expect(foes().every((foe) => foe.dead || own.mayHurt(foe))).toBe(true);
  const commands = gd.arpgInst.shenmobossId;
  const foe = foes().find(({ id, dead }) => !dead && !commands?.equals(id));
  if (!foe) throw new Error('no enemy is left');
  const before = gd.arpgInst.shenmoRank?.score ?? 0;
  foe.lose(1e9, own);
  scene.bury([foe], own);
  me.wait(50);
  expect(gd.arpgInst.shenmoRank?.score).toBe(before + 10);
  me.open(UIType.warPoints);
  me.find('击败敌方玩家');
  uim.hide(UIType.warPoints);

  me.wait(4.5 * MINUTE);
  me.find('我的排名：第');
  uim.hide(UIType.warResult);
  // The map belongs to hunters again.
  me.wait(16_000);
  expect([gd.arpgInst.fightModel, gd.arpgInst.cfgId, scene.people.size]).toEqual([0, undefined, 1]);

  // Whoever comes later joins in, and the way out leads to the town.
  me.wait(9 * MINUTE);
  me.game.net.DuplicateModel.ins().send3();
  me.wait(500);
  expect([gd.map.curMapId, gd.arpgInst.cfgId]).toEqual([TOWN, undefined]);
  player.game.world.travel(player, { mapId: BATTLEFIELD, x: 32, y: 50 });
  me.wait(500);
  expect(gd.arpgInst.cfgId).toBe(41001);
});
