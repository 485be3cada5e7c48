import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { Newcomer } from '../../test/newcomer.ts';
import { running } from '../roles/tasks.ts';
import { passOver } from './deeds.ts';
import { isHunt, LINE } from './line.ts';

/** What stands in two places: who changes it in one would change it in the other, until the next restart. */
function* twins(at: unknown, place = 'world', known = new Map<object, string>()): Generator<string> {
  // Numbers of 64 bits never change.
  if (typeof at !== 'object' || at === null || 'low' in at) return;
  const other = known.get(at);
  if (other) yield `${other} is ${place}`;
  known.set(at, place);
  for (const [key, part] of other ? [] : Object.entries(at)) yield* twins(part, `${place}.${key}`, known);
}

test('a newcomer who taps what the game shows comes to the end of the main line; what she has is hers alone', () => {
  const me = new Client();
  const she = new Newcomer(me, 1, { tap: 500, deed: 0 });
  let tasks = 0;
  while (she.playTask()) tasks++;
  expect(tasks).toBe(LINE.length);
  expect(she.minutesTo(50)).toBeLessThan(60);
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
  delete running(player)[1];
  passOver(player);
  me.wait(100);
  const { gd, cm } = me.game;
  const task = gd.task.currentMainTask?.id ?? 0;
  expect([cm.task[task]?.name, gd.bag.getCount(91601)]).toEqual(['十星连珠', 90]);
  passOver(player);
  expect(running(player)[1]?.id).toBe(task);
});
