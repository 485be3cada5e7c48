import type { Rows } from '../../tables.ts';

const more = { activityId: 2321, reward1: 1, reward2: 2, reward3: 3 };
export const rows: Rows<'pickgift'> = {
  2321: {
    1: { ...more, id: 1, name: '素锦礼包（6元）', grid: 1, reward: '2#60', time: 3, recharge: 23211 },
    2: { ...more, id: 2, name: '云锦礼包（30元）', grid: 2, reward: '2#300', time: 2, recharge: 23212 },
    3: { ...more, id: 3, name: '天衣礼包（98元）', grid: 3, reward: '2#1000', time: 1, recharge: 23213 },
    4: {
      ...{ ...more, id: 4, name: '九重礼包（98元）', grid: 3, reward: '2#1000', time: 1, recharge: 23214 },
      ...{ showcondition: '10060', buycondition: '10120' },
    },
  },
};
