import type { Rows } from '../../tables.ts';

const row = (id: number, name: string, money: number) => [id, { id, name, money }] as const;
export const rows: Rows<'recharge'> = Object.fromEntries([
  row(23411, '聚宝盆', 30),
  row(23421, '摇钱树', 98),
  row(23211, '素锦礼包', 6),
  row(23212, '云锦礼包', 30),
  row(23213, '天衣礼包', 98),
  row(23214, '九重礼包', 98),
]);
