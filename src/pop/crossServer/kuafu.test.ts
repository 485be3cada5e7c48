import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { AlertDialog } from '../../alert/AlertDialog.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { DaKuafuPop } from './DaKuafuPop.ts';
import type { KuafuPanel } from './KuafuPanel.ts';
import type { KuafuWorldBossPop } from './worldBoss.ts';

const BOSS = new UIData(undefined, 1, 7);
function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game };
}

test('the boss of all servers: two minutes alone with it, a place in the ranking, and the way back to its page', () => {
  const { me, player, gd, uim } = start();
  me.open(UIType.sharedServers, BOSS);
  me.wait(100);
  me.find('剩余挑战次数：3/3');
  me.find('暂未排行');
  me.tap('前往讨伐');
  me.wait(500);
  expect(gd.arpgInst.cfgId).toBe(42001);
  const person = player.game.world.person(player);
  const [boss] = person.scene.monsters;
  boss?.lose(4_000_000, person);
  me.wait(100);
  expect([gd.arpgInst.nowWorldBossAllDamage, gd.arpgInst.todayWorldBossAllDamage]).toEqual([4_000_000, 0]);
  const gold = gd.bag.getCount(1, { merge: true });
  boss?.lose(1e9, person);
  person.scene.bury(boss ? [boss] : [], person);
  me.wait(1500);
  me.find('本轮伤害：');
  expect(gd.bag.getCount(1, { merge: true })).toBeGreaterThan(gold);
  me.tap('确 定');
  me.wait(1500);
  expect([gd.arpgInst.cfgId, !!uim.getUI(UIType.sharedServers)]).toEqual([undefined, true]);
  me.find('剩余挑战次数：2/3');
  me.find('我的排名：1');
});

test('an activity among the battles is offered while its place there is open; every thunder group tells which role can rise', () => {
  const { me, cm, uim } = start();
  const ID = 777;
  const running = Object.values(cm.activitys).find((row) => row?.group === 1 && me.activityPages.pages[row.showType]);
  Object.assign(cm.activitys, { [ID]: { ...running, id: ID, group: 999, extand: '318#1#4', name: '试炼之约' } });
  Object.assign(cm.global, { [GlobalId.tabActivities]: { value: String(ID) } });
  const shown = (openCondition: string) => {
    Object.assign(cm.open_level, { 31801: { 4: { openCondition } } });
    uim.hide(UIType.sharedServers);
    me.open(UIType.sharedServers, BOSS);
    return me.texts.includes('试炼之约');
  };
  expect(['10090', '10001'].map(shown)).toEqual([false, true]);

  const window = me.open<DaKuafuPop>(UIType.sharedServers, new UIData(undefined, 9));
  const marked = [...(window.btnRadioGrp?.buttons ?? [])].map((role) => role.children.some((one) => 'name' in one && one.name === 'hint'));
  expect([marked, window.tabButton(9)?.children.length]).toEqual([[true, true], 2]);
});

test('an attempt is bought for the price of its number', () => {
  const { me, gd } = start();
  const boss = (me.open<DaKuafuPop>(UIType.sharedServers, BOSS).page as KuafuPanel).page as KuafuWorldBossPop;
  me.wait(100);
  const diamonds = gd.bag.getCount(2, { merge: true });
  const buy = (price: number, bought: number) => {
    me.tap(boss.btn_add);
    me.find(`花费${price}灵符`);
    me.find(`今日已购买次数：${bought}/5`);
    me.tap((me.find('提示').parent as AlertDialog).btn_agree);
    me.wait(100);
  };
  buy(20, 0);
  buy(20, 1);
  buy(50, 2);
  expect(diamonds - gd.bag.getCount(2, { merge: true })).toBe(90);
  me.find('剩余挑战次数：6/3');
});

test('the window opens on its first battle; another tab chosen and back again begins anew', () => {
  const { me } = start();
  me.open(UIType.sharedServers, BOSS);
  me.tap('斗\n神');
  me.wait(50);
  me.tap('决\n战');
  me.wait(50);
  expect(me.texts.join()).not.toContain('讨伐排行');
});
