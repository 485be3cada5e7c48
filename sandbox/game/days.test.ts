// What was begun before midnight is neither lost after it nor had twice.
import { beforeEach, expect, test, vi } from 'vitest';
import { Client } from '../../test/client.ts';
import { chased } from '../roles/tasks.ts';

const [GUILD_FIGHT, STONE] = [8601, 3041];
beforeEach(() => void vi.setSystemTime(new Date(2030, 4, 8, 23, 59, 30)));
const start = () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game, midnight: () => me.wait(31_000) };
};

test('a task of the boards that was accepted goes on, and the day’s others come beside it', () => {
  const { me, player, cm, gd, net, midnight } = start();
  const [leader = 0, demon = 0] = [gd.task.bossTaskList[0]?.id, gd.task.ChuMoTask?.id];
  for (const id of [leader, demon]) net.TaskModel.ins().accept(id);
  for (const id of [leader, demon]) chased(player, cm.goals[id]?.monsterId ?? 0);
  me.wait(100);
  const begun = () => [...gd.task.bossTaskList, gd.task.ChuMoTask].filter((one) => one && one.state !== 1);
  const before = begun();
  expect(before).toHaveLength(2);
  midnight();
  expect(begun()).toEqual(before);
  expect([gd.task.leftAcceptCount, gd.task.bossTaskList.length]).toEqual([10, 5]);
});

test('points won in a battle that goes on past midnight bring their reward once', () => {
  const { me, player, gd, net, midnight } = start();
  net.DuplicateModel.ins().enter(GUILD_FIGHT);
  me.wait(1000);
  const person = player.game.world.person(player);
  person.scene.round?.score(person, 100);
  const claim = () => {
    const before = gd.bag.getCount(STONE);
    net.WnfcModel.ins().claim();
    me.wait(100);
    return gd.bag.getCount(STONE) - before;
  };
  expect(claim()).toBeGreaterThan(0);
  midnight();
  expect(claim()).toBe(0);
});
