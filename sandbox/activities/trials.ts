// Trials of the day: what the role has done counts for the day and for the week.
import { assign } from '../../src/engine/assign.ts';
import { Dailyactive } from '../../src/net/modules/dailyactive.ts';
import { part } from '../game/answers.ts';
import { dayOf, weekOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { earned } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';
import { ORE } from '../world/crops.ts';
import { gathered } from '../world/gathering.ts';
import { chore, missedOf } from './chores.ts';
import { isHunt } from './hours.ts';
import { Chore, Trial } from './trialIds.ts';

const rows = sampleTables().dailytask;
const TARGETS: Record<number, number> = { [Trial.hunt]: 50, [Trial.mine]: 3 };
const targetOf = (id: number) => TARGETS[id] ?? 1;

type Trials = { day: number; week: number; done: Record<number, number>; daily: number[]; weekly: number[]; weekPoint: number };
const kept = part('trials', ({ role }): Trials => {
  const done: Record<number, number> = role.level < 80 ? {} : { [Trial.hunt]: 50, [Trial.mine]: 1 };
  return { day: 0, week: 0, done, daily: [], weekly: [], weekPoint: role.level < 80 ? 0 : 240 };
});
/** As they stand today. */
export function trialsOf(player: Player): Trials {
  const own = kept(player);
  const day = dayOf(player.game.now);
  const week = weekOf(player.game.now);
  if (own.week && own.week !== week) assign(own, { weekPoint: 0, weekly: [] });
  if (own.day && own.day !== day) assign(own, { done: {}, daily: [] });
  return assign(own, { day, week });
}
export const pointsOf = (player: Player): number =>
  Object.values(rows).reduce((sum, row) => sum + (row && (trialsOf(player).done[row.id] ?? 0) >= targetOf(row.id) ? row.point : 0), 0);

const hasMissed = (player: Player) => Object.values(missedOf(player)).some((count) => count > 0);
export function tellTrials(player: Player): void {
  const { done, daily, weekly, weekPoint } = trialsOf(player);
  player.send(Dailyactive, 56001, {
    dailyPoint: pointsOf(player),
    weekPoint,
    dailyRewardDrawList: daily,
    weekRewardList: weekly,
    dailyTaskInfoList: Object.keys(rows).flatMap((key) => {
      const id = Number(key);
      const progress = done[id] ?? 0;
      if (id === Trial.retrieve && !progress && !hasMissed(player)) return [];
      return { id, progress, target: targetOf(id), hasDrawCount: progress };
    }),
  });
}
const patrolled = chore(Chore.patrol, 1);
export function advance(player: Player, id: number): void {
  const own = trialsOf(player);
  const count = own.done[id] ?? 0;
  if (count >= targetOf(id)) return;
  own.done[id] = count + 1;
  if (id === Trial.hunt && count + 1 === targetOf(id)) patrolled(player);
  if (count + 1 === targetOf(id)) own.weekPoint += rows[id]?.point ?? 0;
  tellTrials(player);
}
gathered.push((player, monsterId) => {
  if (monsterId === ORE) advance(player, Trial.mine);
});
earned.push((player) => {
  advance(player, Trial.hunt);
  if (isHunt(player)) advance(player, Trial.hunt);
});
