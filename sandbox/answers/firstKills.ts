// The first to kill a leader: so many of them are rewarded, and the first one is remembered.
import { Activity } from '../../src/net/modules/activity.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { activitiesOf, present } from '../activities/activitiesOf.ts';
import { ownNews } from '../activities/ownRewards.ts';
import { Announcement, announce } from '../chat/announce.ts';
import { part, tellEverybody, worldPart } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { prize } from '../mail/prizes.ts';
import { isPlayed } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';
import { watchers } from '../world/Monster.ts';

const { firstKill } = sampleTables();
/** Rows whose leader the role has felled; early ones brought a reward. */
const own = part('firstKills', () => ({ rewarded: [] as number[] }));
const EACH = 5;
const kills = worldPart(
  'firstKills',
  () => ({ 111: { num: 3, playerName: '剑吹雪' } }) as Record<number, { num: number; playerName: string }>,
);
function tellKills(player: Player, activityId: number): void {
  const known = kills(player.game);
  const rewardBeans = present(firstKill).map(({ target }) => ({ monsterId: target, ...(known[target] ?? { num: EACH, playerName: '' }) }));
  player.send(Activity, 4039, { activityId, rewardBeans });
}
watchers.push(({ dead, beast }, owner) => {
  const row = present(firstKill).find(({ target }) => target === beast.look.id);
  // What the people of the world fell is hearsay.
  if (!dead || !owner || !row || !isPlayed(owner.player)) return;
  const { player } = owner;
  const known = kills(player.game);
  const { num, playerName } = known[row.target] ?? { num: EACH, playerName: '' };
  const { rewarded } = own(player);
  if (rewarded.includes(row.id)) return;
  rewarded.push(row.id);
  announce(player.game, playerName ? Announcement.leaderFell : Announcement.firstFall, player.role.name, beast.look.name);
  if (!num) return;
  known[row.target] = { num: num - 1, playerName: playerName || player.role.name };
  prize(player, row.showReward, '首杀奖励');
  const activityId = activitiesOf(ShowType.firstKills)[0]?.id ?? 0;
  tellEverybody(player.game, (one) => tellKills(one, activityId));
});
ownNews.set(ShowType.firstKills, tellKills);
