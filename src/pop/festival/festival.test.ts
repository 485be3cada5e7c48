import { expect, test } from 'vitest';
import { button, openActivity, row } from '../../../test/activities.ts';
import { UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityPop } from '../activity/ActivityPop.ts';
import type { BossChallengePop } from '../bosses/BossChallengePop.ts';
import type { ForgePop } from '../forge/ForgePop.ts';
import type { ActivityAllSerHelp } from './ActivityAllSerHelp.ts';
import type { ActivityGoldEgg, ActivityGoldEggRender } from './ActivityGoldEgg.ts';
import type { ActivityMidAutumn } from './ActivityMidAutumn.ts';
import type { ActivityReduceBurden } from './ActivityReduceBurden.ts';
import type { ActivityWeekenMaster } from './ActivityWeekenMaster.ts';
import type { ActivityDial } from './dials.ts';
import type { ActivityRecycleLog } from './firstPieces.ts';
import type { GradeRankDialog } from './GradeRankDialog.ts';
import type { ActivityGradePunching } from './gradeRace.ts';
import type { ActivityLoginAwardNew } from './loginAwards.ts';
import type { ActivityQufuGuanming, ActivityQufuGuanmingAlert, ActivityQufuGuanmingDialog } from './naming.ts';
import type { ActivityFirstKill3, ActivityRecycle } from './trophies.ts';

test('an egg is paid in the way that the player can, shows what lay in it, and the next one costs more', () => {
  const { page, count, tap, gd } = openActivity<ActivityGoldEgg>(2221);
  const iron = count(3041);
  tap(page.list_eggItem.row(2) as never);
  const [prize] = Object.values(gd.activity.eggs.goldEggInfor[2221] ?? {});
  expect([Object.keys(gd.activity.eggs.goldEggInfor[2221] ?? {}), page.txt_need.text]).toEqual([['3'], '：4个']);
  expect(iron - count(3041)).toBe(prize === 2 ? 2 - 30 : 2);
  expect(page.list_item.items.source.map((cell) => cell?.taken).indexOf(true)).toBe(Number(prize) - 1);
  tap(page.list_eggItem.row(2) as never);
  expect(page.txt_need.text).toBe('：4个');
});

test('an egg that the server refuses is whole again', () => {
  const { me, player, page, tap } = openActivity<ActivityGoldEgg>(2221);
  Object.assign(player.role.parts.bag as object, { items: [], coins: {} });
  const egg = page.list_eggItem.row(1) as ActivityGoldEggRender;
  tap(egg, 500);
  expect(egg.img_egg.visible).toBe(false);
  me.wait(300);
  expect([egg.img_egg.visible, egg.img_egg.source]).toEqual([true, 'act_egg0']);
});

test('the first draw of the dial is free, the next one asks; the arrow stops before the prize is shown', () => {
  const { me, page, gd } = openActivity<ActivityDial>(2222);
  me.tap(page.btn_goTo);
  me.wait(500);
  expect([page.wheel.turning, gd.activity.dialData[2222]?.wheelNum, me.texts.includes('获得奖励')]).toEqual([true, 2, false]);
  me.wait(3000);
  expect([page.wheel.turning, page.txt_hasget.text]).toEqual([false, String(gd.activity.xydialReward[2222]?.count)]);
  expect(page.txt_leftTime.text).toContain('消耗：10灵符');
});

test('a gift helps the whole server towards the next milestone', () => {
  const { me, page, tap, gd } = openActivity<ActivityAllSerHelp>(2224);
  const other = me.meet('路人甲');
  tap(page.milestones.row(0) as never);
  const states = () => gd.activity.help.allSerHelpInfo?.rewards.map((one) => one?.rewardState);
  expect(states()).toEqual([2, 1]);
  for (let i = 0; i < 2; i++) tap(row(page.list, 3).btn_get);
  expect([states(), page.txt_own.text, row(page.list, 3).btn_get.label]).toEqual([[2, 1, 1], '个人贡献：800', '已售罄']);
  // Whoever is online can claim it as well.
  expect(other.heard(204001).at(-1)).toMatchObject({ personalValue: 0, rewards: [1, 2, 3].map(() => ({ rewardState: 1 })) });
});

test('days of logging in are turned over between the first and the last', () => {
  const { me, page, tap, count } = openActivity<ActivityLoginAwardNew>(2245);
  const diamonds = count(2);
  tap(page.btn_getnew);
  expect([diamonds - count(2), page.btn_getnew.label, page.btn_before.visible]).toEqual([60, '已领取', false]);
  for (let i = 0; i < 3; i++) me.tap(page.btn_next);
  expect([page.NowShowDay, page.btn_next.visible, page.btn_before.visible]).toEqual([3, false, true]);
});

test('tasks give points, and points open boxes', () => {
  const { page, tap, gd, count } = openActivity<ActivityMidAutumn>(2229);
  tap(row(page.list_item, 0).btn_get);
  expect([page.txt_val.text, page.img_progress.value]).toEqual(['50', 0.25]);
  const pills = count(3031);
  tap(page.list_reward.row(0) as never);
  expect([count(3031) - pills, gd.activity.getMidautumnInfo(2229, 4, 50)?.rewardState]).toEqual([1, 2]);
});

test('the race of levels tells who leads, and what each has won', () => {
  const { me, page } = openActivity<ActivityGradePunching>(2241);
  me.tap(page.btn_rank);
  me.wait(100);
  const { list_rank } = me.game.uim.getUI(UIType.levelRaceRanking) as GradeRankDialog;
  const rows = list_rank.items.source;
  expect(rows.map(({ level }) => level)).toEqual(rows.map(({ level }) => level).sort((a, b) => b - a));
  // Nobody has reached the last goal yet.
  expect([rows[0]?.level, rows[0]?.reward]).toEqual([96, me.game.cm.activitygoals[2241]?.[3]?.showReward]);
  me.game.uim.hide(UIType.levelRaceRanking);
});

test.each([
  [9, '阵法等阶：', '提升阵法'],
  [29, '消耗灵符：3.2万', '前往消费'],
  [42, '战力：', '提升战力'],
  [117, '玉佩等级：3', '前往提升'],
  [122, '军衔等级：', '提升军衔'],
  [267, '神兵总战力：0', '提升神兵'],
  [431, '切割等阶：', '提升切割'],
  [432, '精炼总等级：', '提升精炼'],
  [434, '幻兽等级：0阶0星', ''],
  [435, '等级：2转', '提升等级'],
  [436, '守护总等级：', '提升守护'],
  [438, '套装总战力：', '提升套装'],
])('a race of type %i tells the value that counts, and is held where one can raise it', (activityType, value, button) => {
  const { me, page, gd } = openActivity<ActivityGradePunching>(2241, { activityType });
  gd.activity.updateCostYuanbao({ activityId: 2241, num: 32_000 });
  expect(page.txt_level.text.slice(0, value.length)).toBe(value);
  expect(page.btn_lvup.label).toBe(button);
  const held = Object.values(me.game.cm.activitys).some((one) => one?.activityType === activityType && one.id !== 2241);
  expect(held).toBe(button !== '');
});
test('the race of refining leads to the page where one refines', () => {
  const { me, page } = openActivity<ActivityGradePunching>(2241, { activityType: 432 });
  me.tap(page.btn_lvup);
  me.wait(50);
  expect(me.game.uim.getUI<ForgePop>(UIType.forge)?.currSelectRadioIndex).toBe(4);
});

test('who has recharged most names the server, once, and everybody reads the name', () => {
  const { me, player, page, tap, pay, gd } = openActivity<ActivityQufuGuanming>(2301);
  expect([page.btn_gm.visible, page.txt_server.text]).toEqual([true, '本服务器冠名:暂无']);
  const today = page.txt_day.text;
  pay(6);
  expect(page.txt_day.text).not.toBe(today);
  const ranking = me.open<ActivityQufuGuanmingAlert>(UIType.sponsorRanking);
  me.wait(100);
  const sums = ranking.list_arr.items.source.map(({ recharge }) => recharge);
  expect(sums).toEqual([...sums].sort((a, b) => b - a));
  const dialog = me.open<ActivityQufuGuanmingDialog>(UIType.sponsorship);
  me.wait(100);
  me.tap(dialog.btn_go);
  expect(me.texts).toContain('不能为空');
  dialog.txt_input.text = '<b>城';
  me.tap(dialog.btn_go);
  me.wait(100);
  expect(gd.activity.naming.qufuGuanmingInfo?.statue).toBe(0);
  dialog.txt_input.text = '听雨城';
  me.tap(dialog.btn_go);
  me.wait(300);
  expect([me.game.uim.getUI(UIType.sponsorship), page.btn_gm.visible, page.txt_server.text]).toEqual([
    undefined,
    false,
    '本服务器冠名:听雨城',
  ]);
  me.game.uim.hide(UIType.sponsorRanking);
  // With a full bag nothing comes, and one can ask again.
  const { bag } = player.role.parts;
  player.role.parts.bag = { ...(bag as object), cells: 0, items: [] };
  tap(page.btn_go);
  expect([page.btn_go.enabled, gd.activity.naming.qufuGuanmingInfo?.isReward]).toEqual([true, false]);
  player.role.parts.bag = bag as object;
  tap(page.btn_go);
  expect([page.btn_go.enabled, gd.activity.naming.qufuGuanmingInfo?.isReward]).toEqual([false, true]);
});

test('a naming whose days are over tells no recharges', () => {
  const { me, page, cm } = openActivity<ActivityQufuGuanming>(2301);
  expect([page.txt_over.text.startsWith('活动截止时间：'), page.txt_day.visible]).toEqual([true, true]);
  Object.assign(cm.activitys, { 2301: { ...cm.activitys[2301], param: '2301#100#1000#29' } });
  me.open<ActivityPop>(UIType.activities, new UIData(undefined, 1, 2301)).changeTab(2301);
  me.wait(100);
  const [shown] = me.texts.filter((text) => text.startsWith('活动截止') || text === '活动已截止');
  expect([shown, me.texts.some((text) => text.startsWith('累计充值：'))]).toEqual(['活动已截止', false]);
});

test('a lighter burden gives the rewards of a tier once a day', () => {
  const { me, page, count } = openActivity<ActivityReduceBurden>(2313);
  const tiers = () => page.list.items.source.map(({ row: tier }) => tier.id);
  const { player } = me.game.gd;
  const { level } = player;
  player.level = 50;
  player.sendNotif('gatesChanged');
  expect(tiers()).not.toContain(103);
  player.level = level;
  player.sendNotif('gatesChanged');
  expect(tiers()).toEqual([103, 203, 302, 1602]);
  const iron = count(3041);
  me.tap(row(page.list, 0).btn_get as never);
  me.wait(300);
  expect([count(3041) - iron, button(page.list, 0), !!me.game.uim.getUI(UIType.rewards)]).toEqual([40, ['已领取', false], true]);
});

test('first kills: those of which more is left come first; whoever makes one is paid once, and everybody hears of it', () => {
  const { me, player, page, count } = openActivity<ActivityFirstKill3>(2302);
  const order = () => page.bossList.items.source.map(({ cfg }) => cfg.id);
  expect([order(), page.bossList.items.source.at(-1)?.info.playerName]).toEqual([[2, 3, 4, 5, 6, 1], '剑吹雪']);
  me.tap('前往击杀');
  me.wait(100);
  expect(me.game.uim.getUI<BossChallengePop>(UIType.bosses)?.page).toMatchObject({ selectcfg: { showid: '115' } });
  me.game.uim.hide(UIType.bosses);
  const person = player.game.world.person(player);
  const leader = person.scene.monsters.find(({ beast }) => beast.leads);
  const infoOf = () => page.bossList.items.source.find(({ cfg }) => cfg.target === leader?.beast.look.id);
  const other = me.meet('路人甲');
  const [before, diamonds] = [infoOf(), count(2)];
  const reward = Number(before?.cfg.showReward.split('#')[1]);
  for (let i = 0; i < 2; i++) {
    leader?.lose(leader.life.hp, person);
    leader?.fell(person);
    me.wait(300);
    expect([infoOf()?.info.num, count(2) - diamonds]).toEqual([Number(before?.info.num) - 1, reward]);
  }
  const heard = other.heard(6008) as string[][];
  expect(heard.filter((news) => news.includes(player.role.name) && news.includes(`${leader?.name}`))).toHaveLength(1);
  const rival = player.game.world.person(other.player);
  // News of others leave the list where the player reads it.
  page.scrListHeros.scrollV = 50;
  leader?.lose(leader.life.hp, rival);
  leader?.fell(rival);
  me.wait(300);
  expect([infoOf()?.info.num, page.scrListHeros.scrollV]).toEqual([Number(before?.info.num) - 2, 50]);
});

test('pieces from the bag are bought back', () => {
  const { me, page, count, tap, cm } = openActivity<ActivityRecycle>(419);
  const piece = Number(cm.activitygoals[419]?.[0]?.cost?.split('#')[0]);
  const had = count(piece);
  expect([had > 0, button(page.bossList, 0)]).toEqual([true, ['回 收', true]]);
  tap(row(page.bossList, 0).btn_get);
  me.wait(100);
  expect([had - count(piece), page.bossList.items.source.at(-1)?.config.id]).toEqual([1, 1]);
});

test('hunts make a master', () => {
  const { me, page, tap, count, net } = openActivity<ActivityWeekenMaster>(2315);
  expect([page.txt_count.text, page.btn_go.label]).toEqual(['寻宝次数：24/30', '前往寻宝']);
  const hunt = Object.values(me.game.cm.activitys).find((one) => one?.showType === 666);
  net.ActivityModel.ins().draw(hunt?.id ?? 0, 1, 10);
  me.wait(300);
  expect([page.txt_count.text, page.btn_go.label]).toEqual(['寻宝次数：30/30', '领取奖励']);
  const boxes = count(3032);
  tap(page.btn_go);
  expect([count(3032) - boxes, page.btn_go.label]).toEqual([5, '已领取']);
});

test('the first in the world to find a piece is told so, everybody reads it; a tick leaves a reminder instead', () => {
  const { me, player, page, gd, net } = openActivity<ActivityRecycleLog>(2361);
  const found = () => page.list.items.source.map(({ playerName, recycleCfgId }) => [recycleCfgId, playerName]);
  expect(found()).toEqual([[4, '剑吹雪']]);
  const { scene, spot, id: owner } = player.game.world.person(player);
  const find = (itemId: number) => {
    const lid = player.game.nextId();
    scene.drops.set(lid.toString(), { lid, itemId, count: 1, spot: { ...spot }, from: spot, owner, at: player.game.now });
    net.MapModel.ins().pickUp(lid);
    me.wait(200);
  };
  // It is told on the main screen, after the task that has just begun and the greeting.
  me.game.uim.hide(UIType.activities);
  for (const before of [UIType.stageAlert, UIType.news]) {
    me.wait(1000);
    me.game.uim.hide(before);
  }
  const [first, second] = [1, 2].map((goal) => Number(gd.activity.getActivityGoal(419, 101, goal)?.cost?.split('#')[0]));
  find(first as number);
  expect(me.texts).toEqual(expect.arrayContaining([`${player.role.name} 全服第一个获得`, '全服剩余回收：30件']));
  me.tap('不再提示');
  me.tap('前往回收');
  me.wait(100);
  expect([gd.activity.firstPieces.singleLimitArr[1]?.playerName, me.game.uim.getUI<ActivityPop>(UIType.activities)?.actId]).toEqual([
    player.role.name,
    419,
  ]);
  find(second as number);
  me.wait(4000);
  expect([
    gd.activity.firstPieces.singleLimitArr[2]?.status,
    me.game.uim.getUI(UIType.firstPiece),
    gd.angler.activitySingleArmHint,
  ]).toEqual([1, undefined, 1]);
  net.ActivityModel.ins().claim(419, 101, 1, 0);
  me.wait(200);
  expect(gd.activity.firstPieces.singleLimitArr[1]).toMatchObject({ status: 0, leftCount: 29 });
});
