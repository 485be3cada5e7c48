import { expect, test, vi } from 'vitest';
import { SecondTimerUtil } from './SecondTimerUtil.ts';

test.each([
  ['a second exactly is not enough', [1000, 2000], 0],
  ['a millisecond more is', [1000, 2001], 1],
  ['a stall is caught up at three runs a tick', [1000, 6500], 3],
  ['and goes on with the next tick', [1000, 6500, 6600], 5],
  ['what is left over counts towards the next second', [1000, 2600, 3001], 2],
  ['a clock that goes back starts anew', [9000, 5000, 5900], 0],
])('%s', (_what, ticks, runs) => {
  const timer = new SecondTimerUtil();
  const task = vi.fn();
  timer.addSecondTask(task);
  for (const totalGameTime of ticks) timer.updateLogic({ totalGameTime });
  expect(task).toHaveBeenCalledTimes(runs);
});

test('after resetTime nothing is caught up, and a removed task is not run in the same pass', () => {
  const timer = new SecondTimerUtil();
  const late = vi.fn();
  const first = vi.fn(() => timer.removeTask(id));
  timer.addSecondTask(first);
  const id = timer.addSecondTask(late);
  timer.updateLogic({ totalGameTime: 1000 });
  timer.resetTime();
  timer.updateLogic({ totalGameTime: 60_000 });
  expect(first).not.toHaveBeenCalled();
  timer.updateLogic({ totalGameTime: 61_001 });
  expect(first).toHaveBeenCalledOnce();
  expect(late).not.toHaveBeenCalled();
});
