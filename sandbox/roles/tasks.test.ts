import { expect, test, vi } from 'vitest';
import { Input } from '../../src/net/Input.ts';
import { Skill } from '../../src/net/modules/skill.ts';
import { Task } from '../../src/net/modules/task.ts';
import { Other } from '../../test/other.ts';
import { Game } from '../game/Game.ts';
import { isHunt, LINE } from '../story/line.ts';
import { comeOn, hunts, killed, running, sendTasks } from './tasks.ts';

test('the hunt goes on from task to task, and what it brings makes the role grow', () => {
  const game = new Game();
  const heard: number[] = [];
  const session = game.connect({ send: (frame) => heard.push(new Input(frame).readInt()), close: () => {} });
  session.login('me', '');
  session.create('甲', 1, 1);
  const player = session.player;
  if (!player) throw new Error('the server lets nobody in');
  const sent = vi.spyOn(player, 'send');
  const states = () => sent.mock.calls.filter(([, id]) => id === 102001).map(([, , task]) => task as { taskId: number; state: number });

  const hunt = (monsterId: number, count: number) => {
    for (let i = 0; i < count; i++) killed(player, monsterId);
  };
  hunt(101, 9);
  expect(states().map(({ state }) => state)).toEqual([2, 2, 2, 2, 2, 2, 2, 3]);
  game.clock.step(3000);
  expect(states().at(-1)).toMatchObject({ taskId: 2, state: 2 });
  expect(player.role.level).toBeGreaterThan(1);
  for (const [at, step] of LINE.entries()) {
    if (!at) continue;
    expect(player.role.level, step.name).toBeGreaterThanOrEqual(step.level);
    if (isHunt(step)) hunt(step.monsterId, step.count);
    else comeOn(player, at + 1);
    game.clock.step(3000);
  }
  // Whoever was led so quickly may soon be led on to what she has passed over.
  expect(states().map(({ taskId }) => taskId)).toContain(-1);
  expect(sent).toHaveBeenCalledWith(
    Skill,
    9004,
    expect.objectContaining({ type: 1, skillBean: { skillId: 11031, level: 1, skillState: 1 } }),
  );
  expect(sent).toHaveBeenCalledWith(Task, 102001, expect.objectContaining({ taskId: 101001, state: 3 }));
});

test('one who fails to hear of a kill keeps it from nobody else', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const session = new Game().connect({ send: () => {}, close: () => {} });
  session.login('me', '');
  session.create('甲', 1, 1);
  const heard: number[] = [];
  const fails = () => {
    throw new Error('full');
  };
  hunts.unshift(fails);
  hunts.push((_player, monsterId) => void heard.push(monsterId));
  if (session.player) killed(session.player, 101);
  hunts.shift();
  hunts.pop();
  expect([heard, error.mock.calls.length]).toEqual([[101], 1]);
  error.mockRestore();
});

test('the daily patrol comes anew on each day, and only once', () => {
  const game = new Game();
  const one = new Other(game, '甲');
  const told = () => one.heard(102001).at(-1);
  const patrol = () => {
    for (let wolf = 0; wolf < 20; wolf++) killed(one.player, 102);
    one.say('TaskModel.claim', 101001, 1);
  };
  patrol();
  expect(running(one.player)[101]).toBeUndefined();
  sendTasks(one.player);
  expect(running(one.player)[101]).toBeUndefined();
  game.clock.step(86_400_000);
  expect(told()).toMatchObject({ taskId: 101001, state: 2 });
  patrol();
  expect(running(one.player)[101]).toBeUndefined();
  // Yesterday's reward doesn't take today's patrol.
  game.clock.step(86_400_000);
  for (let wolf = 0; wolf < 20; wolf++) killed(one.player, 102);
  game.clock.step(86_400_000);
  for (const left of [true, false]) {
    patrol();
    expect(!!running(one.player)[101]).toBe(left);
  }
});
