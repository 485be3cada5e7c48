import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';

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
  me.wait(2000);
  gd.task.transForTask(task);
  me.wait(500);
  expect(hunts()).toBe(101);
});
