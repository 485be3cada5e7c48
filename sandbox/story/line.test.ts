import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { Newcomer } from '../../test/newcomer.ts';
import { growth } from '../roles/growth.ts';
import { running } from '../roles/tasks.ts';
import { passOver } from './deeds.ts';
import { isHunt, LINE, STORY } from './line.ts';

/** What stands in two places: who changes it in one would change it in the other, until the next restart. */
function* twins(at: unknown, place = 'world', known = new Map<object, string>()): Generator<string> {
  // Numbers of 64 bits never change.
  if (typeof at !== 'object' || at === null || 'low' in at) return;
  const other = known.get(at);
  if (other) yield `${other} is ${place}`;
  known.set(at, place);
  for (const [key, part] of other ? [] : Object.entries(at)) yield* twins(part, `${place}.${key}`, known);
}

test('a newcomer who taps what the game shows comes to the end of the story; what she has is hers alone', () => {
  const me = new Client();
  const she = new Newcomer(me, 1, { tap: 500, deed: 0 });
  let tasks = 0;
  while (she.playTask()) tasks++;
  expect(tasks).toBe(STORY.length);
  expect(she.minutesTo(50)).toBeLessThan(60);
  expect(she.minutesTo(70)).toBeLessThan(90);
  expect(she.deaths).toBeLessThan(4);
  expect([...twins(me.server?.saved)]).toEqual([]);
}, 900_000);

test('no two hunts in a row are for the same beasts', () => {
  const hunted = LINE.filter(isHunt).map(({ monsterId }) => monsterId);
  expect(hunted.filter((id, at) => id === hunted[at + 1])).toEqual([]);
});

test('an event that is over, or a ladder that rests, holds nobody up', () => {
  const me = new Client();
  const player = me.enter();
  const trial = LINE.findIndex(({ name }) => name === '试炼') + 1;
  running(player)[1] = { id: trial, state: 2, counts: [0] };
  // A world that opened long ago: its trial is over.
  player.game.saved.opened -= 1000 * 86_400_000;
  passOver(player);
  me.wait(3000);
  expect(running(player)[1]?.id).toBe(trial + 1);
});

test('whoever came to the end when the line was shorter goes on, and has what that takes', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, cm } = me.game;
  const goOn = (level: number) => {
    delete running(player)[1];
    player.role.level = level;
    passOver(player);
    me.wait(100);
    return cm.task[gd.task.currentMainTask?.id ?? 0]?.name;
  };
  expect([goOn(50), gd.bag.getCount(91601)]).toEqual(['十星连珠', 90]);
  const task = running(player)[1]?.id;
  passOver(player);
  expect(running(player)[1]?.id).toBe(task);

  const bounties = { list: [{ type: 2, killInfoList: [1, 1], hasDraw: true }] };
  Object.assign(player.role.parts, { growth: { ...growth(player), rein: 12 }, trialTower: { stars: [3] }, bounties });
  expect(goOn(56)).toBe('没走的人');
});

test('after the story a task names the level of the next rebirth, and then leads there', () => {
  const me = new Client();
  const player = me.enter();
  const shown = () => {
    passOver(player);
    me.wait(3000);
    return me.game.cm.task[me.game.gd.task.currentMainTask?.id ?? 0]?.name;
  };
  Object.assign(growth(player), { rein: 23 });
  running(player)[1] = { id: STORY.length, state: 2, counts: [0] };
  expect([shown(), shown()]).toEqual(['80级见', '80级见']);
  player.role.level = 80;
  expect(shown()).toBe('第3转');
});
