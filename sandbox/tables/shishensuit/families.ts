import { SUIT_BUFFS } from '../../roles/wholeSuits.ts';
import type { Rows } from '../../tables.ts';
import { familyPieceId } from '../item/families.ts';

const equipid = Array.from({ length: 6 }, (_, i) => familyPieceId(408 + i)).join('#');
export const rows: Rows<'shishensuit'> = { 0: { equipid, name: '弑神之刃', param: 6, attribute: '1#1200|11#30', buff: SUIT_BUFFS.blades } };
