// Races in which one value of the role counts: the page is told of those that the client can't know.
import { Activity } from '../../src/net/modules/activity.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { careerPart, pairs, splitNum } from '../../src/utils/packed.ts';
import { activitiesOf } from '../activities/activitiesOf.ts';
import { counts, goalsMoved, tellGoals } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { ownNews } from '../activities/ownRewards.ts';
import { spentEver } from '../activities/spending.ts';
import { rowOf, spent } from '../bag/Bag.ts';
import { wornBy } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { fightPower } from '../roles/attributes.ts';
import { cutOf, guardiansOf, starsOf } from '../roles/cultivation.ts';
import { forgeOf } from '../roles/forge.ts';
import { ranksOf } from '../roles/ranks.ts';
import { linesOf } from '../roles/wardrobe.ts';
import { sampleTables } from '../tables.ts';
import { weaponPowers } from './divineWeapons.ts';

const SPENDING = 29;
const PENDANT = 403;
const { equipsuit, ring } = sampleTables();
const suits = Object.values(equipsuit).flatMap((row) => row ?? []);

const sum = (powers: readonly number[]): number => powers.reduce((all, one) => all + one, 0);
const pendantOf = (player: Player): number => forgeOf(player)[1].tempered[PENDANT] ?? 0;
const suitPowers = (player: Player): number[] => {
  const worn = Object.values(wornBy(player)).map(({ itemId }) => itemId);
  return suits.map(({ equipid, attribute }) => {
    const pieces = splitNum(equipid, '#');
    const own = pieces.filter((id) => worn.includes(id)).map((id) => rowOf(id)[ItemCol.attributes]);
    const given = own.length === pieces.length ? [...own, attribute] : own;
    return sum(given.map((list) => fightPower(Object.fromEntries(pairs(careerPart(list, player.role.career), '|')))));
  });
};
counts.set(GoalType.spent, spentEver);
counts.set(GoalType.pendant, pendantOf);
counts.set(GoalType.weapons, (player) => sum(weaponPowers(player)));
counts.set(GoalType.suits, (player) => sum(suitPowers(player)));
counts.set(GoalType.rank, (player) => ranksOf(player)[1]);
counts.set(GoalType.cutting, (player) => cutOf(player).level);
counts.set(GoalType.guardians, (player) => sum(Object.values(guardiansOf(player).list).map(starsOf)));
counts.set(GoalType.refining, (player) => sum(Object.values(forgeOf(player)[1].tempered)));
counts.set(GoalType.formation, (player) => ring[linesOf(player).formation[1].row]?.group ?? 0);

function tell(player: Player, activityId: number): void {
  player.send(Activity, 4010, { activityId, num: spentEver(player) });
  const values = { suitPowers: suitPowers(player), shenBingPowers: weaponPowers(player), yupeiLv: pendantOf(player) };
  player.send(Activity, 4029, { activityId, ...values });
  tellGoals(player, activityId);
}
ownNews.set(ShowType.race, tell);
ownNews.set(ShowType.longRace, tell);
spent.push((player) => {
  for (const { id, activityType } of [ShowType.race, ShowType.longRace].flatMap(activitiesOf))
    if (activityType === SPENDING) player.send(Activity, 4010, { activityId: id, num: spentEver(player) });
  goalsMoved(player, GoalType.spent);
});
