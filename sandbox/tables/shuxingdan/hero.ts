import { ATTACKS } from '../../../src/utils/careers.ts';
import type { Rows } from '../../tables.ts';

const attack = ATTACKS.map((id) => `${id - 1}#6|${id}#10`).join('&');
export const rows: Rows<'shuxingdan'> = {
  2016: { id: 2016, type: 3, cls: 1, attribute: '1#200', limit: 50, cost: '2016#1' },
  2017: { id: 2017, type: 3, cls: 2, attribute: attack, limit: 50, cost: '2017#1' },
  2018: { id: 2018, type: 3, cls: 3, attribute: '6#5|7#8', limit: 50, cost: '2018#1' },
};
