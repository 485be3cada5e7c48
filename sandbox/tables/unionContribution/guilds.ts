import type { Rows } from '../../tables.ts';

export const rows: Rows<'unionContribution'> = {
  1: { id: 1, name: '金币捐献', cost: '1#20000', times: 5, funds: 50, reward: '7#10' },
  2: { id: 2, name: '物资捐献', cost: '3041#5', times: 10, funds: 80, reward: '7#20' },
  3: { id: 3, name: '灵符捐献', cost: '2#50', times: 5, funds: 200, reward: '7#60' },
};
