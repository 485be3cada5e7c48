import { NATION_WAR } from '../../nationWar/errands.ts';
import type { Rows } from '../../tables.ts';

const hour = (n: number) => n * 60;
export const rows: Rows<'dailyActivityTime'> = {
  [NATION_WAR]: {
    ...{ id: NATION_WAR, name: '国战', icon: 'crossed-swords', activityType: 44, startTime: hour(20), overTime: hour(21) },
    ...{ link: '1#318#1#6', reminder: 1 },
  },
};
