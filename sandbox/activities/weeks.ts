// The periods of the hall of fame: weeks since the server's opening.

import type { Tables } from '../../src/tables/tables.ts';
import { DAY, weekEnds, weekOf } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import { sampleTables } from '../tables.ts';

const HALL = 2110;
export const periodOf = ({ now, saved }: Game, time = now): number => weekOf(time) - weekOf(saved.opened) + 1;
export const weekOfPeriod = ({ saved }: Game, period: number): number => weekOf(saved.opened) + period - 1;
/** What is spent in the last half hour doesn't count any more. */
export const countsForHall = (time: number): boolean => weekEnds(time) - time > 1_800_000;

/** The activities as a client loads them now. */
export function activitiesNow(game: Game): Tables['activitys'] {
  const { activitys } = sampleTables();
  const hall = activitys[HALL];
  const [begin, end] = [weekEnds(game.now - 7 * DAY), weekEnds(game.now)].map((time) => time / 1000) as [number, number];
  return { ...activitys, ...(hall && { [HALL]: { ...hall, param: `0#0#${periodOf(game)}`, fixStartTime: begin, fixOverTime: end } }) };
}
