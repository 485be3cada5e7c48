// Activities with a window of their own.
import { ballPrizes, CRYSTAL_TARGET, TAVERN } from '../../activities/ballHunts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'activitys'> = {
  2401: { id: 2401, name: '神匣', group: 29, showType: 800, param: '2#30', startTime: 1, overTime: 90 },
  2402: { id: 2402, name: '九州奇遇', group: 29, showType: 577, param: '93951#93952', startTime: 1, overTime: 90 },
  550: { id: 550, name: '限时惊喜', group: 550, showType: 550, timeType: 5, startTime: 0, conditions: '10060' },
  2411: { id: 2411, name: '超值豪礼', group: 568, showType: 568, startTime: 1, overTime: 90 },
  2412: { id: 2412, name: '累充回馈', group: 1, showType: 170, startTime: 1, overTime: 90 },
  2413: { id: 2413, name: '七日豪礼', group: 614, showType: 614, startTime: 1, overTime: 90 },
  2414: { id: 2414, name: '一元礼包', group: 654, showType: 654, startTime: 1, overTime: 90 },
  2421: {
    ...{ id: 2421, name: '龙珠寻宝', group: 4, showType: 167, index: 2421, startTime: 1, overTime: 90 },
    param: `168|${ballPrizes}`,
  },
  168: { id: 168, name: '龙珠奖励', group: 35, showType: 168, picture: '40201', startTime: 1, overTime: 90 },
  2422: { id: 2422, name: '水晶寻宝', group: 4, showType: 169, index: 2422, param: String(CRYSTAL_TARGET), startTime: 1, overTime: 90 },
  2423: { id: 2423, name: '战将寻宝', group: 4, showType: 600, index: 2423, param: '50#500', startTime: 1, overTime: 90 },
  [TAVERN]: { id: TAVERN, name: '战将寻宝', group: 80, showType: 600, index: TAVERN, param: '50#500', startTime: 1, overTime: 90 },
  2431: { id: 2431, name: '宗师试炼', group: 512, showType: 512, param: '965#966', startTime: 30, overTime: 36, showOverTime: 60 },
  29: { id: 29, name: '神兵任务', group: 29, showType: 29, startTime: 1, overTime: 999 },
};
