import { DataBase } from './DataBase.ts';

export class StallData extends DataBase<'stall'> {
  /** What runs for how long, as one buff each. */
  stallTime: Record<number, number> = {};
}
