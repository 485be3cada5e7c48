import { expect, test, vi } from 'vitest';
import { lairTeamEntering } from '../../../sandbox/answers/lairs.ts';
import { Client } from '../../../test/client.ts';
import type { NestData } from '../../data/NestData.ts';
import type { Long } from '../../net/Long.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { FightNestResultPop } from '../results/results.ts';
import type { NestPop, NestTeamDialog, NewNestPopC } from './NestPop.ts';

test('two players clear a lair together, and each is rewarded', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const other = me.meet('路人甲');
  other.player.role.level = 60;
  const { gd, uim } = me.game;
  const tap = (part: Parameters<typeof me.tap>[0]) => {
    me.tap(part);
    me.wait(150);
  };
  me.open(UIType.mainScreen);
  const page = me.open<NewNestPopC>(UIType.nests).page as unknown as NestPop;
  tap(page.btn_team);
  const dialog = uim.getUI(UIType.lairTeam) as NestTeamDialog;
  // Enter founds a team for whoever has none.
  me.game.mStage.key('keydown', { key: 'Enter', keyCode: 13, ctrlKey: false, shiftKey: false });
  me.wait(150);
  other.say('NestModel.join', gd.nest.teamData?.teamId);
  me.wait(50);
  expect(dialog.members.items.length).toBe(2);
  tap(dialog.btn_start);
  const { world } = player.game;
  const { scene } = world.person(player);
  expect(world.person(other.player).scene).toBe(scene);
  const [master] = scene.monsters;
  if (!master) throw new Error('the lair is empty');
  me.wait(200);
  expect(me.texts).toContain('枯骨巢');
  // Who has fallen meanwhile gets up for the result.
  scene.burn(world.person(other.player), master, 1e9);
  scene.burn(master, world.person(player), master.life.hp);
  me.wait(11_000);
  expect(world.person(other.player).dead).toBe(false);
  expect([gd.nest.rewardinfo, gd.nest.teamData, uim.getUI(UIType.lairResult) === undefined]).toEqual([1, undefined, false]);
  expect(other.heard(83016)).toHaveLength(1);
  tap((uim.getUI(UIType.lairResult) as FightNestResultPop).btn_go);
  expect(gd.arpgInst.cfgId).toBeUndefined();
});

test('whoever has no friends online finds mates within seconds: they make room for players, follow to the lair of her choice, and win with her', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.open(UIType.mainScreen);
  const { gd, uim } = me.game;
  const page = me.open<NewNestPopC>(UIType.nests).page as unknown as NestPop;
  const choose = (name: string) => {
    me.tap(name);
    me.tap(page.btn_team);
    me.wait(200);
  };
  choose('枯骨巢');
  me.find('独自一人难以取胜');
  // Somebody looks for company, too.
  me.wait(3000);
  me.tap('加 入');
  me.wait(8000);
  const members = () => gd.nest.teamData?.members.map((one) => one?.name) ?? [];
  expect([members().length, members()[0]]).toEqual([3, player.role.name]);
  const other = me.meet('路人甲');
  other.player.role.level = 60;
  other.say('NestModel.join', gd.nest.teamData?.teamId);
  me.wait(100);
  expect([members().length, members()[1]]).toEqual([3, '路人甲']);
  other.player.role.level = 10;
  me.game.net.NestModel.ins().found(6002);
  me.wait(100);
  me.read('路人甲尚不能进入该巢穴');
  other.leave();
  uim.hide(UIType.lairTeam);
  choose('石像巢');
  me.wait(8000);
  me.tap('开始挑战');
  me.wait(500);
  const { scene } = player.game.world.person(player);
  const [master] = scene.monsters;
  const mates = [...scene.people].filter((one) => one.player !== player);
  expect([gd.arpgInst.cfgId, master?.name, mates.length]).toEqual([6002, '石像巢主', 2]);
  for (const mate of mates) if (master) scene.burn(master, mate, master.life.hp);
  me.wait(11_000);
  expect([uim.has(UIType.lairResult), gd.nest.rewardinfo, gd.nest.teamData]).toEqual([true, 1, undefined]);
});

test('whoever founds a team for a lair has her friends asked along; strangers take the places that they leave', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.open(UIType.mainScreen);
  const friend = me.meet('同伴');
  friend.player.role.level = 60;
  friend.say('GroupModel.invite', player.role.id);
  me.wait(100);
  me.tap('同 意');
  me.wait(100);
  const members = () => (friend.heard(83006) as NonNullable<NestData['teamData']>[]).at(-1)?.members.map((one) => one?.name);
  friend.say('NestModel.found', 6001);
  me.read('同伴邀请您同去枯骨巢');
  // It comes again when the connection was lost: one question is enough.
  lairTeamEntering.run(player);
  me.wait(10_000);
  expect(members()).toEqual(['同伴']);
  me.tap('拒 绝');
  me.wait(100);
  expect(friend.heard(7001)).toContain(`${player.role.name}拒绝了同去巢穴的邀请`);
  expect(me.texts).not.toContain('拒 绝');
  me.wait(13_000);
  expect(members()).toHaveLength(3);

  // She changes her mind before there is an answer.
  for (const lair of [6001, 6002]) {
    friend.say('NestModel.found', lair);
    me.wait(100);
  }
  expect(me.texts.filter((text) => text.includes('邀请您同去'))).toEqual(['同伴邀请您同去石像巢']);
  me.tap('同 意');
  me.wait(100);
  expect(members()?.slice(0, 2)).toEqual(['同伴', player.role.name]);
  me.find('离开队伍');
});

test('in a lair with mates the master and the player are in sight, and everybody strikes', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { gd, net } = me.game;
  net.NestModel.ins().found(6002);
  me.wait(8000);
  net.NestModel.ins().start();
  me.wait(1000);
  gd.arpgInst.setAutoFight(1);
  const { scene, companions, spot } = player.game.world.person(player);
  const [master] = scene.monsters;
  if (!master) throw new Error('the lair is empty');
  const mates = [...scene.people].filter((one) => one.player !== player);
  me.wait(8000, 50);
  const strikes = vi.spyOn(scene, 'hurt');
  let hidden = 0;
  for (let i = 0; i < 100; i++) {
    me.wait(200, 50);
    const others = [...mates, ...companions].map((one) => one.spot);
    const isInFront = others.some(({ x, y }) => Math.abs(x - master.spot.x) <= 1 && y > master.spot.y && y <= master.spot.y + 3);
    const isOver = [...others, master.spot].some(({ x, y }) => x === spot.x && y <= spot.y && y >= spot.y - 3);
    if (isInFront || isOver) hidden++;
  }
  // Whoever follows him as he turns to another passes by.
  expect(hidden).toBeLessThan(50);
  for (const one of [master, ...mates, ...companions])
    expect(strikes.mock.calls.filter(([from]) => from === one).length).toBeGreaterThan(5);
});

test('until a friend fights too the master of a lair strikes harder', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { world } = player.game;
  me.game.net.NestModel.ins().found(6001);
  me.game.net.NestModel.ins().start();
  me.wait(200);
  const { player: friend } = me.meet('路人甲');
  const { scene } = world.person(player);
  const [master] = scene.monsters;
  if (!master) throw new Error('the lair is empty');
  world.travel(friend, { mapId: scene.map.id, ...scene.map.born }, scene);
  const strikes = vi.spyOn(scene, 'hurt');
  const struck = [player, friend].map((one) => {
    const person = world.person(one);
    Object.assign(person.spot, scene.freeNear(master.spot, 1));
    scene.burn(master, person, 1);
    strikes.mockClear();
    me.wait(6000);
    // Its own strike, which comes now and then, has more force.
    return Math.min(...strikes.mock.calls.flatMap(([from, , force]) => (from === master ? force : [])));
  });
  expect(struck[0]).toBeGreaterThan(2 * (struck[1] as number));
  // When nobody is left standing it is well again.
  for (const one of [player, friend]) scene.burn(world.person(one), master, 100_000_000);
  expect([world.person(player).dead, master.life.hp]).toEqual([true, master.most.hp]);
});

test('when the time of a lair is over its team is, too', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, net } = me.game;
  const found = () => {
    net.NestModel.ins().found(6001);
    me.wait(100);
    return gd.nest.teamData?.members.length;
  };
  expect(found()).toBe(1);
  net.NestModel.ins().start();
  me.wait(200);
  gd.arpgInst.setAutoFight();
  const { world } = player.game;
  const lair = world.person(player).scene;
  Object.assign(lair.monsters[0] ?? {}, { think: () => {} });
  me.wait(599_500);
  expect([gd.nest.teamData, world.person(player).scene === lair, gd.arpgInst.cfgId]).toEqual([undefined, false, undefined]);
  me.tap('确 定');
  expect(found()).toBe(1);
});

test('whoever wakes in town reads that the lair was lost; it can be tried again at once, and nobody sends the second try home before its time', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, net } = me.game;
  const start = () => {
    net.NestModel.ins().start();
    me.wait(200);
    gd.arpgInst.setAutoFight();
    return player.game.world.person(player).scene;
  };
  net.NestModel.ins().found(6001);
  const first = start();
  player.game.world.wake(player.game.world.person(player));
  me.read('这一次没能拿下');
  me.tap('确 定');
  me.wait(300_000);
  const second = start();
  expect([second.map.id, second === first]).toEqual([first.map.id, false]);
  Object.assign(second.monsters[0] ?? {}, { think: () => {} });
  me.wait(310_000);
  expect([player.game.world.person(player).scene === second, !!gd.nest.teamData]).toEqual([true, true]);
});

test('whoever loads the page anew is still in the team for a lair, and in that for the hunt', () => {
  const me = new Client();
  const { game } = me.enterVeteran();
  const other = me.meet('路人甲');
  other.player.role.level = 60;
  other.say('NestModel.found', 6001);
  other.say('WeektaskModel.found', 40001);
  game.enter(other.player);
  for (const told of [83006, 190006]) expect(other.heard(told)[1]).toEqual(other.heard(told)[0]);
});

test('whoever comes back too late sees that her teams and her trade are gone', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, net, netManager } = me.game;
  const other = me.meet('路人甲');
  net.NestModel.ins().found(6001);
  net.WeektaskModel.ins().found(40001);
  other.say('BagModel.askForTrade', player.role.id);
  net.BagModel.ins().answerTrade(other.player.role.id, true);
  me.wait(200);
  const held = () => [gd.nest.teamData, gd.weeklyBoss.myTeam, gd.trade.deal].filter(Boolean).length;
  expect(held()).toBe(3);
  netManager.disconnect();
  me.wait(61_000);
  netManager.reconnect();
  me.wait(500);
  expect(held()).toBe(0);
});

test('who leaves the game leaves the lair, the party and the trade; others go on', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, net } = me.game;
  const other = me.meet('路人甲');
  other.player.role.level = 60;
  other.say('NestModel.found', 6001);
  const [lair] = other.heard(83006) as { teamId: Long }[];
  net.NestModel.ins().join(lair?.teamId);
  other.say('GroupModel.invite', player.role.id);
  net.GroupModel.ins().accept(other.player.role.id);
  other.say('BagModel.askForTrade', player.role.id);
  net.BagModel.ins().answerTrade(other.player.role.id, true);
  me.wait(200);
  expect([gd.nest.teamData?.members.length, Object.keys(gd.group.teamMember).length, !!gd.trade.deal]).toEqual([2, 2, true]);
  other.leave();
  me.read('交易已中断');
  expect(gd.nest.teamData).toMatchObject({ leaderId: player.role.id, members: [{ name: player.role.name }] });
  expect([Object.keys(gd.group.teamMember).length, gd.trade.deal]).toEqual([1, undefined]);
});
