// Leaders are found through the window, fall, and are back; what they leave is counted.
import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { FightNestResultPop } from '../results/results.ts';
import type { BossAnDianPop } from './BossAnDianPop.ts';
import type { BossChallengePop } from './BossChallengePop.ts';
import type { BossShouLingPop } from './BossShouLingPop.ts';
import type { PersonalBossPop } from './PersonalBossPop.ts';
import type { XuanShang } from './XuanShang.ts';

const start = () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const person = () => player.game.world.person(player);
  const fell = () => {
    const leader = person().scene.monsters.find(({ beast }) => beast.leads) as ReturnType<typeof person>['scene']['monsters'][number];
    leader.lose(leader.life.hp, person());
    leader.fell(person());
    me.wait(300);
    return leader;
  };
  const page = <P>(tab: number, mapId = 0) => {
    const { page } = me.open<BossChallengePop>(UIType.bosses, new UIData(undefined, tab, mapId));
    me.wait(200);
    return page as P;
  };
  return { me, player, person, fell, page, ...me.game };
};

test('a tap on its map leads to a leader, and into the fight with him', () => {
  const { me, person, page, gd, uim } = start();
  const leaders = page<BossShouLingPop>(0);
  me.find('2/2');
  // Of the next kind nothing is known yet.
  me.tap(leaders.kinds.row(1) as never);
  expect(me.texts.filter((text) => text.includes('NaN'))).toEqual([]);
  me.wait(200);
  me.tap(leaders.kinds.row(0) as never);
  me.wait(200);
  me.tap('战场·雪狼坡');
  me.wait(300);
  const { scene, spot } = person();
  const wolf = scene.monsters.find(({ name }) => name === '狼王·啸月');
  expect([scene.map.id, uim.getUI(UIType.bosses)]).toEqual([3, undefined]);
  expect(Math.abs((wolf?.spot.x ?? 0) - spot.x)).toBeLessThan(6);
  expect([gd.arpgInst.autoFightType, gd.arpgInst.findMonsterid]).toEqual([1, wolf?.beast.look.id]);
});

test('where two leaders live, their map tells how many are there, and leads to the one who is', () => {
  const { me, person, page, gd } = start();
  const [stone, bones] = [112, 113].map((id) => person().scene.monsters.find(({ beast }) => beast.look.id === id));
  stone?.lose(stone.life.hp, person());
  stone?.fell(person());
  const leaders = page<BossShouLingPop>(0);
  me.tap(leaders.kinds.row(1) as never);
  me.wait(200);
  me.find('1/2');
  me.tap('荒原·镇岳台');
  me.wait(10_000);
  expect(gd.arpgInst.findMonsterid).toBe(bones?.beast.look.id);
});

test('the leader of a dark hall takes one of the rewards, and whoever asked for it hears that it is back', () => {
  const { me, person, fell, page, gd, uim } = start();
  const halls = page<BossAnDianPop>(10, 5);
  expect(halls.txt_name.text).toBe('寒霜巨像');
  me.tap(halls.img_tx);
  me.tap(halls.img_pin);
  me.wait(200);
  expect([gd.boss.arpgBossSetDic[5], gd.xuanShang.andiantoparr]).toEqual([1, [5]]);
  me.tap(halls.btn_go);
  me.wait(300);
  expect(person().scene.map.id).toBe(5);
  fell();
  expect([gd.boss.arpgMapInfo[35]?.curNum, gd.boss.arpgBossInfoDic[5]?.dieState]).toEqual([2, 1]);
  me.game.net.PlayModel.ins().leave();
  me.wait(300);
  expect(person().scene.map.id).toBe(2);
  const again = page<BossAnDianPop>(10, 5);
  expect(again.txt_state.text).toMatch(/^00:0[45]:\d\d后复活$/);
  uim.hide(UIType.bosses);
  me.wait(302_000);
  me.find('寒霜巨像已复活');
  page(10, 5);
  me.find('生命:100%');
});

test('an instance is left to whoever is in it, and ends for who leaves the game', () => {
  const { me, player, person, fell, page, gd, net } = start();
  const bosses = page<PersonalBossPop>(8);
  me.tap(bosses.btn_go);
  me.wait(300);
  expect([gd.arpgInst.cfgId, gd.boss.dupCountData[43001], person().scene.monsters.length]).toEqual([43001, 1, 1]);
  fell();
  expect(person().scene.drops.size).toBeGreaterThan(3);
  net.DuplicateModel.ins().enter(43002);
  me.wait(200);
  expect(gd.boss.dupCountData[43002]).toBe(2);
  player.game.world.leave(player);
  player.game.world.enter(player);
  me.wait(300);
  expect([person().scene.map.id, gd.arpgInst.cfgId]).toEqual([2, undefined]);
});

test.each([
  [5, '5,15,4,2,1'],
  [11, '5,12,4,1'],
  [31, '2,2,2'],
])('who leads land %i leaves as much as its page shows, and the result tells all of it', (mapId, counts) => {
  const { me, fell, cm, net, uim } = start();
  if (mapId === 31) net.DeliverModel.ins().travel(61);
  else net.PlayModel.ins().enter(mapId);
  me.wait(300);
  fell();
  me.wait(12_000);
  const shown = (cm.mapPlay[mapId]?.showRewards ?? cm.bossTiaoZhan[8001]?.showReward ?? '')
    .split('&')
    .map((entry) => entry.split('#').map(Number));
  const { rewards } = uim.getUI<FightNestResultPop>(UIType.lairResult) as FightNestResultPop;
  const won = shown.flatMap(([itemId, count]) => (count ? rewards.items.source.find((cell) => cell?.itemId === itemId)?.count : []));
  expect(won.join()).toBe(counts);
});

/** The pet has brought all of one's own. */
function pickUp(person: ReturnType<ReturnType<typeof start>['person']>) {
  for (const { lid, owner } of [...person.scene.drops.values()]) if (owner.equals(person.id)) person.scene.drops.delete(lid.toString());
}
test('a fight with a personal boss brings what its page shows, says so, and leads out', () => {
  const { me, person, fell, page, gd, uim } = start();
  const bosses = page<PersonalBossPop>(8);
  const preview = bosses.rewards.items.source.map((cell) => cell?.itemId);
  const count = () => gd.bag.getCount(3042, { merge: true });
  const before = count();
  me.tap(bosses.btn_go);
  me.wait(300);
  fell();
  expect([preview.includes(3042), count() - before]).toEqual([true, 1]);
  me.wait(3000);
  expect(uim.getUI(UIType.lairResult)).toBeUndefined();
  pickUp(person());
  me.wait(1000);
  me.find('首领已经倒下，这是你的战利品');
  me.tap('离 开');
  me.wait(500);
  expect(person().scene.map.id).toBe(2);
});

test('a dark hall ends with a result too, at the latest ten seconds after the fight, which leaves nothing behind and leads out', () => {
  const { me, person, fell, gd, net } = start();
  net.MapModel.ins().enter(4);
  me.wait(300);
  const { beast } = fell();
  expect(beast.hp).toBeGreaterThan(300_000);
  const [first] = person().scene.drops.values();
  const count = () => gd.bag.getCount(first?.itemId ?? 0, { merge: true });
  const before = count();
  me.wait(10_500);
  me.find('首领已经倒下，这是你的战利品');
  expect([person().scene.drops.size, count()]).toEqual([0, expect.toSatisfy((now: number) => now > before)]);
  me.tap('离 开');
  me.wait(500);
  expect([gd.map.curMapId, person().scene.map.id]).toEqual([2, 2]);
});

test('a personal boss is completed at once for a price, after one question', () => {
  const { me, page, gd } = start();
  const bosses = page<PersonalBossPop>(8);
  const count = () => gd.boss.dupCountData[43001];
  gd.bag.emptyItemGridCount = 5;
  me.tap(bosses.btn_finish);
  me.wait(200);
  expect(count()).toBe(2);
  gd.bag.emptyItemGridCount = 60;
  me.tap(bosses.btn_finish);
  me.find('除挑战令外再消耗速胜符*1，立即完成挑战？');
  me.tap('确 定');
  me.wait(200);
  expect([count(), gd.bag.getCount(93902, { merge: true })]).toEqual([1, 2]);
});

test('who has felled both leaders of a bounty draws its reward, once', () => {
  const { me, page, gd } = start();
  const bounties = page<XuanShang>(11);
  const gold = gd.bag.getCount(1);
  me.tap(bounties.btn_draw);
  me.wait(200);
  expect([gd.bag.getCount(1) - gold, gd.xuanShang.allTypeData[1]?.hasDraw, gd.xuanShang.checkHint()]).toEqual([20000, true, false]);
});
