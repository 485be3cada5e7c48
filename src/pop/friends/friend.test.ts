import { expect, test } from 'vitest';
import { post } from '../../../sandbox/mail/letters.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { H5RightActiveCtrl } from '../../homeui/side/H5RightActiveCtrl.ts';
import type { H5TeamPopZdItem } from '../../homeui/side/H5TeamPopZd.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { FriendPop } from './FriendPop.ts';
import type { FriendPop_hy } from './FriendPop_hy.ts';
import type { BaoDian, Email } from './letters.ts';
import type { TeamPop_zd } from './TeamPop_zd.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const page = <P>(tab: number) => me.open<FriendPop>(UIType.social, new UIData(undefined, tab)).page as unknown as P;
  const tap = (part: Parameters<typeof me.tap>[0]) => {
    me.tap(part);
    me.wait(150);
  };
  return { me, player, page, tap, ...me.game };
}

test('two players become friends and stop being so', () => {
  const { me, player, page, tap, gd } = start();
  const other = me.meet('路人甲');
  const { friends, lists } = page<FriendPop_hy>(1);
  const ask = () => {
    other.say('FriendModel.askToBeFriends', 1, player.role.id);
    me.wait(50);
  };
  ask();
  me.game.net.FriendModel.ins().answer(other.player.role.id, false);
  me.wait(50);
  expect(other.heard(7001).at(-1)).toBe(`${player.role.name}拒绝了您的好友申请`);
  ask();
  me.open(UIType.friendRequests);
  expect(gd.friend.applyList[0]?.name).toBe('路人甲');
  me.game.mStage.key('keydown', { key: 'Enter', keyCode: 13, ctrlKey: false, shiftKey: false });
  me.wait(150);
  // Who is online comes first.
  expect((friends.items.source[0] as { name: string }).name).toBe('路人甲');
  me.game.uim.hide(UIType.friendRequests);
  expect(other.heard(7001).at(-1)).toBe(`${player.role.name}已成为您的好友`);
  tap(friends.row(0) as never);
  for (const name of ['查看信息', '删除好友', '邀请组队', '申请入队', '邀请入会', '拉黑']) expect(me.texts).toContain(name);
  tap('拉黑');
  me.find('拉黑后将解除好友关系');
  tap('确 定');
  expect([gd.friend.isInHeiMingDan(other.player.role.id), gd.friend.friendList.some(({ name }) => name === '路人甲')]).toEqual([
    true,
    false,
  ]);
  expect((other.heard(219002).at(-1) as { list: unknown[] }).list).toEqual([]);
  const { uid } = gd.player;
  for (const [ask, ...values] of [
    ['ChatModel.say', uid, 100, '在吗', [], []],
    ['GroupModel.invite', uid],
    ['BagModel.askForTrade', uid],
  ] as const) {
    other.say(ask, ...values);
    expect(other.heard(7002).at(-1)).toBe('对方已将您加入黑名单');
  }
  me.game.net.GroupModel.ins().invite(other.player.role.id);
  me.wait(200);
  me.find('对方在你的黑名单中');
  lists.select(4);
  me.wait(50);
  tap(friends.row(0) as never);
  expect(['删黑名单', '拉黑', '邀请组队', '私 聊'].map((name) => me.texts.includes(name))).toEqual([true, false, false, false]);
});

test('two players form a party; its captain sends one away', () => {
  const { me, player, page, tap, gd } = start();
  const other = me.meet('路人甲');
  const team = page<TeamPop_zd>(2);
  tap('创建队伍');
  other.say('GroupModel.askToJoin', player.role.id);
  me.wait(100);
  tap('同 意');
  expect(team.members.items.length).toBe(2);
  // The row beside the map: how she is, and what can be done with her.
  me.open(UIType.mainScreen);
  const panel = me.game.uim.getUI<H5RightActiveCtrl>(UIType.sidePanel) as H5RightActiveCtrl;
  const beside = panel.teampanel.members.row(1) as H5TeamPopZdItem;
  other.player.game.world.travel(other.player, { mapId: gd.map.curMapId, x: 40, y: 40 });
  Object.assign(other.player.game.world.person(other.player).life, { hp: 7 });
  other.player.game.world.person(other.player).tellLife();
  me.wait(600);
  expect([beside.bar_hp.visible, beside.bar_hp.value, beside.txt_lv.text.includes('队长')]).toEqual([true, 7, false]);
  panel.teampanel.members.itemTap.emit(beside.data, 1);
  me.wait(100);
  expect(['添加好友', '邀请组队'].map((name) => me.texts.includes(name))).toEqual([true, false]);
  me.game.uim.hide(UIType.playerMenu);
  const row = team.members.row(1) as unknown as { btn_zs: never };
  tap(row.btn_zs);
  expect([Object.keys(gd.group.teamMember).length, other.heard(101008).at(-1)]).toEqual([1, { groupBean: undefined }]);
  expect(other.heard(7001).at(-1)).toBe('您已被请离队伍');
  tap('离开队伍');
  expect(me.texts).toContain('创建队伍');
  // Others' teams are counted anew when somebody leaves.
  const third = me.meet('路人乙');
  third.player.game.world.travel(third.player, { mapId: gd.map.curMapId, x: 40, y: 40 });
  third.say('GroupModel.found');
  other.say('GroupModel.askToJoin', third.player.role.id);
  third.say('GroupModel.answerApplicant', other.player.role.id, true);
  me.wait(200);
  expect(me.texts).toContain('2/5人');
  other.say('GroupModel.leave');
  me.wait(200);
  expect(me.texts).toContain('1/5人');
  other.say('GroupModel.askToJoin', third.player.role.id);
  third.say('GroupModel.answerApplicant', other.player.role.id, true);
  third.leave();
  expect(other.heard(7001).at(-1)).toBe('您已成为队长');
  // Whoever is back soon is in her team again.
  me.wait(100_000);
  player.game.enter(third.player);
  expect(other.heard(7001).at(-1)).toBe('路人乙加入了队伍');
});

test('a team hears who comes and who goes, and whoever is turned away hears that', () => {
  const { me, player, tap, page } = start();
  const [other, third] = [me.meet('路人甲'), me.meet('路人乙')];
  page(2);
  tap('创建队伍');
  for (const welcome of [false, true]) {
    other.say('GroupModel.askToJoin', player.role.id);
    me.game.net.GroupModel.ins().answerApplicant(other.player.role.id, welcome);
    me.wait(100);
  }
  me.read('路人甲加入了队伍');
  other.say('GroupModel.invite', third.player.role.id);
  third.say('GroupModel.accept', other.player.role.id);
  third.say('GroupModel.leave');
  me.read('路人乙离开了队伍');
  expect(other.heard(7001)).toEqual([
    ...['申请已发出', `${player.role.name}拒绝了您的入队申请`, '申请已发出', `您已加入${player.role.name}的队伍`],
    ...['邀请已发出', '路人乙加入了队伍', '路人乙离开了队伍'],
  ]);
  // Whoever has lost the connection keeps her place, and everybody sees that she is away.
  const isAway = () => {
    me.wait(100);
    return me.texts.includes('离线');
  };
  player.game.lost(other.player);
  expect(isAway()).toBe(true);
  other.player.take({ send: () => {}, close: () => {} });
  player.game.enter(other.player);
  expect(isAway()).toBe(false);
});

test('a letter counts its money apart, gives what lies in it once, and goes', () => {
  const { page, tap, gd, me, player } = start();
  const mail = page<Email>(0);
  me.wait(100);
  post(player, { title: '国战国家奖励', text: '', items: '1#5' });
  me.wait(100);
  expect(gd.chat.chatMsgDic[3]?.at(-1)?.content).toBe('收到信件：国战国家奖励');
  const at = mail.uilist.items.source.findIndex(({ title }) => title === '讨伐首领的谢礼');
  tap(mail.uilist.row(at) as never);
  const shown = () => [mail.txt_bi1.text, mail.txt_bi2.text, mail.txt_bi3.text, mail.itemList.items.length];
  expect(shown()).toEqual(['150', '20000', '0', 2]);
  expect(mail.btn_delete.enabled).toBe(false);
  const gold = gd.bag.getCount(1);
  tap(mail.btn_get);
  expect(gd.bag.getCount(1)).toBe(gold + 20_000);
  expect(mail.itemList.items.source.map((cell) => [cell?.getShow, cell?.showGray])).toEqual([
    [true, true],
    [true, true],
  ]);
  tap(mail.btn_delete);
  expect(mail.uilist.items.source.some(({ title }) => title === '讨伐首领的谢礼')).toBe(false);
});

test('the manual leads to windows; its dot goes with its last gift', () => {
  const { page, tap, gd, uim, me } = start();
  const manual = page<BaoDian>(3);
  me.wait(100);
  expect(gd.angler.baodian_read).toBe(1);
  for (const at of [0, 1, 2]) {
    tap(manual.uilist.row(at) as never);
    tap(manual.btn_get0);
  }
  expect(gd.angler.baodian_read).toBe(0);
  manual.txt_desc.link.emit('506');
  me.wait(50);
  expect(uim.getUI(UIType.guild)).toBeDefined();
});
