import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { letters } from '../../../sandbox/mail/letters.ts';
import { win } from '../../../sandbox/nationWar/evening.ts';
import { sampleTables } from '../../../sandbox/tables.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { Box } from '../../engine/box.ts';
import type { PopCommon } from '../../ui/PopCommon.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Player } from '../../world/Player.ts';
import type { BaomingPanel } from './BaomingPanel.ts';
import type { GuozhanPositionPop, GuozhanPositionRender } from './GuozhanPositionPop.ts';
import type { GuozhanRank } from './GuozhanRank.ts';

// Rounds of the war begin every ten minutes.
const MINUTE = 60_000;
const { guozhanRwd } = sampleTables();
beforeEach(() => {
  vi.useFakeTimers({ now: 200_000 * 10 * MINUTE + 1000, toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});
function start(minutes = 0) {
  vi.setSystemTime(Date.now() + minutes * MINUTE);
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game };
}

test('who signs up in time chooses a camp later, once and for all', () => {
  const { me, gd, emIns } = start(4.9);
  // The way into the war lies behind the sign-up.
  me.open(UIType.sharedServers, new UIData(undefined, 1, 6));
  const { page } = me.open<PopCommon>(UIType.warSignUp);
  me.tap((page as BaomingPanel).btn_bm);
  me.wait(100);
  me.find('已报名');
  me.wait(8000);
  // The open window follows the phases.
  me.find('您已报名');
  me.wait(MINUTE);
  me.game.uim.hide(UIType.warSignUp);
  me.find('择一国而战');
  me.game.uim.hide(UIType.sharedServers);
  me.open(UIType.mainScreen);
  // The card that asks goes; this stays until there is an answer.
  me.wait(20_000);
  me.tap(me.find('国战').parent as Box);
  me.wait(100);
  me.tap('加入');
  me.wait(100);
  me.tap('确 定');
  me.wait(100);
  expect([gd.guozhan.zhengyinNum, (emIns.firstPlayer as Player).playerObject.camp]).toEqual([1, 1]);
  expect(me.texts.filter((text) => text === '加入').length).toBe(6);
  me.tap(((me.game.uim.getUI(UIType.warSignUp) as PopCommon).page as BaomingPanel).btn_enter);
  me.wait(500);
  expect([gd.map.curMapId, !!me.game.uim.getUI(UIType.warSignUp)]).toEqual([8008, false]);
});

test('whoever belongs to no nation is led from the way into the war to the sign-up, which says when it begins', () => {
  const { me } = start(5.5);
  me.open(UIType.sharedServers, new UIData(undefined, 1, 6));
  me.wait(100);
  me.tap('进入国战');
  me.wait(100);
  const at = new Date(200_001 * 10 * MINUTE);
  me.find(`下一次报名将于${[at.getHours(), at.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':')}开始`);
  me.wait(4.6 * MINUTE);
  me.find('报名');
});

test('without a camp nobody gets in; in the war a felled keeper gives the city to the camp, its errands are rewarded', () => {
  const { me, player, gd, uim } = start();
  const other = me.meet('路人甲');
  other.say('CountryModel.enterWar');
  me.wait(100);
  expect(other.heard(7002)).toContain('请先报名并加入一个阵营');

  player.role.parts.nationWar = { attends: true, camp: 3, score: 0 };
  me.game.net.CountryModel.ins().enterWar();
  me.wait(500);
  expect([gd.map.curMapId, gd.arpgInst.fightModel]).toEqual([8008, 10]);
  me.open(UIType.warTasks);
  me.wait(100);
  me.find('齐国·夺下皇城');
  me.game.net.TaskModel.ins().accept(10302);
  me.wait(100);
  const person = player.game.world.person(player);
  // Soldiers of other nations defend it; to strike them down is merit and no crime.
  const soldiers = [...person.scene.people].filter((one) => one !== person);
  expect([soldiers.length, soldiers.filter((one) => person.mayHurt(one)).length]).toEqual([5, 5]);
  // Nobody plays them, so nobody finds them among those who could be friends.
  me.game.net.FriendModel.ins().search(soldiers[0]?.name);
  me.wait(50);
  expect(gd.friend.found).toEqual([]);
  soldiers[0]?.lose(1e9, person);
  person.scene.bury(soldiers, person);
  expect([player.role.parts.nationWar, person.judged]).toMatchObject([{ score: 20 }, '0 false']);
  const keeper = [...person.scene.monsters].find(({ name }) => name.includes('守将'));
  if (!keeper) throw new Error('nobody keeps the city');
  keeper.lose(1e9, person);
  person.scene.bury([keeper], person);
  me.wait(100);
  me.tap('领取奖励');
  me.wait(100);
  me.find('已完成：1次');
  uim.hide(UIType.warTasks);

  me.open(UIType.nationWar);
  me.wait(100);
  expect(gd.guozhan.cityInfoList.find(({ mapId }) => mapId === 8008)?.camp).toBe(3);
  me.tap('国家排行');
  me.wait(400);
  me.find('收 起');
  uim.hide(UIType.nationWar);
  // The one who has won most is emperor, and may appoint others.
  me.open(UIType.nationWar, new UIData(undefined, 1));
  me.wait(200);
  me.find(`皇帝：${gd.player.roleName}`);
  me.tap('任 命');
  me.find('任命御史');
  const given = gd.guozhan.myCampList.find(({ po }) => po === 6);
  if (!given) throw new Error('all have an office');
  me.game.net.CountryModel.ins().appoint(given.rid, 4);
  me.wait(100);
  expect(me.texts).not.toContain('任命御史');
  me.find(given.na);
  me.tap('领取奖励');
  me.wait(100);
  me.find('已领取');

  // What is half written or looked at stays, whatever is told meanwhile.
  const { page } = uim.getUI<PopCommon>(UIType.nationWar) as PopCommon;
  const { txt_gg, grp_gg } = page as GuozhanPositionPop;
  me.tap(txt_gg);
  txt_gg.type('明日辰时');
  me.game.net.CountryModel.ins().askCamp();
  me.wait(100);
  expect(txt_gg.text).toBe('明日辰时');
  me.tap(grp_gg);
  me.wait(100);
  expect([grp_gg.visible, gd.guozhan.notice]).toEqual([false, '明日辰时']);
  const { ranks } = me.open<PopCommon>(UIType.nationWar, new UIData(undefined, 2)).page as GuozhanRank;
  me.wait(100);
  me.tap(ranks.row(1) as unknown as Box);
  const name = ranks.selectedItem?.name;
  me.game.net.CountryModel.ins().askRanking();
  me.wait(100);
  expect([ranks.selectedIndex, ranks.selectedItem?.name]).toEqual([1, name]);
});

test('only the emperor appoints', () => {
  const { me, player, gd } = start();
  player.role.parts.nationWar = { attends: true, camp: 3, score: 0 };
  const { page } = me.open<PopCommon>(UIType.nationWar, new UIData(undefined, 1));
  me.wait(200);
  expect(gd.guozhan.KingUid?.equals(gd.player.uid)).toBe(false);
  me.tap('任 命');
  me.tap(((page as GuozhanPositionPop).members.row(3) as GuozhanPositionRender).btn_pos);
  me.find('皇帝才有权任命！');
});

test('in the war the camp is in view: its mode, its tasks, the leaders that come, and who holds an office', () => {
  const { me, player, gd } = start();
  player.role.parts.nationWar = { attends: true, camp: 3, score: 0 };
  me.open(UIType.mainScreen);
  // A teleport is a way in, too.
  player.game.world.travel(player, { mapId: 8008, x: 32, y: 56 });
  me.wait(1000);
  expect(gd.arpgInst.fightModel).toBe(10);
  me.find('国家');
  me.find('距功勋计奖开始');
  me.tap('国战任务');
  me.wait(100);
  me.tap('接受任务');
  me.wait(100);
  me.game.uim.hide(UIType.warTasks);
  me.find('0/10');

  const [first] = Object.values(gd.guozhan.CallMonsterInfo);
  me.wait(3 * MINUTE);
  const [second, ...more] = Object.values(gd.guozhan.CallMonsterInfo);
  expect(more).toEqual([]);
  expect([second?.x, second?.y]).not.toEqual([first?.x, first?.y]);
  const person = player.game.world.person(player);
  const leader = [...person.scene.monsters].find(({ id }) => second?.mUid.equals(id));
  if (!leader) throw new Error('nobody was called');
  leader.lose(1e9, person);
  person.scene.bury([leader], person);
  me.wait(3000);
  expect(gd.guozhan.CallMonsterInfo).toEqual({});
  expect(player.role.parts.nationWar).toMatchObject({ score: 110 });

  me.open(UIType.warOfficers);
  me.wait(100);
  expect(me.texts.filter((text) => text === '皇帝').length).toBeGreaterThan(1);
  player.game.world.travel(player, { mapId: 1, x: 36, y: 40 });
  me.wait(200);
  expect(gd.arpgInst.fightModel).not.toBe(10);
  expect(me.texts).not.toContain('国战任务');
});

test('at nine in the evening the war is over: everybody reads who has won, is led out, and is paid by nation and merit', () => {
  vi.setSystemTime(new Date(2026, 2, 4, 20, 50));
  const { me, player, gd } = start();
  player.role.parts.nationWar = { attends: true, camp: 3, score: 5000 };
  const [idle, away] = [me.meet('路人甲'), me.meet('路人乙')];
  for (const { player: one } of [idle, away]) one.role.parts.nationWar = { attends: true, camp: 3, score: 0 };
  away.leave();
  const early = me.meet('路人丙');
  early.say('CountryModel.signUp');
  expect(early.heard(7002)).toEqual(['等级达到40级后可参加国战']);
  me.open(UIType.mainScreen);
  me.game.net.CountryModel.ins().enterWar();
  me.wait(500);
  idle.say('CountryModel.enterWar');
  // Whoever holds an office wears the sign of a general; others don't.
  const ownSigns = (idle.heard(67013) as { campType: number }[]).filter(({ campType }) => campType === 3);
  expect(ownSigns).toEqual([{ lid: player.role.id, campType: 3 }]);
  me.game.net.CountryModel.ins().appoint(idle.player.role.id, 4);
  me.wait(100);
  expect(idle.heard(67013).at(-1)).toEqual({ lid: idle.player.role.id, campType: 3 });
  win(player, 5000);
  me.wait(10 * MINUTE - 5000);
  const { world } = player.game;
  const fallen = world.person(idle.player);
  fallen.scene.burn(fallen, world.person(player), 1e9);
  expect(fallen.dead).toBe(true);
  me.wait(11_000);
  expect([gd.map.curMapId, fallen.scene.map.id].includes(8008)).toBe(false);
  expect(idle.heard(6008)).toContainEqual(['1004', '齐国']);
  const prizes = (one: typeof player) =>
    letters(one).list.flatMap(({ title, items }) => (title.startsWith('国战') ? [[title, items]] : []));
  const [country, first] = [guozhanRwd[1]?.[1]?.reward, guozhanRwd[2]?.[1]?.reward.split('|')[0]];
  expect(prizes(player)).toEqual([
    ['国战功勋奖励', first],
    ['国战国家奖励', country],
  ]);
  for (const one of [idle.player, away.player]) expect(prizes(one)).toEqual([['国战国家奖励', country]]);
});
