import type { Rows } from '../../tables.ts';
import { familyPieceId } from '../item/families.ts';

const equipid = Array.from({ length: 6 }, (_, i) => familyPieceId(301 + i)).join('#');
const step = (param: number, attribute: string, txt?: string) => ({ equipid, name: '六龙朝宗', param, attribute, ...(txt && { txt }) });
export const rows: Rows<'longWenSuit'> = {
  0: [step(2, '1#200'), step(4, '20#20|21#40'), step(6, '1#900|11#20', '六龙相连，气力绵长')],
};
