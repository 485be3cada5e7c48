// A lighter burden: of each kind of play the reward of the tier that the player has reached, once a day without playing.
import { Activity } from '../../src/net/modules/activity.ts';
import type { BurdenRow } from '../../src/tables/activities.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { pairs } from '../../src/utils/packed.ts';
import { tiersOf } from '../../src/utils/rules/tiers.ts';
import { activitiesOf } from '../activities/activitiesOf.ts';
import { ownRewards } from '../activities/ownRewards.ts';
import { giveAll } from '../bag/giveAll.ts';
import { entering } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';

const { clean } = sampleTables();
const burden = today('burden', () => ({ kinds: [] as number[] }));
const tellBurden = (player: Player, activityId: number) => player.send(Activity, 4043, { activityId, taken: burden(player).kinds });
ownRewards.set(ShowType.lighterBurden, (player, activityId, kind, id) => {
  const tiers = tiersOf(clean as Record<string, Record<string, BurdenRow>>, activityId, (condition) => conditionHolds(player, condition));
  const tier = tiers.find((one) => one.kind === kind && one.row.id === id) ?? player.refuse('没有这个奖励');
  if (burden(player).kinds.includes(kind)) player.refuse('奖励已领取');
  giveAll(player, tier.row.reward);
  burden(player).kinds.push(kind);
  tellBurden(player, activityId);
  player.send(
    Activity,
    4045,
    pairs(tier.row.reward).map(([itemId, itemCount]) => ({ itemId, itemCount })),
  );
});

function tell(player: Player): void {
  for (const { id } of activitiesOf(ShowType.lighterBurden)) tellBurden(player, id);
}
export const burdenEntering = entering('features', tell);
