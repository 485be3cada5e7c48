// What a role has done for the first time: tasks of the main line ask for it, and what was done before counts.
import { activityRuns } from '../../src/utils/rules/activityDays.ts';
import { calendarOf, taken } from '../activities/goals.ts';
import { MASTER } from '../activities/masterTrial.ts';
import { isDrawn } from '../bosses/bounties.ts';
import { granted, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { isTruce } from '../ladder/season.ts';
import { prize } from '../mail/prizes.ts';
import { stepOf } from '../roles/rebirth.ts';
import { assign, begun, comeOn, FAR, hunts, mainTask } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';
import { stagesCleared } from '../towers/towers.ts';
import { type Deed, felled, isHunt, LINE, type Step } from './line.ts';

const { activitys } = sampleTables();
/** By task. */
const done = part('deeds', (): { tasks: number[] } => ({ tasks: [] }));
/** The tasks that ask for a deed, by its name: every request looks here. */
const ASKED = new Map<string, number[]>();
for (const [at, step] of LINE.entries()) {
  if (!isHunt(step)) for (const deed of step.does) ASKED.set(deed, [...(ASKED.get(deed) ?? []), at + 1]);
}

/** `deed`: a request that was granted, or what takes longer than one. */
export function did(player: Player, deed: string): void {
  for (const task of ASKED.get(deed) ?? []) {
    const { tasks } = done(player);
    if (tasks.includes(task)) continue;
    tasks.push(task);
    comeOn(player, task);
  }
}
granted.push(did);
hunts.push((player, monsterId) => did(player, felled(monsterId)));
taken.push((player, activityId) => {
  if (activityId === MASTER) did(player, 'trial');
});

const STARS = 10;
/** Deeds that the role itself shows. */
const SHOWN: Readonly<Record<string, (player: Player, step: Deed) => boolean>> = {
  stars(player, { to = 1 }) {
    const { level, point } = stepOf(player, 1);
    return level >= to || (level === to - 1 && point >= STARS);
  },
  rebirth: (player, { to = 1 }) => stepOf(player, 1).level >= to,
  level: (player, { to = 1 }) => player.role.level >= to,
  tower: (player, { to = 1 }) => stagesCleared(player) >= to,
  secondBounty: (player) => isDrawn(player, 2),
};
const isShown = (player: Player, step: Step | undefined) =>
  !!step && !isHunt(step) && step.does.some((deed) => SHOWN[deed]?.(player, step));
granted.push((player) => {
  const task = mainTask(player);
  if (isShown(player, LINE[task - 1])) comeOn(player, task);
});
/** Whoever came to the line's end when it was shorter goes on, with what the next task takes. */
function goOn(player: Player): void {
  const isMissing = (step: Step) => !isHunt(step) && step.does.some((deed) => SHOWN[deed]) && !isShown(player, step);
  const next = LINE.findIndex((step) => step.level > player.role.level || isMissing(step));
  if (next < 0 || player.role.level >= FAR) return;
  assign(player, next + 1);
  prize(player, LINE[next - 1]?.gives, '任务奖励');
}

/** Its event is over, or the ladder rests. */
function isClosed(player: Player, task: number): boolean {
  const step = LINE[task - 1];
  if (!step || isHunt(step)) return false;
  const row = activitys[step.activity ?? 0];
  return (!!row && !activityRuns(row, calendarOf(player))) || (step.does.includes('duel') && isTruce(player.game));
}
/** The main line waits for no calendar: what can't be done now is passed over, like what was done before. */
export function passOver(player: Player): void {
  const task = mainTask(player);
  if (!task) goOn(player);
  else if (done(player).tasks.includes(task) || isShown(player, LINE[task - 1]) || isClosed(player, task)) comeOn(player, task);
}
begun.push(passOver);
