// What has begun, ended or happened while the connection was lost.
import { afterEach, expect, test, vi } from 'vitest';
import { letOut } from '../../sandbox/world/entering.ts';
import { Client } from '../../test/client.ts';
import type { Long } from '../net/Long.ts';
import { UIType } from '../ui/uiTypes.ts';

const ON_MAP = 8;
const [HERB, LOTUS, LEADER, WOLF, DRAUGHT] = [211, 93405, 111, 102, 3005];
const [DEAD, FREE] = [2, 0];
afterEach(() => void vi.useRealTimers());
function start(now = new Date(2030, 4, 8, 12, 2).getTime()) {
  vi.useFakeTimers({ now, toFake: ['Date'] });
  const me = new Client();
  const player = me.enterVeteran();
  me.game.gameStateManager.changeGameState(ON_MAP);
  me.wait(300);
  const { netManager, zorlGame, emIns, gd } = me.game;
  const { world } = player.game;
  const person = () => world.person(player);
  return {
    ...{ me, player, person, ...me.game },
    /** The connection is lost for so long. */
    lose(ms: number, meanwhile = () => {}) {
      netManager.disconnect();
      me.wait(100);
      meanwhile();
      me.wait(ms);
      zorlGame.connection.doReConnect();
      me.wait(2000);
    },
    fall() {
      const { scene, life } = person();
      const by = scene.monsters.find(({ beast }) => beast.look.id === WOLF) ?? scene.monsters[0];
      life.hp = 0;
      if (by) scene.bury([person()], by);
    },
    /** Beside the first of them, where nobody disturbs. */
    beside(monsterId: number) {
      const { scene } = person();
      for (const one of scene.monsters) one.busyUntil = Number.POSITIVE_INFINITY;
      const one = scene.monsters.find(({ beast, dead }) => beast.look.id === monsterId && !dead) as (typeof scene.monsters)[0];
      world.travel(player, { mapId: scene.map.id, ...scene.freeNear(one.spot, 1) });
      me.wait(500);
      const seen = () => emIns.getEntity(one.id.toString());
      const work = () => {
        const target = seen();
        if (target) emIns.firstPlayer?._entityAI?.workAt(target);
        for (let i = 0; i < 30 && !gd.arpgInst.miningTargetUid; i++) me.wait(50);
      };
      return { one, seen, work };
    },
  };
}

test('an instance was left: news come again', () => {
  const { me, player, lose, gd, net } = start();
  me.open(UIType.mainScreen);
  net.DuplicateModel.ins().enter(110048);
  me.wait(2000);
  lose(500, () => letOut(player));
  gd.goalVipData.initData([{ level: 20, isReceivePrize: 0, fakeVipGoalBean: [] }]);
  me.read('贵族等级提升', 90_000);
});
test('a war on a map of the world has ended', () => {
  const { me, player, person, lose, gd } = start(200_000 * 15 * 60_000 - 2000);
  me.open(UIType.mainScreen);
  player.game.world.travel(player, { mapId: 3, x: 32, y: 50 });
  me.wait(3500);
  me.tap('出 战');
  me.wait(1000);
  // Nobody reads of the leaders in a battle.
  expect([gd.arpgInst.cfgId, me.texts.includes('首 领')]).toEqual([41001, false]);
  lose(20_000, () => person().scene.round?.finish());
  expect([gd.map.curMapId, gd.arpgInst.cfgId]).toEqual([3, undefined]);
});

test('she has fallen while she gathered: she lies there', () => {
  const { me, beside, fall, emIns, gd, netManager } = start();
  beside(HERB).work();
  netManager.giveUp();
  me.wait(200);
  fall();
  me.wait(1500);
  expect([emIns.firstPlayer?.curFsm?.getState(), gd.arpgInst.miningTargetUid]).toEqual([DEAD, undefined]);
});
test('she has begun to gather: it comes, and she is free', () => {
  const { me, beside, emIns, gd, netManager } = start();
  const { work } = beside(HERB);
  const had = gd.bag.getCount(LOTUS, { merge: true });
  netManager.giveUp();
  work();
  me.wait(10_000);
  expect([emIns.firstPlayer?.curFsm?.getState(), gd.bag.getCount(LOTUS, { merge: true }) - had]).toEqual([FREE, 1]);
});
test.each([false, true])('a fallen leader can still be searched (begun before: %s)', (isBegun) => {
  const { me, beside, person, netManager } = start();
  const { one, seen, work } = beside(LEADER);
  one.lose(one.life.hp, person());
  person().scene.bury([one], person());
  me.wait(300);
  if (isBegun) work();
  netManager.giveUp();
  me.wait(1500);
  expect(seen()?.fighterObject.canSearchCorpse).toBe(true);
  if (!isBegun) work();
  me.wait(5000);
  expect([one.searcher, seen()?.fighterObject.canSearchCorpse]).toEqual([undefined, false]);
});

test('an insurance was used up: the piece can be insured again', () => {
  const { me, player, lose, fall, gd, net } = start();
  player.game.world.travel(player, { mapId: 71, x: 15, y: 22 });
  me.wait(500);
  const lid = gd.player.equipInfo[1]?.lid as Long;
  net.InsureequipModel.ins().insure(1, lid);
  me.wait(100);
  expect(gd.insure.isInsureEquip(lid)).toBe(true);
  lose(500, () => {
    const luck = vi.spyOn(Math, 'random').mockReturnValue(0);
    fall();
    luck.mockRestore();
  });
  expect(gd.insure.isInsureEquip(lid)).toBe(false);
});
test('what a dragon pattern keeps is kept on, as its icon says', () => {
  const { me, person, gd, net, netManager } = start();
  me.wait(62_000);
  const drink = () => {
    person().life.hp = 10;
    const { lid } = Object.values(gd.bag.bagDic).find(({ itemId }) => itemId === DRAUGHT) ?? {};
    const before = gd.bag.getCount(DRAUGHT);
    if (lid) net.BagModel.ins().use(1, DRAUGHT, lid, 0);
    me.wait(2000);
    return before - gd.bag.getCount(DRAUGHT);
  };
  expect(drink()).toBe(0);
  netManager.giveUp();
  me.wait(30_000);
  expect(gd.player.lwBuffStaticByItemid[DRAUGHT]?.endTime).toBeGreaterThan((gd.serv.servertime + me.game.clock.now) / 1000);
  expect(drink()).toBe(0);
});
test('she has gone through a portal: the journey goes on behind it', () => {
  const { me, person, gd, emIns, netManager } = start();
  gd.map.gotoStagePoint(36, 14, 1);
  for (let i = 0; i < 6000 && person().scene.map.id !== 1; i++) me.wait(1000 / 60);
  expect(gd.map.curMapId).toBe(2);
  netManager.giveUp();
  me.wait(20_000);
  expect([gd.map.curMapId, emIns.firstPlayer?.gameObject.gridX, emIns.firstPlayer?.gameObject.gridY]).toEqual([1, 36, 14]);
});
