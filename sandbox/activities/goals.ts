// Goals of activities: how far a role is, what it may claim and what it has claimed.
import { assign } from '../../src/engine/assign.ts';
import type { Reply } from '../../src/net/module.ts';
import { Activity } from '../../src/net/modules/activity.ts';
import type { ActivityGoalRow, ActivityRow } from '../../src/tables/activities.ts';
import { activityRuns, type Calendar } from '../../src/utils/rules/activityDays.ts';
import { part, tellEverybody, worldPart } from '../game/answers.ts';
import { dayOf, today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { growth, levelled } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';
import { GoalType } from './goalTypes.ts';

const { activitys, activitygoals, goals } = sampleTables();

type Count = (player: Player, activityId: number, goal: number) => number;
/** Types whose goals are rows of `cm.goals`, which tell how much is needed; of others the goal is the value itself. */
export const listed = new Set<number>();
/** How far a role is, by type of goal. */
export const counts = new Map<number, Count>([
  [GoalType.level, ({ role }) => role.level],
  [GoalType.loginDays, (player) => calendarOf(player).createDay],
  [GoalType.recharge, (player) => rechargeOf(player).today],
  [GoalType.vip, (player) => growth(player).vip],
]);

export function calendarOf({ game, role }: Player): Calendar {
  const days = (since: number) => dayOf(game.now) - dayOf(since) + 1;
  return { openDay: days(game.saved.opened), mergeDay: 0, createDay: days(role.created), now: game.now / 1000 };
}
/** `kinds`: the show types that the request is for. Others mean something else by their parameters. */
export function runningActivity(player: Player, activityId: number, ...kinds: readonly number[]): ActivityRow {
  const row = activitys[activityId];
  if (!row || !activityRuns(row, calendarOf(player))) player.refuse('活动未开启');
  if (kinds.length && !kinds.includes(row.showType)) player.refuse('没有这个活动');
  return row;
}

/** What was paid today and ever, in hundredths. */
export function rechargeOf(player: Player): { day: number; today: number; ever: number } {
  const own = recharges(player);
  const day = dayOf(player.game.now);
  return own.day === day ? own : assign(own, { day, today: 0 });
}
const recharges = part('recharge', ({ game, role }) => ({
  day: dayOf(game.now),
  ...(role.level < 80 ? { today: 0, ever: 0 } : { today: 3000, ever: 128_000 }),
}));
/** How often each goal was claimed, by "activity#type#goal". */
const claims = part('activityGoals', (): Record<string, number> => ({}));
/** The same of all players together, where only so many can be claimed. */
const worldClaims = worldPart('activityGoals', (_: Game): Record<string, number> => ({}));
export const leftOf = (game: Game, activityId: number, row: ActivityGoalRow): number =>
  Math.max(0, (row.count ?? 0) - (worldClaims(game)[keyOf(activityId, row)] ?? 0));
/** Goals of today's recharge can be claimed again each day. */
const claimsToday = today('activityGoalsToday', (): Record<string, number> => ({}));
const keyOf = (activityId: number, { type, goal }: ActivityGoalRow) => `${activityId}#${type}#${goal}`;

type Bean = NonNullable<NonNullable<NonNullable<Reply<typeof Activity, 4004>['activityList']>[number]>['goalBean']>[number];
const reached = (player: Player, activityId: number, { type, goal }: ActivityGoalRow) => counts.get(type)?.(player, activityId, goal) ?? 0;
export function goalBean(player: Player, activityId: number, row: ActivityGoalRow, now = reached(player, activityId, row)) {
  const total = listed.has(row.type) ? (goals[row.goal]?.count ?? 1) : row.goal;
  const claimed = (row.type === GoalType.recharge ? claimsToday : claims)(player)[keyOf(activityId, row)] ?? 0;
  const rewardState = claimed ? 2 : now >= total ? 1 : 0;
  return { goal: row.goal, goalType: row.type, rewardState, leftCount: leftOf(player.game, activityId, row), now, total } satisfies Bean;
}
/** `known` holds what was counted by type, where the role alone counts: give the same one for several groups. */
export function tellGroup(player: Player, groupId: number, known = new Map<number, number>()): void {
  const calendar = calendarOf(player);
  const rows = Object.values(activitys).filter((row) => row?.group === groupId && activityRuns(row, calendar)) as ActivityRow[];
  const activityList = rows.map(({ id }) => {
    const beans = (activitygoals[id] ?? []).map((row) => {
      const bean = goalBean(player, id, row, known.get(row.type));
      if ((counts.get(row.type)?.length ?? 0) < 2) known.set(row.type, bean.now);
      return bean;
    });
    return { activityId: id, goalBean: beans };
  });
  player.send(Activity, 4004, { groupId, activityList });
}
export function claim(player: Player, activityId: number, type: number, goal: number): ActivityGoalRow {
  runningActivity(player, activityId);
  const row = activitygoals[activityId]?.find((one) => one.type === type && one.goal === goal);
  if (!row) return player.refuse('没有这个奖励');
  const { rewardState, leftCount } = goalBean(player, activityId, row);
  if (rewardState === 2) player.refuse('奖励已领取');
  if (rewardState === 0) player.refuse('尚未达成领取条件');
  if (row.count && leftCount <= 0) player.refuse('奖励已被领完');
  return row;
}
/** How many goals of an activity were claimed, but for those of one type. */
export const claimsBeside = (player: Player, activityId: number, type: number): number =>
  Object.entries(claims(player))
    .filter(([key]) => key.startsWith(`${activityId}#`) && !key.startsWith(`${activityId}#${type}#`))
    .reduce((sum, [, times]) => sum + times, 0);
/** Those who hear that a goal was claimed. */
export const taken: ((player: Player, activityId: number, row: ActivityGoalRow) => void)[] = [];
export function claimed(player: Player, activityId: number, row: ActivityGoalRow): void {
  const key = keyOf(activityId, row);
  claims(player)[key] = (claims(player)[key] ?? 0) + 1;
  claimsToday(player)[key] = 1;
  const tell = (one: Player) => {
    const { rewardState: state, leftCount } = goalBean(one, activityId, row);
    const group = activitys[activityId]?.group ?? 0;
    one.send(Activity, 4002, { group, activityId, goal: row.goal, type: row.type, leftCount, state });
  };
  if (row.count) {
    worldClaims(player.game)[key] = (worldClaims(player.game)[key] ?? 0) + 1;
    tellEverybody(player.game, tell);
  } else tell(player);
  for (const heard of taken) heard(player, activityId, row);
}
/** Today's goals that were told to be reached. */
const toldReached = new WeakMap<Player, { day: number; keys: Set<string> }>();
function reachedToday(player: Player): Set<string> {
  const day = dayOf(player.game.now);
  const known = toldReached.get(player);
  if (known?.day === day) return known.keys;
  const keys = new Set<string>();
  toldReached.set(player, { day, keys });
  return keys;
}
/** How far the role is with the goals of an activity, or with those of one type that aren't known to be reached; the last one also tells the sum. */
export function tellGoals(player: Player, activityId: number, only = 0): void {
  const group = activitys[activityId]?.group ?? 0;
  const known = reachedToday(player);
  const rows = (activitygoals[activityId] ?? []).filter(({ type }) => !only || type === only);
  for (const row of rows) {
    const { goal, type } = row;
    const { now, total, rewardState: state } = goalBean(player, activityId, row);
    const key = keyOf(activityId, row);
    if (only && now >= total && known.has(key) && row !== rows.at(-1)) continue;
    if (now >= total) known.add(key);
    else known.delete(key);
    player.send(Activity, 4005, { group, activityId, goal, type, now, state, total });
  }
}
/** What goals of that type count has grown. */
export function goalsMoved(player: Player, type: number): void {
  for (const id of Object.keys(activitygoals)) tellGoals(player, Number(id), type);
}
levelled.push((player, body) => {
  if (body === 1) goalsMoved(player, GoalType.level);
});
