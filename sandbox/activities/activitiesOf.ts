import type { ActivityRow } from '../../src/tables/activities.ts';
import { sampleTables } from '../tables.ts';

const all = Object.values(sampleTables().activitys) as ActivityRow[];
export const activitiesOf = (showType: number): ActivityRow[] => all.filter((row) => row.showType === showType);
/** The rows of a table that are there. */
export const present = <T>(table: Record<string, T | undefined> | undefined): T[] =>
  Object.values(table ?? {}).filter((one) => !!one) as T[];
