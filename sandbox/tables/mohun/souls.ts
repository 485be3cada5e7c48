import type { Rows } from '../../tables.ts';

const soul = (id: number, name: string, subType: number, txt: string, attribute: string) => ({
  id,
  name: `${name}·`,
  subType,
  txt,
  attribute,
  cost: '93407#3&1#5000',
  cleanCost: '93407#1',
});
/** By the item that enchants. */
export const rows: Rows<'mohun'> = {
  2900201: soul(2900201, '烈魂', 5, '生命 +1200', '1#1200'),
  2900202: soul(2900202, '霜刃', 1, '攻击 +30-80', '4#30|5#80&92#30|93#80&94#30|95#80'),
  2900203: soul(2900203, '明镜', 4, '魔防 +20-50', '20#20|21#50'),
};
