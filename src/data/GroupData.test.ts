import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  const other = me.meet('路人甲');
  const { gd, net } = me.game;
  const tap = (text: string) => {
    me.wait(100);
    me.tap(text);
    me.wait(100);
  };
  return { me, player, other, gd, net, tap, team: () => Object.values(gd.group.teamMember).map(({ name }) => name) };
}

test('an invitation is answered, the team talks among itself, and its members are spared', () => {
  const { me, player, other, gd, net, tap, team } = start();
  const stranger = me.meet('路人乙');
  const heard = () => other.heard(6004).length;
  other.say('GroupModel.invite', player.role.id);
  tap('同 意');
  expect(team().toSorted()).toEqual(['路人甲', player.role.name].toSorted());
  expect(gd.group.isCaptain).toBe(false);
  const before = heard();
  net.ChatModel.ins().say(gd.player.uid, 5, '跟我来', [], []);
  me.wait(200);
  expect([heard() - before, stranger.heard(6004).filter((line) => (line as { type: number }).type === 5).length]).toEqual([1, 0]);
  net.GroupModel.ins().remove(other.player.role.id);
  me.wait(200);
  expect(me.texts).toContain('只有队长才能操作');

  other.leave();
  me.wait(100);
  expect([team(), gd.group.isCaptain]).toEqual([[player.role.name], true]);
});

test('the captain is asked who may join; a guest who was not asked in stays outside', () => {
  const { me, player, other, net, tap, team } = start();
  net.GroupModel.ins().found();
  me.wait(100);
  other.say('GroupModel.accept', player.role.id);
  expect(team()).toEqual([player.role.name]);
  other.say('GroupModel.askToJoin', player.role.id);
  tap('同 意');
  expect(team()).toHaveLength(2);
  const third = me.meet('路人乙');
  third.say('GroupModel.askToJoin', player.role.id);
  me.wait(100);
  me.find('申请加入您的队伍');
  net.GroupModel.ins().leave();
  me.wait(100);
  expect(team()).toEqual([]);
  expect(me.texts.filter((text) => text.includes('申请加入您的队伍'))).toEqual([]);
});

test('whoever was invited once can be invited again, also by the same player', () => {
  const { me, player, other, gd, net, tap, team } = start();
  const invite = () => {
    other.say('GroupModel.invite', player.role.id);
    me.wait(100);
  };
  invite();
  tap('同 意');
  net.GroupModel.ins().leave();
  me.wait(100);
  invite();
  tap('拒 绝');
  expect(other.heard(7001).slice(-2)).toEqual(['邀请已发出', `${player.role.name}拒绝了组队邀请`]);
  invite();
  tap('同 意');
  expect([team().length, gd.group.invitations]).toEqual([2, []]);
});

test('nobody is asked any longer than the other waits', () => {
  const { me, player, other } = start();
  const third = me.meet('路人乙');
  for (const one of [other, third]) one.say('GroupModel.invite', player.role.id);
  me.wait(100);
  me.find('路人甲（1级）邀请您加入队伍');
  other.say('GroupModel.leave');
  me.wait(600);
  const asked = () => me.texts.filter((text) => text.includes('邀请您加入队伍'));
  expect([asked(), other.heard(7001).at(-1)]).toEqual([['路人乙（1级）邀请您加入队伍'], `您向${player.role.name}发出的请求已失效`]);
  me.wait(60_000);
  expect([asked(), third.heard(7001).at(-1)]).toEqual([[], `您向${player.role.name}发出的请求已失效`]);
});
