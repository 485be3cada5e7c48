import { expect, test } from 'vitest';
import { recordOf, tellBattles } from '../../../sandbox/crossServer/records.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { RandomSkillBtn1 } from '../../homeui/keys/RandomSkillBtn1.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { KuafuCaptureStrongholdPop, KuafuQXZLPop, KuafuWzzbPop } from './battles.ts';
import type { DaKuafuPop } from './DaKuafuPop.ts';
import type { KuafuPanel } from './KuafuPanel.ts';
import type { KuafuWzzbRank } from './ranks.ts';

function start<Page>(tab: number, touch = true) {
  const me = new Client();
  me.capability.mobileUI = touch;
  const player = me.enterVeteran();
  me.wait(300);
  const page = (me.open<DaKuafuPop>(UIType.sharedServers, new UIData(undefined, 1, tab)).page as KuafuPanel).page as Page;
  me.wait(100);
  /** Whoever stands against the player falls. */
  const fell = () => {
    const person = player.game.world.person(player);
    for (const one of [...person.scene.people, ...person.scene.monsters]) {
      if (one.master === person) continue;
      one.lose(1e9, person);
      person.scene.bury([one], person);
    }
  };
  return { me, player, page, fell, ...me.game };
}

test('a contest is waited for, can be called off, is won and counts', () => {
  const { me, page, fell, gd } = start<KuafuWzzbPop>(1);
  me.tap(page.btn_drpp);
  me.wait(100);
  expect([gd.honourbattle.wzzbCountInfo?.matchState, page.btn_kspp.visible]).toEqual([1, false]);
  me.tap(page.btn_qxpp);
  me.wait(4000);
  expect([gd.honourbattle.wzzbCountInfo?.matchState, gd.arpgInst.cfgId]).toEqual([0, undefined]);

  me.tap(page.btn_drpp);
  me.wait(3500);
  expect(gd.arpgInst.cfgId).toBe(26001);
  const gold = gd.bag.getCount(1, { merge: true });
  fell();
  me.wait(2500);
  me.find('获得积分：30');
  expect(gd.bag.getCount(1, { merge: true })).toBeGreaterThan(gold);
  me.tap('确 定');
  me.wait(1500);
  expect([gd.arpgInst.cfgId, gd.honourbattle.wzzbCountInfo?.leftCount]).toEqual([undefined, 2]);
  me.find('胜场：1/1');
});

test('whoever is chosen in the ranking of the contest stays so when others overtake him', () => {
  const { me, player } = start(1);
  const window = me.open<KuafuWzzbRank>(UIType.contestRanks);
  const chosen = () => [window.list0.selectedItem?.roleName, window.txt_other.text, window.list0.selectedIndex];
  const name = window.list0.items.source[2]?.roleName ?? '';
  me.tap(window.list0.row(2) as never);
  expect(chosen()).toEqual([name, name, 2]);
  recordOf(player, 2).score = 1000;
  tellBattles(player);
  me.wait(100);
  expect(chosen()).toEqual([name, name, 3]);
});

test('against whom the guild fights agrees with its list of friends and foes', () => {
  const { me, player, page, gd } = start<KuafuQXZLPop>(3);
  me.tap(page.btn_pp);
  me.wait(4000);
  const { scene, guild } = player.game.world.person(player);
  const foes = [...scene.people].map((one) => String(one.guild?.id)).filter((id) => id !== String(guild?.id));
  expect([foes.length > 0, foes.every((id) => gd.union.unionWarList[id])]).toEqual([true, true]);
});

test('a stronghold is taken by standing on it once its guard has fallen; inside an instance nobody is matched', () => {
  const { me, player, page, fell, gd, uim } = start<KuafuCaptureStrongholdPop>(5);
  me.tap(page.btn_pp);
  me.wait(100);
  me.find('取消匹配');
  me.wait(3400);
  expect([gd.arpgInst.cfgId, gd.honourbattle.strongholdarr.map(({ belong }) => belong)]).toEqual([69001, [0, 0, 0, 0, 0]]);
  uim.hide(UIType.sharedServers);
  const inside = (me.open<DaKuafuPop>(UIType.sharedServers, new UIData(undefined, 1, 5)).page as KuafuPanel)
    .page as KuafuCaptureStrongholdPop;
  me.tap(inside.btn_pp);
  me.find('当前已在副本中,无法匹配！');
  uim.hide(UIType.sharedServers);
  me.open(UIType.mainScreen);
  const person = player.game.world.person(player);
  const owned = () => gd.honourbattle.strongholdarr.filter(({ belong }) => belong === 1).length;
  const bars = new Set<string>();
  for (let second = 0; second < 15 && !owned(); second++) {
    // Nobody else gets there.
    fell();
    Object.assign(person.spot, { x: 15, y: 14 });
    me.wait(1000);
    for (const text of me.texts) if (text === '占领中') bars.add(text);
  }
  expect([owned(), [...bars]]).toEqual([1, ['占领中']]);
  // Whoever leaves early has lost.
  me.game.net.DuplicateModel.ins().leave();
  me.wait(1500);
  me.find('获得积分：');
  expect(gd.honourbattle.qzjdpanelinfo).toMatchObject({ fights: 1, wins: 0, leftCount: 2 });
});

test('two who wait for a duel at the same time are matched with each other', () => {
  const { me, player, net } = start(1);
  const rival = me.meet('对手');
  net.GamepvpModel.ins().match(2);
  me.wait(1000);
  rival.say('GamepvpModel.match', 2);
  me.wait(2500);
  const { people } = player.game.world.person(player).scene;
  expect([...people].map((one) => one.player)).toEqual([player, rival.player]);
  // Who runs away leaves the victory to the other.
  rival.say('DuplicateModel.leave');
  me.wait(1500);
  me.find('获得积分：20');
  expect(rival.heard(126016)).toMatchObject([{ result: 0 }]);
});

test('whose connection is lost while she waits for a duel, fights none, and has it still', () => {
  const { me, player, net, gd } = start(1);
  const had = gd.honourbattle.wzzbCountInfo?.leftCount;
  net.GamepvpModel.ins().match(2);
  me.wait(200);
  me.game.netManager.disconnect();
  me.wait(5000);
  me.game.netManager.reconnect();
  me.wait(500);
  expect(player.game.world.person(player).scene.round).toBeUndefined();
  expect(gd.honourbattle.wzzbCountInfo).toMatchObject({ matchState: 0, leftCount: had });
});

test('others join the battle that runs: on the other side, and with its own clock', () => {
  const { me, player, net } = start(5);
  const late = me.meet('迟来客');
  net.GamepvpModel.ins().match(3);
  me.wait(10_000);
  late.say('GamepvpModel.match', 3);
  me.wait(4000);
  const [own, other] = [player, late.player].map((one) => one.game.world.person(one));
  if (!own || !other) throw new Error('somebody is missing');
  expect([other.scene === own.scene, own.scene.people.size, other.camp === own.camp]).toEqual([true, 8, false]);
  const { createTime = 0 } = (late.heard(71001).at(-1) ?? {}) as { createTime?: number };
  expect(createTime).toBe(me.game.gd.arpgInst.createTime);
  // The fallen stand up where their side comes in, and it takes none of their free revivals.
  other.lose(1e9, own);
  other.scene.bury([other], own);
  me.wait(2000);
  expect(other.dead).toBe(true);
  me.wait(4000);
  expect([other.dead, other.freeRevivals, late.heard(67018)]).toEqual([false, 3, []]);
  // Closing the game is no way round a defeat.
  late.leave();
  expect(late.player.role.parts.crossBattles).toMatchObject({ 3: { fights: 1, wins: 0 } });
});

test.each([
  ['on the island', 1, true],
  ['on the island, with a mouse,', 1, false],
  ['in a contest', 2, true],
  ['in a contest, with a mouse,', 2, false],
])('%s nobody begins under the buttons', (_, play, touch) => {
  const { me, player, emIns, mStage, gameSceneManager: scene, net } = start(0, touch);
  me.open(UIType.mainScreen);
  net.GamepvpModel.ins().match(play);
  me.wait(4000);
  if (me.texts.includes('无极真气')) me.tap('无极真气');
  me.wait(100);
  const foes = Object.values(emIns.getAllPlayer()).filter((one) => one.uid !== player.role.id.toString());
  expect(foes.length).toBeGreaterThan(0);
  for (const { x, y } of foes) {
    const breast = scene.root.toGlobal({ x, y: y - 50 });
    expect(mStage.boundary.hitTest(breast.x, breast.y) === scene.root, `${breast.x}, ${breast.y}`).toBe(true);
  }
});

test('on the island one of three blessings is chosen before anybody stirs', () => {
  const { me, player, gd, uim, net } = start(0);
  me.tap('开始匹配');
  me.open(UIType.mainScreen);
  me.wait(3600);
  expect(gd.arpgInst.cfgId).toBe(25001);
  const { scene, buffs, ready } = player.game.world.person(player);
  const waits = () => [gd.arpgInst.tiantiTimeOut, scene.round?.waits()];
  me.wait(5000);
  expect(waits()).toEqual([true, true]);
  me.tap('无极真气');
  me.wait(200);
  expect(uim.getUI(UIType.battleBlessing)).toBeFalsy();
  expect([...buffs.values()].map(({ until }) => until)).toEqual([scene.round?.until]);
  // It lends its skill, which nobody of the player's career learns, until the battle is left.
  buffs.clear();
  expect(waits()).toEqual([true, true]);
  me.wait(3000);
  expect(waits()).toEqual([false, false]);
  const lent = uim.getUI<RandomSkillBtn1>(UIType.lentSkill) as RandomSkillBtn1;
  // Whoever fights is busy now and then.
  for (let i = 0; i < 20 && !ready.has(lent.img_skill.mid); i++) {
    me.tap(lent.img_skill);
    me.wait(200);
  }
  const breaths = [...buffs.values()].filter(({ name }) => name === '无极真气');
  expect([breaths.length, ready.has(lent.img_skill.mid)]).toEqual([1, true]);
  net.DuplicateModel.ins().leave();
  me.wait(500);
  expect(uim.getUI(UIType.lentSkill)).toBeUndefined();
});
