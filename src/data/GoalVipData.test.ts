/*
 * Feeds lists of level states through the receiver of message 218002 and checks which level
 * GoalVipData takes as the one in progress, when the rise is announced, and what it gives as the
 * next level.
 */
import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Fakevip } from '../net/modules/fakevip.ts';
import { UIType } from '../ui/uiTypes.ts';

test.each([
  { states: [2, 1, 0], lv: 3 },
  { states: [1, 1], lv: 2 },
  { states: [0, 0, 2], lv: 2 },
])('levels in the states $states leave $lv in progress; only a later rise is news', ({ states, lv }) => {
  const run = new Data();
  const tell = (all: readonly number[]) =>
    run.receive(
      Fakevip,
      218002,
      all.map((isReceivePrize, i) => ({ level: i + 1, isReceivePrize, fakeVipGoalBean: [] })),
    );
  tell(states);
  // No window opens yet, since the first list has no earlier level to rise from.
  expect([run.gd.goalVipData.lv, run.windows]).toEqual([lv, []]);
  tell([2, 2, 2, 0]);
  expect(run.gd.goalVipData.next).toBe(4);
  expect([run.gd.goalVipData.lv, run.windows]).toEqual([4, [UIType.news]]);
  // The last one is done, too: nothing is left to be bought.
  tell([2, 2, 2, 1]);
  expect(run.gd.goalVipData.next).toBe(5);
});
