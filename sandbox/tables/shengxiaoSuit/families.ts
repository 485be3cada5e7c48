import { SUIT_BUFFS } from '../../roles/wholeSuits.ts';
import type { Rows } from '../../tables.ts';
import { familyPieceId } from '../item/families.ts';

const equipid = Array.from({ length: 6 }, (_, i) => familyPieceId(49 + i)).join('#');
export const rows: Rows<'shengxiaoSuit'> = {
  0: { equipid, name: '六兽守岁', param: 6, attribute: '1#800|4#20|5#50&1#800|92#20|93#50&1#800|94#20|95#50', buff: SUIT_BUFFS.beasts },
};
