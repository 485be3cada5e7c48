import { expect, test } from 'vitest';
import { Client, UIData } from '../../test/client.ts';
import type { PopCommon } from '../ui/PopCommon.ts';
import { UIType } from '../ui/uiTypes.ts';

test('a task leads to its place, also from another map and by teleport, and there the hunt begins', () => {
  const me = new Client();
  me.enter();
  const { gd } = me.game;
  const hunts = () => gd.arpgInst.autoFightType === 1 && gd.arpgInst.findMonsterid;
  const wait = (until: () => unknown) => {
    for (let second = 0; second < 60 && !until(); second++) me.wait(1000);
  };
  const task = gd.task.currentMainTask as NonNullable<typeof gd.task.currentMainTask>;
  wait(() => me.game.emIns.firstPlayer);
  gd.map.gotoStagePoint(30, 30, 1);
  wait(() => gd.map.curMapId === 1);
  expect(hunts()).toBe(false);
  gd.task.gotask();
  wait(hunts);
  expect([gd.map.curMapId, hunts()]).toEqual([2, 101]);

  gd.arpgInst.setAutoFight();
  // The question whether to fly goes when one has walked there.
  gd.map.gotoStagePoint(30, 30, 1);
  wait(() => gd.map.curMapId === 1);
  gd.task.follow(task);
  const asks = () => me.texts.includes('任务在另一张地图，现在就过去吗？');
  const asked = asks();
  gd.map.gotoStagePoint(50, 80, 2);
  wait(() => gd.map.curMapId === 2);
  expect([asked, asks()]).toEqual([true, false]);
  me.wait(2000);
  gd.task.transForTask(task);
  me.wait(500);
  expect(hunts()).toBe(101);

  // A duel only interrupts it, whatever she is led to there.
  const { net } = me.game;
  const here = () => {
    const { gridX: x = 0, gridY: y = 0 } = me.game.emIns.firstPlayer?.gameObject ?? {};
    return { mapId: gd.map.curMapId, x, y, freely: true };
  };
  const duel = () => {
    net.TiantiModel.ins().match();
    me.wait(100);
    const { uniqueDuplicateId: id, duplicateId } = gd.tianti.matchInfo as NonNullable<typeof gd.tianti.matchInfo>;
    net.DuplicateModel.ins().fight(id, duplicateId);
    wait(() => gd.arpgInst.cfgId === duplicateId);
    gd.task.setOutFor(here());
    net.DuplicateModel.ins().leave();
    wait(() => gd.map.curMapId === 2);
    wait(() => gd.arpgInst.autoFightType === 1);
    return hunts();
  };
  expect(duel()).toBe(101);
  // So it does when she hunts whatever lives there.
  gd.task.setOutFor(here());
  expect([gd.arpgInst.findMonsterid, duel()]).toEqual([0, 0]);
});

test('a bounty leads to its leader, and there the fight begins; where nobody can be fought one is told', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { gd } = me.game;
  player.game.world.travel(player, { mapId: 1, x: 36, y: 30 });
  me.wait(1000);
  gd.arpgInst.setAutoFight(1);
  const told = () => {
    for (let second = 0; second < 15; second++) {
      me.wait(1000);
      if (me.texts.includes('附近没有可攻击的目标')) return true;
    }
    return false;
  };
  // Not over a window that is being read.
  me.open(UIType.lairResult, new UIData({ result: 1, rewardList: [] }));
  expect(told()).toBe(false);
  me.game.uim.hide(UIType.lairResult);
  expect(told()).toBe(true);

  // On the way there she is asked whether she dares.
  const { map } = me.game.cm;
  Object.assign(map, { 3: { ...map[3], deathDrop: '30#1' } });
  me.open(UIType.bounties);
  me.tap('高级悬赏');
  me.tap('前 往');
  me.wait(100);
  me.tap('确 定');
  for (let second = 0; second < 60 && !gd.arpgInst.findMonsterid; second++) me.wait(1000);
  expect([gd.arpgInst.autoFightType, gd.arpgInst.findMonsterid]).toEqual([1, 114]);
});

test('whoever flies to a leader far above her for a task is asked once', () => {
  const me = new Client();
  me.enter();
  const { gd, cm } = me.game;
  gd.map.gotoStagePoint(30, 30, 1);
  for (let second = 0; second < 60 && gd.map.curMapId !== 1; second++) me.wait(1000);
  const goal = Object.values(cm.goals).find((one) => one?.monsterId === 110 && one.mapId === '2');
  const { id = 0 } = Object.values(cm.task).find((task) => task?.goals === String(goal?.id)) ?? {};
  gd.task.follow({ id, state: 2, type: 1, goalDataList: [{ goalId: goal?.id ?? 0, curCount: 0 }] });
  me.wait(100);
  expect(me.texts).toContain('沉睡者·赤鳞有50级，远比你强。仍要前往？');
  me.tap('确 定');
  me.wait(1000);
  expect(gd.map.curMapId).toBe(2);
});

test('whoever is led to a leader who has just fallen reads when he is back', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, cm } = me.game;
  const king = 111;
  const goal = Object.values(cm.goals).find((one) => one?.monsterId === king);
  const { id = 0 } = Object.values(cm.task).find((task) => task?.goals === String(goal?.id)) ?? {};
  const place = { mapId: Number(goal?.mapId), x: Number(goal?.x), y: Number(goal?.y) };
  player.game.world.travel(player, place);
  me.wait(1000);
  const person = player.game.world.person(player);
  const wolf = person.scene.monsters.find(({ beast }) => beast.look.id === king);
  wolf?.lose(wolf.life.hp, person);
  wolf?.fell(person);
  me.wait(5000);
  const told = () => me.texts.filter((text) => /^狼王·啸月不在，\d\d:\d\d后复活$/.test(text)).length;
  expect(told()).toBe(0);
  gd.task.follow({ id, state: 2, type: 1, goalDataList: [{ goalId: goal?.id ?? 0, curCount: 0 }] });
  me.wait(300);
  if (me.texts.includes('确 定')) me.tap('确 定');
  me.wait(300);
  expect(told()).toBe(1);
});

test('a task that is done in a window shows its page and the own role there, whatever was open', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, cm } = me.game;
  const window = me.open<PopCommon>(UIType.character, new UIData(undefined, 1, 2));
  const shown = () => [window.currSelectRadioIndex, window.heroType];
  const before = shown();
  Object.assign(cm.goals, { 1: { id: 1, count: 1, link: `1#${UIType.character}#3` } });
  gd.task.follow({ id: 1, type: 1, state: 2, goalDataList: [{ goalId: 1, curCount: 0 }] });
  expect([before, shown()]).toEqual([
    [1, 2],
    [3, 1],
  ]);
});
