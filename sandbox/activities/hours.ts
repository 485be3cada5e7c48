// The hours of the day's events.
import { splitNum } from '../../src/utils/packed.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { DailyEvent } from './dailyEvents.ts';

const rows = sampleTables().dailyActivityTime;
export function eventRuns({ game }: Player, id: number): boolean {
  const row = rows[id];
  const now = new Date(game.now);
  const minute = now.getHours() * 60 + now.getMinutes();
  const today = !row?.weekday || splitNum(row.weekday, '#').includes(now.getDay() || 7);
  return !!row && today && minute >= row.startTime && minute < row.overTime;
}
const HUNTS = [DailyEvent.noonHunt, DailyEvent.nightHunt, DailyEvent.weekendHunt];
export const isHunt = (player: Player): boolean => HUNTS.some((id) => eventRuns(player, id));
