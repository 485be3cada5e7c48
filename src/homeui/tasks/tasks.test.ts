import { expect, test } from 'vitest';
import { assign, chased } from '../../../sandbox/roles/tasks.ts';
import { huntOf, TRIALS, taskId } from '../../../sandbox/roles/trial.ts';
import { Client } from '../../../test/client.ts';
import type { Label } from '../../kit/label.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { H5RightActiveCtrl } from '../side/H5RightActiveCtrl.ts';

function play(veteran = false) {
  const me = new Client();
  const player = veteran ? me.enterVeteran() : me.enter();
  me.open(UIType.mainScreen);
  me.wait(100);
  const { uim } = me.game;
  const { tasks } = uim.getUI<H5RightActiveCtrl>(UIType.sidePanel) as H5RightActiveCtrl;
  const rows = () => tasks.tasks.items.source.map(({ name }) => name);
  return { me, player, rows, ...me.game };
}

test('a finished daily task is handed in by a tap', () => {
  const { me, gd, rows } = play();
  const daily = gd.task.dailyTaskDic[101];
  expect(rows()).toEqual(['初入荒原', '每日巡猎']);
  if (daily) daily.state = 3;
  gd.task.sendNotif('task', daily);
  expect(me.texts).toContain('领取奖励 ');
  me.tap('领取奖励');
  me.wait(100);
  // The server knows better how far it has come.
  expect(me.texts.join()).toContain('任务尚未完成');
});

test('the hunts of a rebirth are counted there; whoever has enough is told, and gets the reward by a tap', () => {
  const { me, player, gd, emIns, rows } = play(true);
  expect([!!gd.task.dailyTaskDic[TRIALS[1]], rows()]).toEqual([true, expect.not.arrayContaining(['引星入体'])]);
  assign(player, taskId(TRIALS[1], 3, 1), 19);
  me.wait(100);
  me.find('19/20');
  chased(player, huntOf(3, 1)[0]);
  me.read('旧尘已断，去领试炼奖励。', 30_000);
  // Whoever fights by herself clears the field to which the next hunt has led her, not the last one.
  player.game.world.travel(player, { mapId: 2, x: 50, y: 70 });
  me.wait(500);
  gd.arpgInst.setAutoFight(1);
  me.tap('斩断旧尘');
  me.wait(1500);
  me.tap('再入红尘');
  for (let tenth = 0; tenth < 600 && !gd.task.ingkill; tenth++) me.wait(100);
  const { gridX = 0, gridY = 0 } = emIns.firstPlayer?.gameObject ?? {};
  const [x = 0, y = 0] = emIns.firstPlayer?._entityAI?.guajipoint ?? [];
  // She may have begun to run after her prey.
  expect([gd.task.ingkill, Math.hypot(x - gridX, y - gridY) < 3]).toEqual([true, true]);
});

test('bounty, crystals and the weekly hunt stand among the tasks, the bounty only when it is open', () => {
  const { gd, cm, rows, uim } = play();
  const Window = uim.bindingrelation[749] as new () => UIBase;
  Object.assign(uim.bindingrelation, { 549: Window, 531: Window });
  Object.assign(cm, {
    open_level: { 595: { 0: { openCondition: '10050' } } },
    xuanShang: { 2: { id: 2, typeName: '荒原悬赏', monsterId: '101#1&102#1' } },
    yishoutiaozhan: { 1: { id: 1, ring: 1, rank: 1, name: '第一环' }, 2: { id: 2, ring: 1, rank: 2, name: '第二环' } },
  });
  gd.xuanShang.allTypeData = { 1: { type: 1, killInfoList: [1, 1], hasDraw: true }, 2: { type: 2, killInfoList: [0, 1], hasDraw: false } };
  gd.weeklyBoss.taskData = { cfgId: 1, state: 1 };
  gd.task.setCrystalTaskInfo({ curCount: 9, curWheel: 1, hasTask: true });
  expect(rows()).toEqual(['初入荒原', '每日巡猎', '晶核任务(二)', '第二环']);
  gd.task.TaskProcessUpdate({ taskId: -1, state: 0, goalDataList: [] });
  expect(rows()).toEqual(['荒原悬赏(1/2)', '每日巡猎', '晶核任务(二)', '第二环']);
});

test('what else there is to do goes with the last attempt', () => {
  const { gd, cm, me } = play();
  const row = { condition: '', disappear: 1, desc: '', link: '2#1' };
  Object.assign(cm, {
    taskguide: {
      1: { ...row, id: 1, index: 2, type: 11, name: '副本' },
      2: { ...row, id: 2, index: 1, type: 100, name: '总在这里' },
      3: { ...row, id: 3, index: 3, type: 2, name: '护送' },
      4: { ...row, id: 4, index: 4, type: 1, name: '寻宝' },
    },
  });
  const guides = () => me.texts.filter((text) => ['副本', '总在这里', '护送', '寻宝'].includes(text));
  gd.yabiao.emsMaxNum = 3;
  gd.cangbaotu.setLeft(1);
  expect(guides()).toEqual(['总在这里', '护送', '寻宝']);
  gd.cangbaotu.setLeft(0);
  expect(guides()).toEqual(['总在这里', '护送']);
  gd.yabiao.emsNum = 3;
  gd.boss.brevodupNum = 1;
  gd.task.sendNotif('tasks');
  expect(guides()).toEqual(['总在这里', '副本']);
});

test('without a treasure map its row leads to where others dig', () => {
  const { me, gd, cm } = play();
  Object.assign(cm, { taskguide: { 1: { id: 1, index: 1, condition: '', type: 1, name: '藏宝图', desc: '', link: '1#501' } } });
  gd.task.sendNotif('tasks');
  me.tap('藏宝图');
  me.wait(50);
  expect(me.game.uim.getUI(501)?.visible).toBe(true);
});

test('whoever gives the task tells about it and sends the player on', () => {
  const { me, gd, cm, emIns } = play();
  const giver = Object.values(emIns.getAllNpc()).find(({ npcObject }) => npcObject.mapnpcid === 11);
  if (!giver) throw new Error('nobody is there');
  gd.arpgInst.openNPCDialog(giver);
  me.wait(50);
  me.tap('【任务】初入荒原');
  me.wait(50);
  expect(me.texts.join()).toContain('任务奖励');
  me.tap('前 往');
  for (let second = 0; second < 30 && gd.arpgInst.autoFightType !== 1; second++) me.wait(1000);
  expect(gd.arpgInst.findMonsterid).toBe(101);

  // One that is done in a window leads there.
  const { id: taskId = 0, goals } = Object.values(cm.task).find((task) => task?.name === '留个名字') ?? {};
  gd.task.TaskProcessUpdate({ taskId, state: 2, goalDataList: [{ goalId: Number(goals), curCount: 0 }] });
  const go = () => {
    me.open(UIType.newTask);
    me.tap('前 往');
    me.wait(50);
  };
  go();
  expect(me.texts).toContain('每日签到');
  // It comes to the front from under another.
  me.open(UIType.worldMap);
  go();
  expect(me.game.uim.topmost?.uiType).toBe(UIType.welfare);
});

test('a task on a leader shows what it is like, until the fight with it begins or another task follows', () => {
  const { me, gd, uim, cm, emIns } = play();
  gd.player.level = 50;
  const hunt = (name: string) => {
    const { id: taskId = 0, goals } = Object.values(cm.task).find((task) => task?.name === name) ?? {};
    gd.task.TaskProcessUpdate({ taskId, state: 2, goalDataList: [{ goalId: Number(goals), curCount: 0 }] });
  };
  const ends = [
    () => hunt('初入荒原'),
    () => {
      const [leader] = Object.values(emIns.getAllMonster());
      Object.assign(leader?.gameObject ?? {}, { config: cm.monster[110] });
      emIns.selectEntity(leader?.uid);
    },
  ];
  for (const end of ends) {
    hunt('沉睡者');
    me.tap('沉睡者');
    me.wait(50);
    expect(me.texts).toContain(cm.monster[110]?.name);
    end();
    expect(uim.getUI(UIType.taskBoss)).toBeUndefined();
    me.wait(1500);
  }
});

test('a phone draws tasks, chat and tooltips large enough to read', () => {
  const me = new Client();
  const { mStage, tipsManager } = me.game;
  mStage.fit(844, 390, 1);
  me.enter();
  me.open(UIType.mainScreen);
  tipsManager.showTips(5, '说来话长', 28);
  me.wait(500);
  const high = (text: string) => {
    const label = me.find(text) as Label;
    return Math.round(label.size * label.getGlobalTransform().a * mStage.pixels);
  };
  expect(['初入荒原', '[主线]', '[系统]', '说来话长'].map(high)).toEqual([11, 11, 11, 11]);
});
