import { ShowType } from '../../src/tables/names/showTypes.ts';
import type { Rows } from '../tables.ts';

type Row = Rows<'activitys'>[number];
/** From the first day on without an end: its page counts down to midnight. */
export const ENDLESS = { startTime: 1, overTime: 999, showOverTime: 999 };
/** Cumulative recharges of the first days stand behind one tab. */
export const SHARES_TAB = { activityType: 85, index: 2207 };
/** Groups: 1 a new server, 4 the weekend, 5 recharges, 23 investments, 28 servers that came together, 83 carnival, 140 pay investments. */
export const activityRow = (
  id: number,
  group: number,
  showType: keyof typeof ShowType,
  name: string,
  picture: string,
  description: string,
  more: Partial<Row> = {},
): Row => ({
  id,
  group,
  showType: ShowType[showType],
  name,
  picture,
  description,
  index: id,
  remind: 1,
  ...('overTime' in more ? { startTime: 1 } : ENDLESS),
  ...more,
});
