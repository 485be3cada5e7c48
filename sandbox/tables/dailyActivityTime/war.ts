import type { Rows } from '../../tables.ts';

const hour = (n: number) => n * 60;
export const rows: Rows<'dailyActivityTime'> = {
  106: {
    ...{ id: 106, name: '七国争霸', icon: 'crossed-swords', activityType: 44, startTime: hour(20), overTime: hour(21) },
    ...{ link: '1#319', reminder: 1 },
  },
};
