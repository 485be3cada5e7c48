import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { KuafuVoskPop } from '../crossServer/KuafuVoskPop.ts';
import type { FightResultPop } from '../results/results.ts';

const MINUTE = 60_000;
const GUARD = 1026;
const [PALACE, THRONE] = [22, { x: 32, y: 14 }];
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});
/** So long after a siege has begun. */
function start(after: number) {
  vi.setSystemTime(200_000 * 10 * MINUTE + after);
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game };
}

test('between two sieges the gate stays shut, and the button counts down', () => {
  const { me, gd, net } = start(7 * MINUTE);
  expect(gd.union.voskStartTime).toBe((200_000 * 10 * MINUTE + 10 * MINUTE) / 1000);
  net.MapModel.ins().enter(GUARD);
  me.wait(100);
  me.find('每10分钟一场');
});

test('who strikes down the statue may enter the palace, and who holds its throne is lord of the castle', () => {
  const { me, player, gd, net, uim, emIns } = start(1000);
  const before = gd.union.voskLeaderBean?.unionName;
  me.open(UIType.mainScreen);
  net.MapModel.ins().enter(GUARD);
  me.wait(1000);
  const own = player.game.world.person(player);
  const { scene } = own;
  expect([gd.map.curMapId, gd.arpgInst.fightModel, scene.people.size]).toEqual([1025, 2, 16]);

  player.game.world.travel(player, { mapId: scene.map.id, x: 32, y: 30 });
  me.wait(300);
  me.tap('石像未倒，宫门紧闭');
  me.wait(2500);
  expect([own.spot.y < 30, gd.arpgInst.autoFightType]).toEqual([true, 1]);
  gd.arpgInst.setAutoFight();
  const [statue] = scene.monsters;
  if (!statue) throw new Error('there is no statue');
  statue.lose(1e9, own);
  scene.bury([statue], own);
  me.wait(1100);
  me.find('宫门已开');
  // Beside the gatekeeper nobody hurts her, and while she talks she stays there, though she fights by herself.
  player.game.world.travel(player, { mapId: scene.map.id, x: 30, y: 25 });
  me.wait(500);
  const foe = [...scene.people].find((one) => own.mayHurt(one));
  const keeper = Object.values(emIns.getAllNpc()).find(({ npcObject }) => npcObject.config?.little === '宫门');
  if (!foe || !keeper) throw new Error('nobody is there');
  expect(foe.mayHurt(own)).toBe(false);
  gd.arpgInst.setAutoFight(1);
  gd.arpgInst.openNPCDialog(keeper);
  me.wait(3000);
  expect(own.spot).toMatchObject({ x: 30, y: 25 });
  me.tap('入宫');
  me.wait(500);
  expect([own.spot.y < PALACE, gd.arpgInst.autoFightType]).toEqual([true, 1]);
  // Everybody else is outside.
  me.wait(5000);
  expect(own.spot.y).toBeLessThan(PALACE);
  gd.arpgInst.setAutoFight();
  Object.assign(own.spot, THRONE);
  me.wait(12_000);
  expect([before, gd.union.voskLeaderBean?.unionName]).toEqual(['听雨楼', '青锋会']);

  scene.round?.score(own, 100);
  me.wait(1500);
  me.tap('领 取');
  me.wait(100);
  expect(gd.inst.voskScore?.hasReward).toEqual([1]);
  // When it stands again, everybody is put out.
  Object.assign(statue, { returns: scene.game.now });
  me.wait(1500);
  expect([statue.dead, own.spot.y > PALACE]).toEqual([false, true]);

  Object.assign(scene.round ?? {}, { until: scene.game.now });
  me.wait(1500);
  me.find('名次：');
  expect(gd.email.lettersOf(1)[0]).toMatchObject({ title: '城主宝箱', items: '3032#10' });
  expect(gd.chat.chatMsgDic[0]?.at(-1)?.content).toMatch(/青锋会.*行会在.*的带领下夺得了胜利/);
  me.tap((uim.getUI(UIType.fightResult) as FightResultPop).btn_go);
  me.tap('离 开');
  me.wait(500);
  expect([gd.map.curMapId, uim.getUI(UIType.fightResult)]).toEqual([2, undefined]);
  me.open(UIType.guild);
  me.tap('列表');
  me.wait(100);
  me.tap('攻城战史');
  me.wait(100);
  me.find('青锋会成为城主');
});

test('the castle of all servers has its page, which leads there at any time', () => {
  const { me, gd } = start(7 * MINUTE);
  const { scro } = me.open<KuafuVoskPop>(UIType.crossSiege);
  me.wait(100);
  me.find('当前城主：镇岳盟');
  expect(scro.maxV).toBe(0);
  me.tap('奖 励');
  me.find('积分达到');
  me.tap('前 往');
  me.wait(1000);
  expect(gd.map.curMapId).toBe(1027);
});
