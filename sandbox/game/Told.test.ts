// Whoever plays on must know as much as whoever comes back: what differs after a reconnect was told too late.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Client } from '../../test/client.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { bagState } from '../bag/Bag.ts';
import { guildsOf } from '../guilds/guilds.ts';
import { Told } from './Told.ts';

/** What may differ, by the name of any part of `gd`. */
const MAY_DIFFER = new Set([
  // The connection and its clock.
  'serv',
  // What stands on the map comes with the map.
  'arpgInst',
  // Handles of timers, numbers that the client gives by itself, red dots that are still to be worked out.
  ...['taskEnd', 'mapNpcId', 'checkFuncQueue', 'dicFuncIsInQueue', 'ifcheckAll', 'checkAllTime'],
  // Two messages mean different things by it, and nobody reads it.
  'equipBasePower',
  // Ends that the client reckons from a rest.
  ...['joinFrom', 'DaoJiShitime'],
]);
/** Each value that the client knows, by its path. */
function facts(known: unknown, path = 'gd', all = new Map<string, string>()): typeof all {
  if (typeof known !== 'object' || !known) return typeof known === 'function' ? all : all.set(path, String(known));
  for (const [key, value] of known instanceof Map ? known : Object.entries(known))
    if (!MAY_DIFFER.has(key)) facts(value, `${path}.${key}`, all);
  return all;
}

// The last minutes of a week.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2030, 4, 5, 23, 58), toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

test.each([['newcomer'], ['veteran']])('a %s who plays on misses nothing', (who) => {
  const me = new Client();
  const player = who === 'veteran' ? me.enterVeteran() : me.enter();
  const { gd, net, uim, zorlGame } = me.game;
  uim.show(202);
  const wait = (seconds: number) => me.wait(seconds * 1000, 100);
  const missed = () => {
    wait(31);
    const before = facts(gd);
    zorlGame.connection.doReConnect();
    wait(5);
    const after = facts(gd);
    const paths = [...new Set([...before.keys(), ...after.keys()])].filter((path) => before.get(path) !== after.get(path));
    return paths.map((path) => `${path}: ${before.get(path)}, then ${after.get(path)}`);
  };
  wait(5);
  const friend = me.meet('路人甲');
  net.FriendModel.ins().askToBeFriends(1, friend.player.role.id);
  wait(1);
  friend.say('FriendModel.answer', player.role.id, true);
  net.WeektaskModel.ins().accept(1);
  expect(missed()).toEqual([]);

  wait(120);
  expect(missed()).toEqual([]);

  friend.leave();
  for (let slot = 1; slot <= 10; slot++) net.EquipModel.ins().wear(1, null as never, slot);
  for (const gift of ['exp 1000000000', 'item 2 100000', 'pay 22081']) net.UserModel.ins().command(gift);
  expect(missed()).toEqual([]);
});

test('friends, guild and team are read as they are, whoever comes, grows or leaves', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { gd, net } = me.game;
  const friend = me.meet('路人甲');
  friend.player.role.level = 60;
  net.FriendModel.ins().askToBeFriends(1, friend.player.role.id);
  me.wait(100);
  friend.say('FriendModel.answer', player.role.id, true);
  friend.say('UnionModel.askToJoin', gd.union.unionInfo?.unionId);
  me.wait(100);
  net.UnionModel.ins().answerApplicant(friend.player.role.id, true);
  friend.say('GroupModel.found');
  friend.say('GroupModel.invite', player.role.id);
  me.wait(100);
  net.GroupModel.ins().accept(friend.player.role.id);
  me.wait(100);
  const seen = () => {
    me.wait(200);
    const { id } = friend.player.role;
    const known = gd.friend.friendList.find(({ uid }) => uid.equals(id));
    const member = gd.union.unionMemberList.find((one) => one.id.equals(id));
    return [known?.online, known?.level, member?.offlineTime.isZero(), member?.memberLevel, gd.group.teamMember[id.toString()]?.level];
  };
  expect(seen()).toEqual([true, 60, true, 60, 60]);
  friend.say('UserModel.command', 'exp 1000000000');
  const { level } = friend.player.role;
  expect(level).toBeGreaterThan(60);
  expect(seen()).toEqual([true, level, true, level, level]);
  friend.leave();
  expect(seen()).toEqual([false, level, false, level, undefined]);
});

test('who leaves a guild, founds another or ends it is known at once to all whom it concerns', () => {
  const me = new Client();
  me.enterVeteran();
  const { gd, net, zorlGame } = me.game;
  const [ally, member] = [me.meet('路人甲'), me.meet('路人乙')];
  for (const { player } of [ally, member]) {
    player.role.level = 60;
    bagState(player).coins[1] = 200_000;
  }
  const guild = ({ role }: typeof ally.player) => guildsOf(ally.player.game).find(({ members }) => members[0]?.id.equals(role.id))?.id;
  const own = gd.union.unionInfo?.unionId;
  const expectNothingLate = () => {
    me.wait(600, 100);
    const before = facts(gd.union);
    zorlGame.connection.doReConnect();
    me.wait(3000, 100);
    expect(before).toEqual(facts(gd.union));
  };
  for (const one of [ally, member]) one.say('UnionModel.askToJoin', own);
  ally.say('UnionModel.found', '竹林社', 1, 0, 1);
  expectNothingLate();
  expect(gd.union.unionApplyList).toHaveLength(2);
  ally.say('UnionModel.relate', own, 2);
  me.wait(100);
  net.UnionModel.ins().answerAlliance(guild(ally.player), true);
  net.UnionModel.ins().answerApplicant(member.player.role.id, true);
  me.wait(100);
  member.say('UnionModel.callForHelp', 10, gd.map.curMapId, 0, null);
  me.wait(100);
  expect([Object.keys(gd.union.unionAllianceList).length, gd.union.assistList.length]).toEqual([2, 1]);
  for (const one of [ally, member]) one.say('UnionModel.leave');
  expectNothingLate();
});

test('goals move with what they count', () => {
  const me = new Client();
  me.enterVeteran();
  const { gd } = me.game;
  me.wait(300);
  gd.activity.checkReqActivityData();
  me.wait(300);
  const counted = () => {
    const beans = Object.values(gd.activity.activitygroups).flatMap((group) =>
      Object.values(group ?? {}).flatMap((one) => one?.goalBean ?? []),
    );
    return beans.find((bean) => bean?.goalType === GoalType.power)?.now;
  };
  expect(counted()).toBe(gd.player.power);
  const before = gd.player.power;
  me.game.net.EquipModel.ins().wear(1, null as never, 1);
  me.wait(1000);
  expect(gd.player.power).toBeLessThan(before);
  expect(counted()).toBe(gd.player.power);
});

test('what an answer has told takes the place of what was known', () => {
  const told = new Told();
  const heard: number[] = [];
  const tell = (value: number) => {
    if (told.isNews(7, new Uint8Array([0, 7, value]))) heard.push(value);
  };
  const look = (value: number) => told.again(heard, () => tell(value));
  look(1);
  look(1);
  tell(2);
  look(1);
  look(1);
  expect(heard).toEqual([1, 2, 1]);
});
