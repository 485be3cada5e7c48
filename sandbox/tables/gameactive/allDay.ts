import { allDay } from '../../activities/allDay.ts';
import type { Rows } from '../../tables.ts';

/** They stand below what has its hours. */
const FIRST = 20;
const NEEDS_GUILD = '30011';
const AT_BEST = '<br>最高可得右侧奖励。';
export const rows: Rows<'gameactive'> = Object.fromEntries(
  allDay.map(({ id, name, icon, info, items, forAll, guilds, level = 1 }, i) => [
    id,
    {
      ...{ activityid: id, name, icon, info1: info + (items && !forAll ? AT_BEST : ''), items, level, time: '全天开放', sort: FIRST + i },
      ...(guilds && { condition: NEEDS_GUILD }),
    },
  ]),
);
