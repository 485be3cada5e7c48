// Pieces that are bought back. Who was the first in the world to pick up one of the single pieces is remembered.
import { Activity } from '../../src/net/modules/activity.ts';
import type { ActivityGoalRow } from '../../src/tables/activities.ts';
import { pairs } from '../../src/utils/packed.ts';
import { counts, goalsMoved, leftOf, taken } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { Bag } from '../bag/Bag.ts';
import { picked } from '../bag/picking.ts';
import { entering, tellEverybody, worldPart } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';

const { activitygoals, activitys } = sampleTables();
const SINGLE = 419;

counts.set(GoalType.handedIn, (player, activityId, goal) => {
  const bag = new Bag(player);
  const row = activitygoals[activityId]?.find((one) => one.goal === goal);
  return row && pairs(row.cost).every(([itemId, count]) => bag.count(itemId) >= count) ? row.goal : 0;
});

/** By goal. */
const finders = worldPart('firstPieces', (): Record<number, string> => ({ 4: '剑吹雪' }));
const goalOf = (id: number) => activitygoals[SINGLE]?.find((one) => one.id === id);
function tell(player: Player, row: ActivityGoalRow | undefined, isFinder = false): void {
  const playerName = finders(player.game)[row?.id ?? 0];
  if (row && playerName)
    player.send(Activity, 4024, {
      recycleCfgId: row.id,
      status: Number(isFinder),
      playerName,
      leftCount: leftOf(player.game, SINGLE, row),
    });
}
picked.push((player, itemId) => {
  goalsMoved(player, GoalType.handedIn);
  const row = activitygoals[SINGLE]?.find(({ cost }) => pairs(cost)[0]?.[0] === itemId);
  const known = finders(player.game);
  // It counts for those only whom the activity is for.
  if (!row || known[row.id] || !conditionHolds(player, activitys[SINGLE]?.conditions)) return;
  known[row.id] = player.role.name;
  tellEverybody(player.game, (one) => tell(one, row, one === player));
});
taken.push((player, activityId, row) => {
  if (row.type !== GoalType.handedIn) return;
  goalsMoved(player, row.type);
  if (activityId === SINGLE) tellEverybody(player.game, (one) => tell(one, row));
});
export const recyclingEntering = entering('features', (player) => {
  for (const id of Object.keys(finders(player.game))) tell(player, goalOf(Number(id)));
});
