// Operating activities: their groups, and the rewards of their goals.
import { Activity } from '../../src/net/modules/activity.ts';
import { pairs } from '../../src/utils/packed.ts';
import { claim, claimed, tellGroup } from '../activities/goals.ts';
import { Bag } from '../bag/Bag.ts';
import { answers } from '../game/answers.ts';

export const activityAnswers = answers(Activity, {
  send1(player, activityId, type, goal) {
    const row = claim(player, activityId, type, goal);
    const bag = new Bag(player);
    if (row.cost) bag.spend(row.cost);
    for (const [itemId, count] of pairs(row.showReward)) bag.give(itemId, count);
    bag.tell();
    claimed(player, activityId, row);
  },
  send3: (player, group) => tellGroup(player, group),
});
