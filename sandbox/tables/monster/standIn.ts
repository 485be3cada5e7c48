import { MonsterKind } from '../../../src/tables/monsters.ts';
import type { Rows } from '../../tables.ts';

/** Drawn for every monster when the player wants them simple: it looks like none of them. */
export const STAND_IN = 100;
export const rows: Rows<'monster'> = { [STAND_IN]: { id: STAND_IN, name: '怪物', type: MonsterKind.plain, model: 4201, head: '4201' } };
