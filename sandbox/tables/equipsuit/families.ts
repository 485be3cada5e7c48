import type { Rows } from '../../tables.ts';
import { familyPieceId } from '../item/families.ts';

const pair = (...slots: number[]) => slots.map(familyPieceId).join('#');
export const rows: Rows<'equipsuit'> = {
  1: { equipid: pair(401, 406), name: '夜行', attribute: '1#300|11#10' },
  2: { equipid: pair(402, 403), name: '守边', attribute: '1#300|6#20|7#40' },
};
