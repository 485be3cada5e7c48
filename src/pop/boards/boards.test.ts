import { afterEach, expect, test, vi } from 'vitest';
import { Client } from '../../../test/client.ts';
import type { PopCommon } from '../../ui/PopCommon.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BossTaskView } from './BossTaskPop.ts';
import type { CrystalTaskItem, CrystalTaskView } from './CrystalTaskPop.ts';
import { equalsOf } from './equals.ts';

afterEach(() => void vi.useRealTimers());
const start = () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game };
};

test.each([
  [[1, 2, 3, 4], 1, 0],
  [[3, 1, 3, 2], 2, 3],
  [[4, 2, 4, 2], 2, 2],
  [[5, 5, 1, 5], 3, 5],
  [[10, 9, 10, 9], 2, 10],
])('of the crystals %j so many are equal: %i of %i', (ids, maxShowTime, id) => {
  expect(equalsOf(ids)).toEqual({ maxShowTime, id });
});

test('accepted leaders are finished at once for their whole price, after a question that can be silenced', () => {
  const { me, gd, uim } = start();
  const { btn_finish } = me.open<PopCommon>(UIType.bossBoard).page as BossTaskView;
  me.wait(100);
  me.tap(btn_finish);
  me.wait(100);
  expect(me.texts).toContain('请先接取任务');
  const before = gd.bag.getCount(2, { merge: true });
  for (let i = 0; i < 2; i++) {
    me.tap('接 取');
    me.wait(200);
  }
  me.find('完成次数：2/10');
  me.tap(btn_finish);
  me.wait(100);
  me.tap('确定');
  me.wait(300);
  expect(gd.task.bossTaskList.map(({ state }) => state).filter((state) => state === 3).length).toBe(2);
  expect(gd.bag.getCount(2, { merge: true })).toBeLessThan(before);
  me.tap('领 取');
  me.wait(200);
  expect(gd.task.bossTaskList.filter(({ state }) => state === 4).length).toBe(1);
  me.tap('接 取');
  me.wait(200);
  me.tap('前 往');
  expect(uim.getUI(UIType.bossBoard)).toBeUndefined();
});

test('a ring of crystals is accepted, handed in one by one and rewarded', () => {
  const { me, gd } = start();
  const { tasks } = me.open<PopCommon>(UIType.boards).page as CrystalTaskView;
  me.wait(300);
  me.tap('免费刷新');
  me.wait(1500);
  me.find('(1/2)');
  me.tap('一键接取');
  me.wait(200);
  for (let i = 0; i < 4; i++) {
    me.tap((tasks.row(i) as CrystalTaskItem).btn_submit);
    me.wait(300);
  }
  me.tap('领取奖励');
  me.wait(300);
  expect([gd.task.jingheSubmitData, gd.task.finishCount]).toEqual([{ curCount: 0, curWheel: 1, hasTask: false }, 4]);
});

test('only new crystals turn over, not those of one who could not pay', () => {
  const { me, player, net } = start();
  const { tasks, btn_refresh } = me.open<PopCommon>(UIType.boards).page as CrystalTaskView;
  me.wait(300);
  Object.assign(player.role.parts.bag as object, { coins: {} });
  const turns = [1, 2, 3].map(() => {
    me.tap(btn_refresh);
    me.wait(300);
    net.TaskModel.ins().askCrystals();
    me.wait(100);
    const { visible } = (tasks.row(0) as CrystalTaskItem).img_mask;
    me.wait(1500);
    return visible;
  });
  expect(turns).toEqual([true, true, false]);
});

test('the sign on a crystal tells where it is to be had, and its way leads to the beasts on its card', () => {
  const { me, gd, cm, uim } = start();
  const { tasks } = me.open<PopCommon>(UIType.boards).page as CrystalTaskView;
  me.wait(300);
  me.tap('一键接取');
  me.wait(300);
  const card = tasks.row(0) as CrystalTaskItem;
  me.tap(card.img_add);
  me.wait(100);
  me.find('获取途径');
  uim.hide(UIType.itemSources);
  const { showboss } = cm.jinghetask[card.data.taskInfo.cfgId] ?? {};
  me.tap(card.btn_go);
  // Some live far away.
  me.wait(15_000);
  expect([gd.arpgInst.findMonsterid, gd.arpgInst.autoFightType]).toEqual([showboss, 1]);
});

test('midnight ends a ring, and the open board shows the next one', () => {
  vi.useFakeTimers({ now: new Date(2030, 4, 8, 23, 59, 55), toFake: ['Date'] });
  const { me, gd, net } = start();
  const { tasks } = me.open<PopCommon>(UIType.boards).page as CrystalTaskView;
  me.wait(300);
  me.tap('一键接取');
  me.wait(300);
  me.tap((tasks.row(0) as CrystalTaskItem).btn_submit);
  me.wait(600);
  me.find('今日完成次数：1');
  const [old] = gd.task.crystalTaskList;
  me.wait(6000);
  me.find('今日完成次数：0');
  me.find('一键接取');
  net.TaskModel.ins().handInCrystal(old?.cfgId, old?.index);
  me.read('任务已过期，请重新接取！');
});

test('the way to the crystals ends at their window, for whoever is there already, too', () => {
  const { me, uim } = start();
  me.open(UIType.mainScreen);
  for (const _ of ['from afar', 'from beside it']) {
    me.tap('晶核任务');
    me.wait(3000);
    expect(uim.getUI(UIType.boards)).toBeDefined();
    uim.hide(UIType.boards);
    me.wait(100);
  }
});

test('a demon is hunted where it lives, and the next one follows', () => {
  const { me, player, gd, uim } = start();
  me.open(UIType.demonTasks);
  me.wait(100);
  me.tap('接取任务');
  me.wait(200);
  me.tap('前往除魔');
  me.tap('确 定');
  expect(uim.getUI(UIType.demonTasks)).toBeUndefined();
  const { scene } = player.game.world.person(player);
  expect(scene.map.id).toBeGreaterThan(0);
  expect(gd.task.ChuMoTask?.state).toBe(2);
});
