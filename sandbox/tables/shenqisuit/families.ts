import { SUIT_BUFFS } from '../../roles/wholeSuits.ts';
import type { Rows } from '../../tables.ts';
import { familyPieceId } from '../item/families.ts';

const equipid = Array.from({ length: 12 }, (_, i) => familyPieceId(159 + i)).join('#');
export const rows: Rows<'shenqisuit'> = {
  0: { equipid, name: '上古遗珍', param: 12, attribute: '1#1500|6#60|7#120', buff: SUIT_BUFFS.relics },
};
