import { ShowType } from '../../../src/tables/names/showTypes.ts';
import type { Rows } from '../../tables.ts';
import { ENDLESS } from '../activityRow.ts';

/** Group 83 is the carnival, 94 the hall of fame; the first purchases have a window of their own. */
export const rows: Rows<'activitys'> = {
  2101: {
    id: 2101,
    name: '每日签到',
    group: 83,
    showType: ShowType.signIn,
    index: 1,
  },
  2102: {
    id: 2102,
    name: '共筑方舟',
    group: 83,
    showType: ShowType.ark,
    index: 2,
    picture: 'caravel',
    description: '洪水要来了。木头、石头、一副狼牙，都能让船大一点。\n全服共同上交材料，每次上交都有奖励。',
    ...ENDLESS,
  },
  2103: {
    id: 2103,
    name: '神魔战场',
    group: 83,
    showType: ShowType.announcement,
    index: 3,
    picture: 'battered-axe',
    description: '旧旗还插在那儿，风一吹，像有人在喊冲。|每天全天开放，达到40级可进入',
    param: 'crossed-swords|3044#3042#3041#3005|8',
  },
  /** Its period and times come when a client loads it. */
  2110: {
    id: 2110,
    name: '名人堂',
    group: 94,
    showType: ShowType.hallOfFame,
    timeType: 4,
  },
  2120: { id: 2120, name: '首购特惠', group: 1, showType: ShowType.firstPurchase, index: 99 },
};
