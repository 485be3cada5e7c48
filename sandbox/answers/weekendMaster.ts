// The weekend's master of hunts: one reward for so many, and a title.
import { Activity } from '../../src/net/modules/activity.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { activitiesOf } from '../activities/activitiesOf.ts';
import { ownRewards } from '../activities/ownRewards.ts';
import { hunted } from '../activities/sold.ts';
import { giveAll } from '../bag/giveAll.ts';
import { entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { winTitle } from './wardrobe.ts';

const { activitys, global } = sampleTables();
const [FAR, CLAIMED] = [80, 2];
const state = part('weekendHunts', ({ role }) => ({ hunts: role.level >= FAR ? 24 : 0, master: false }));
const [needed = 0, title = 0] = splitNum(String(global[GlobalId.weekendMaster]?.value ?? ''), '#');
function tellHunts(player: Player): void {
  for (const { id: activityId } of activitiesOf(ShowType.weekendMaster)) {
    player.send(Activity, 4008, { activityId, num: state(player).hunts });
    player.send(Activity, 4006, { activityId, state: state(player).master ? CLAIMED : 0 });
  }
}
hunted.push((player, count) => {
  state(player).hunts += count;
  tellHunts(player);
});
ownRewards.set(ShowType.weekendMaster, (player, activityId) => {
  const own = state(player);
  if (own.master) player.refuse('奖励已领取');
  if (own.hunts < needed) player.refuse('尚未达成领取条件');
  giveAll(player, activitys[activityId]?.param ?? '');
  winTitle(player, title);
  own.master = true;
  tellHunts(player);
});

export const masterEntering = entering('features', tellHunts);
