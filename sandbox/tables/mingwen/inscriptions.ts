import type { Rows } from '../../tables.ts';

const row = (name: string, quality: number, tips: string, attribute: string) => ({
  name,
  quality,
  tips,
  attribute,
  cost: `93406#${quality * 2}`,
  probability: 9000 - quality * 1000,
  probabilityCost: '2#20',
});
/** By item. */
export const rows: Rows<'mingwen'> = {
  3201: row('烈', 3, '攻击时附带火焰，攻击 +20-60', '4#20|5#60&92#20|93#60&94#20|95#60'),
  3202: row('坚', 2, '甲片更加坚固，防御 +15-40', '6#15|7#40'),
  3203: row('疾', 3, '脚步更轻，攻速 +20', '11#20'),
  3204: row('寿', 4, '岁岁常青，生命 +2000', '1#2000'),
};
