import type { Rows } from '../../tables.ts';

const SAND = 92008;
export const rows: Rows<'star'> = {
  1: { id: 1, name: '·天狼', itemid: 2900101, cost: `${SAND}#10`, splitCost: '1#20000', attribute1: '4#60|5#130' },
  2: { id: 2, name: '·北斗', itemid: 2900102, cost: `${SAND}#6`, splitCost: '1#20000', attribute1: '1#600|5#40' },
  3: { id: 3, name: '·追星', itemid: 2900103, cost: `${SAND}#6`, splitCost: '1#20000', attribute1: '1#600|21#60' },
};
