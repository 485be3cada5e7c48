import { DataBase } from './DataBase.ts';

/** Stalls: nothing fills this. */
export class StallData extends DataBase<'stall'> {
  /** What runs for how long, as one buff each. */
  stallTime: Record<number, number> = {};
}
