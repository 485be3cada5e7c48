// Activities with a window of their own.
import { ShowType } from '../../../src/tables/names/showTypes.ts';
import { ballPrizes, CRYSTAL_TARGET, TAVERN } from '../../activities/ballHunts.ts';
import type { Rows } from '../../tables.ts';
import { ENDLESS } from '../activityRow.ts';

export const rows: Rows<'activitys'> = {
  2401: { id: 2401, name: '神匣', group: 29, showType: ShowType.casket, param: '2#30', ...ENDLESS },
  2402: { id: 2402, name: '九州奇遇', group: 29, showType: ShowType.adventure, param: '93951#93952', ...ENDLESS },
  550: { id: 550, name: '限时惊喜', group: 550, showType: ShowType.timedSurprise, timeType: 5, startTime: 0, conditions: '10060' },
  2411: { id: 2411, name: '超值豪礼', group: 568, showType: ShowType.luxuryGifts, ...ENDLESS },
  2412: { id: 2412, name: '累充回馈', group: 1, showType: ShowType.totalRecharge, ...ENDLESS },
  2413: { id: 2413, name: '七日豪礼', group: 614, showType: ShowType.sevenDayGifts, ...ENDLESS },
  2414: { id: 2414, name: '一元礼包', group: 654, showType: ShowType.oneYuanGift, ...ENDLESS },
  2421: {
    ...{ id: 2421, name: '龙珠寻宝', group: 4, showType: ShowType.ballHunt, index: 2421, remind: 1, ...ENDLESS },
    param: `168|${ballPrizes}`,
  },
  168: { id: 168, name: '龙珠奖励', group: 35, showType: ShowType.ballRewards, picture: '40201', ...ENDLESS },
  2422: {
    id: 2422,
    name: '水晶寻宝',
    group: 4,
    showType: ShowType.crystalHunt,
    index: 2422,
    param: String(CRYSTAL_TARGET),
    ...ENDLESS,
  },
  2423: { id: 2423, name: '战将寻宝', group: 4, showType: ShowType.cardHunt, index: 2423, param: '50#500', ...ENDLESS },
  [TAVERN]: {
    id: TAVERN,
    name: '战将寻宝',
    group: 80,
    showType: ShowType.cardHunt,
    index: TAVERN,
    param: '50#500',
    ...ENDLESS,
  },
  2431: {
    id: 2431,
    name: '宗师试炼',
    group: 512,
    showType: ShowType.masterTrial,
    param: '965#966',
    ...ENDLESS,
    startTime: 30,
  },
  29: { id: 29, name: '神兵任务', group: 29, showType: 29, ...ENDLESS },
};
