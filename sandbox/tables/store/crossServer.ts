import { TICKET } from '../../crossServer/plays.ts';
import type { Rows } from '../../tables.ts';
import { shop } from './festival.ts';

/** Gifts for the battles of several servers. */
export const rows: Rows<'store'> = shop(979, 9791, [
  ['3001#20&3041#20&93901#2', 30, { showText: '出征小礼', singleLimit: '0#3', remind: 1 }],
  ['3005#10&3042#10&93902#2', 88, { showText: '出征中礼', singleLimit: '0#2', remind: 1 }],
  ['3044#5&3045#10&3005#20', 168, { showText: '破阵大礼', singleLimit: '0#2', remind: 1 }],
  ['3044#20&3032#3&3042#30', 328, { showText: '绝战大礼', singleLimit: '0#1', remind: 1 }],
  [`${TICKET}#1`, 50, { showText: '决战令', remind: 1 }],
]);
