import { expect, test } from 'vitest';
import { admit, foundGuild, type Guild, guildsOf } from '../../../sandbox/guilds/guilds.ts';
import type { Monster } from '../../../sandbox/world/Monster.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { Button } from '../../kit/button.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { UnionDonateNew } from './donations.ts';
import type { UnionBatchDelPop, UnionPopMember } from './members.ts';
import type { UnionAffairs } from './UnionAffairs.ts';
import type { UnionBossPop } from './UnionBossPop.ts';
import type { UnionCreateDialog } from './UnionCreateDialog.ts';
import type { UnionPop } from './UnionPop.ts';
import type { UnionPopInfo } from './UnionPopInfo.ts';
import type { UnionPopList, UnionPopListRenderer } from './UnionPopList.ts';
import type { UnionPopRedInfo } from './UnionPopRedInfo.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const page = <P>(tab: number) => me.open<UnionPop>(UIType.guild, new UIData(undefined, tab)).page as unknown as P;
  const tap = (part: Parameters<typeof me.tap>[0]) => {
    me.tap(part);
    me.wait(150);
  };
  return { me, player, page, tap, ...me.game };
}

test('two players found a guild and join it', () => {
  const me = new Client();
  const player = me.enter();
  me.wait(300);
  player.role.level = 60;
  (player.role.parts.bag as { coins: Record<number, number> }).coins[1] = 100_000;
  const { gd, uim } = me.game;
  const list = me.open<UnionPop>(UIType.guild).page as unknown as UnionPopList;
  me.wait(100);
  expect(list.guilds.items.length).toBe(4);
  me.tap('创建行会');
  me.wait(50);
  const dialog = uim.getUI(UIType.guildCreation) as UnionCreateDialog;
  dialog.textinput.type('竹林社');
  dialog.cbox_auto.selected = false;
  const other = me.meet('路人甲');
  me.tap(dialog.btn_create);
  me.wait(100);
  expect([gd.union.unionInfo?.unionName, gd.union.getUnionPosition()]).toEqual(['竹林社', gd.union.UNION_HZ]);
  const own = gd.union.unionInfo?.unionId;
  other.say('UnionModel.askToJoin', own);
  me.wait(100);
  const affairs = me.open<UnionPop>(UIType.guild, new UIData(undefined, 5)).page as unknown as UnionAffairs;
  expect(affairs.people.items.length).toBe(1);
  me.tap('同意');
  me.read('路人甲加入了行会');
  expect(other.heard(23013)).toHaveLength(1);
  expect(gd.union.unionMemberList.map(({ memberName }) => memberName)).toEqual([player.role.name, '路人甲']);
  const members = me.open<UnionPop>(UIType.guild, new UIData(undefined, 2)).page as unknown as UnionPopMember;
  // Neither the office nor the mate is gone with one tap.
  const choose = (action: string, answer: string) => {
    me.tap(members.members.row(1) as never);
    me.wait(50);
    me.tap(action);
    me.wait(50);
    me.tap(answer);
    me.wait(100);
  };
  choose('转让会长', '取 消');
  choose('逐出行会', '取 消');
  expect([gd.union.getUnionPosition(), gd.union.unionMemberList.length]).toEqual([gd.union.UNION_HZ, 2]);
  me.tap(members.btn_batch);
  me.wait(50);
  const removal = uim.getUI(UIType.batchRemoval) as UnionBatchDelPop;
  const { cb_del } = removal.members.row(0) as never as { cb_del: { enabled: boolean } };
  expect([removal.members.items.length, cb_del.enabled]).toEqual([1, true]);
  me.tap(cb_del as never);
  me.tap(removal.btn_all);
  me.wait(100);
  expect([other.heard(23060).length, other.heard(7004)]).toEqual([1, ['您已被请离行会']]);
  expect(gd.union.unionMemberList).toHaveLength(1);
});

test('a guild that players lead waits for them, also while they are away; others decide by themselves', () => {
  const { me, player, gd } = start();
  const own = gd.union.unionInfo?.unionId;
  const [careful] = Object.values(gd.union.unionWarList);
  const [one, two] = [me.meet('路人甲'), me.meet('路人乙')];
  for (const other of [one, two]) other.player.role.level = 60;
  player.leave();
  one.say('UnionModel.askToJoin', own);
  two.say('UnionModel.askToJoin', careful?.unionId);
  me.server?.clock.step(5000);
  expect([one.heard(23013).length, two.heard(23013).length]).toEqual([0, 1]);
});

test('whoever is turned away hears it and may ask again, and so does a guild whose alliance is refused', () => {
  const { me, player, gd, net } = start();
  const other = me.meet('路人甲');
  const own = gd.union.unionInfo?.unionId;
  Object.assign(other.player.role, { level: 60 });
  for (const _ of [1, 2]) {
    other.say('UnionModel.askToJoin', own);
    net.UnionModel.ins().answerApplicant(other.player.role.id, false);
    me.wait(100);
  }
  expect(other.heard(23002)).toMatchObject([2, 1, 2, 1].map((applyState) => ({ applyState })));
  const theirs = foundGuild(player.game, '竹林社', other.player.role.id);
  guildsOf(player.game).push(theirs);
  for (const agrees of [false, true]) {
    other.say('UnionModel.relate', own, 2);
    net.UnionModel.ins().answerAlliance(theirs.id, agrees);
    me.wait(100);
  }
  expect(other.heard(7001)).toEqual([
    ...['青锋会行会拒绝了您的申请', '青锋会行会拒绝了您的申请'],
    ...['结盟邀请已发出', '青锋会行会拒绝了结盟', '结盟邀请已发出', '我们与青锋会行会结为同盟'],
  ]);
});

test('whoever is taken in while out hunting is told so; no window opens by itself', () => {
  const me = new Client();
  const player = me.enter();
  me.open(UIType.mainScreen);
  const [guild] = guildsOf(player.game);
  admit(player, guild as Guild);
  me.wait(1500);
  expect(me.game.uim.getUI(UIType.guild)).toBeUndefined();
  me.tap('你已加入行会');
  me.wait(100);
  expect(me.texts.join()).toContain(guild?.name);
});

test('whoever leaves a guild waits a minute for the next one, and sees how long', () => {
  const me = new Client();
  const player = me.enter();
  player.role.level = 60;
  const [guild, next] = guildsOf(player.game) as [Guild, Guild];
  admit(player, guild);
  me.wait(100);
  const { gd, net } = me.game;
  net.UnionModel.ins().leave();
  me.wait(100);
  me.open(UIType.guild);
  me.wait(2000);
  const told = () => me.texts.find((text) => text.endsWith('后可加入其他行会'));
  expect(told()).toBe('58秒后可加入其他行会');
  next.autoEnter = 1;
  net.UnionModel.ins().askToJoin(next.id);
  me.wait(100);
  expect([gd.union.haveUnion, told()]).toEqual([false, '58秒后可加入其他行会']);
  me.wait(58_000);
  expect(told()).toBeUndefined();
  net.UnionModel.ins().askToJoin(next.id);
  me.wait(100);
  expect(gd.union.unionInfo?.unionId).toEqual(next.id);
});

test('officers see how others stand to the guild, and make pacts', () => {
  const { me, page, gd, tap } = start();
  const list = page<UnionPopList>(0);
  // Members open on their own guild; the list is a tab away.
  expect(list).not.toHaveProperty('guilds');
  me.tap('列\n表');
  me.wait(100);
  const { guilds } = (me.game.uim.getUI(UIType.guild) as UnionPop).page as unknown as UnionPopList;
  const row = (name: string) =>
    guilds.row(guilds.items.source.findIndex(({ unionName }) => unionName === name)) as unknown as UnionPopListRenderer;
  const shown = (name: string) => [row(name).btn_jm.visible, row(name).txt_evTime.visible && row(name).txt_evTime.text.slice(0, 3)];
  expect(['青锋会', '听雨楼', '镇岳盟', '青衫社'].map(shown)).toEqual([
    [false, false],
    [false, '同盟中'],
    [false, '交战中'],
    [true, false],
  ]);
  tap(row('青衫社').btn_jm);
  tap('确 定');
  me.wait(4000);
  expect(Object.values(gd.union.unionAllianceList).map(({ unionName }) => unionName)).toEqual(['听雨楼', '青衫社']);
  expect(shown('青衫社')).toEqual([false, '同盟中']);
});

test('the announcement changes from the fourth day on, for officers', () => {
  const { me, page, gd, tap } = start();
  const info = page<UnionPopInfo>(1);
  const day = gd.serv.openDay;
  gd.serv.openDay = 3;
  tap(info.txt_gg);
  expect(info.grp_gg.visible).toBe(false);
  expect(me.texts).toContain('开服前三天不允许修改公告');
  gd.serv.openDay = day;
  tap(info.txt_gg);
  info.txt_gg0.type('今晚打狼王');
  tap(info.btn_save);
  expect(info.txt_gg.text).toBe('今晚打狼王');
});

test('officers tick that a level is asked for, and may take their time to write it', () => {
  const { me, player, page, gd, tap } = start();
  const { btn_check0, txt_nbvalue } = page<UnionPopInfo>(1);
  tap(btn_check0);
  expect(gd.union.unionInfo?.enterLevel).toBe(1);
  tap(btn_check0);
  // Everything is told again meanwhile.
  player.told.forget();
  me.wait(31_000, 500);
  txt_nbvalue.focus();
  txt_nbvalue.type('30');
  txt_nbvalue.blur();
  me.wait(100);
  expect(gd.union.unionInfo?.enterLevel).toBe(30);
});

test('a red packet is refused for its amount, its price and its number, then opened by the others', () => {
  const { me, player, page, gd, tap } = start();
  const red = page<UnionPopRedInfo>(3);
  const other = me.meet('路人甲');
  other.say('UnionModel.askToJoin', gd.union.unionInfo?.unionId);
  const give = (amount: string, count: string) => {
    red.txt_rmb.type(amount);
    red.txt_num.type(count);
    tap(red.btn_send);
  };
  for (const [amount, count, refusal] of [
    ['', '2', '请输入红包金额'],
    ['999', '2', '红包最低额度为1000灵符'],
    ['999999999', '2', `你的灵符不足，你的当前不绑定灵符为${gd.bag.getCount(2)}`],
    ['1000', '', '请输入红包个数'],
    ['1000', '41', '红包个数不能超过本行会人数上限'],
  ] as const) {
    give(amount, count);
    expect(me.texts).toContain(refusal);
    me.wait(2500);
  }
  const had = gd.bag.getCount(2);
  const lock = { hash: '', on: true };
  player.role.parts.lock = lock;
  give('1000', '1');
  tap('确 定');
  expect([red.txt_rmb.text, red.txt_num.text]).toEqual(['1000', '1']);
  lock.on = false;
  give('1000', '1');
  me.game.netManager.disconnect();
  tap('确 定');
  me.game.zorlGame.connection.doReConnect();
  me.wait(2000);
  expect([red.txt_rmb.text, red.txt_num.text, gd.bag.getCount(2)]).toEqual(['1000', '1', had]);
  give('1000', '1');
  // Whatever is typed behind the question, it sends what it names.
  red.txt_rmb.type('2000');
  tap('确 定');
  expect([gd.bag.getCount(2), gd.union.unionRedPackList.length]).toEqual([had - 1000, 2]);
  expect([red.txt_rmb.text, red.txt_num.text]).toEqual(['', '']);
  tap('抢红包');
  expect([gd.bag.getCount(2), gd.union.todayMoney]).toEqual([had, 1000]);
  expect(player.role.name).toBe(gd.union.unionRedPackList[0]?.senderName);
});

test('a donation counts down what is left of them today', () => {
  const { me, tap } = start();
  const { gifts } = me.open<UnionDonateNew>(UIType.guildDonation);
  me.find('今日还可捐献5/5次');
  for (let gift = 0; gift < 5; gift++) tap((gifts.row(0) as unknown as { btn_give: Button }).btn_give);
  me.find('今日还可捐献0/5次');
});

test('a beast is fed, called and fought; the dot tells that it is there', () => {
  const { me, player, page, gd, net, tap } = start();
  me.open(UIType.mainScreen);
  const beasts = page<UnionBossPop>(4);
  const step = () => {
    tap(beasts.btn_fight);
    return beasts.btn_fight.label;
  };
  expect([beasts.btn_fight.label, step(), step()]).toEqual(['喂养神兽', '召唤神兽', '进入副本']);
  me.read('10分钟内可以挑战');
  const { world } = player.game;
  const had = gd.bag.getCount(3041);
  const fell = () => {
    tap(page<UnionBossPop>(4).btn_fight);
    me.wait(300);
    const person = world.person(player);
    const [beast] = person.scene.monsters;
    beast?.lose(1e12, person);
    person.scene.bury([beast as Monster], person);
    me.wait(100);
    return person.scene;
  };
  // Who loses to it reads so, and may try again.
  tap(beasts.btn_fight);
  me.wait(300);
  world.wake(world.person(player));
  me.read('整顿再来');
  tap('确 定');
  const home = world.person(player).scene;
  // The residence is no obstacle on the way, nor on the way back.
  net.UnionModel.ins().goHome();
  me.wait(300);
  const residence = world.person(player).scene;
  const ring = fell();
  expect([home, residence]).not.toContain(ring);
  expect(gd.map.curMapId).toBe(ring.map.id);
  // What the page shows comes once for each summoning.
  expect(gd.bag.getCount(3041)).toBe(had + 10);
  me.wait(11_000);
  me.find('恭喜通关成功');
  net.DuplicateModel.ins().leave();
  me.wait(300);
  net.DuplicateModel.ins().fightBeast(1);
  me.wait(300);
  expect(world.person(player).scene).toBe(home);
});
