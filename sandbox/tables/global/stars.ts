import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

/** The stars come to the main screen from level 20 on. */
export const rows: Rows<'global'> = { [GlobalId.firstDaysTask]: { value: '0' }, [GlobalId.rankGoalsOpen]: { value: '10020' } };
