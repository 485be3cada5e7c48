import { expect, test } from 'vitest';
import { Data } from '../../../test/data.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { offeredIn } from './menuTabs.ts';

const CLOSED = '10099';
const row = (id: number, showType: number, more: Partial<ActivityRow> = {}): ActivityRow => ({ id, name: '', group: 5, showType, ...more });

test('what a group offers: by index, some of it only under conditions of its own', () => {
  const rows = [
    row(1, 2, { index: 3 }),
    row(2, 39),
    row(3, 2, { conditions: CLOSED }),
    row(4, 137, { conditions: CLOSED, index: 1 }),
    row(5, 220, { picture: 'a', index: 2 }),
    row(6, 220, { picture: 'a' }),
    row(7, 220, { picture: 'b', index: 2 }),
    row(8, 100003),
    row(9, 34),
    row(10, 501),
    row(11, 2, { group: 6 }),
  ];
  const { gd } = new Data({
    activitys: Object.fromEntries(rows.map((one) => [one.id, one])),
    activitygoals: { 9: [{ id: 1, goal: 1, type: 1, goalShow: '', showReward: '' }] },
    conditions: { 10099: { conditionType: 1, conditionParam: '99' } as never },
  });
  gd.serv.openDay = 1;
  const ids = () => offeredIn(5).map(({ id }) => id);
  expect(ids()).toEqual([10, 5, 7, 1]);
  expect(gd.activity.charge3to4[5]?.a?.map(({ id }) => id)).toEqual([5, 6]);

  gd.activity.payTZHasBought = [4];
  gd.angler.activity_groups[5] = { 8: 0 };
  gd.activity.touZiAlreadyBought[10] = true;
  const goal = { goal: 1, goalType: 1, rewardState: 1, leftCount: 0, now: 1, total: 1 };
  gd.activity.activitygroups[5] = { 9: { activityId: 9, goalBean: [goal] } };
  expect(ids()).toEqual([8, 9, 4, 5, 7, 1]);
  goal.rewardState = 2;
  expect(ids()).not.toContain(9);
});
