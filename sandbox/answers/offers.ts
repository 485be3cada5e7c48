// Offers with an end: the rush of the first days begins when a role enters that has grown enough for it.
import { Activity } from '../../src/net/modules/activity.ts';
import { counts, goalsMoved, rechargeOf, tellGroup } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { paid } from '../roles/payments.ts';

const RUSH = 550;
const GROUPS = [568, 614];
const LEVEL = 60;
const LASTS = 3 * 86_400_000;
const rush = part('rush', () => ({ since: 0 }));

counts.set(GoalType.ever, (player) => rechargeOf(player).ever);
paid.push((player) => goalsMoved(player, GoalType.ever));
function tell(player: Player): void {
  const own = rush(player);
  if (player.role.level < LEVEL) return;
  own.since ||= player.game.now;
  const end = own.since + LASTS;
  if (player.game.now < end) player.send(Activity, 4015, [{ activityId: RUSH, endTime: Math.floor(end / 1000) }]);
}
export const offersEntering = entering('features', (player) => {
  tell(player);
  for (const group of GROUPS) tellGroup(player, group);
});
