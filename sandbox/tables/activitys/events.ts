// Activities with a window of their own.
import type { Rows } from '../../tables.ts';

export const rows: Rows<'activitys'> = {
  2401: { id: 2401, name: '神匣', group: 29, showType: 800, param: '2#30', startTime: 1, overTime: 999 },
  2402: { id: 2402, name: '九州奇遇', group: 29, showType: 577, param: '93951#93952', startTime: 1, overTime: 999 },
  29: { id: 29, name: '神兵任务', group: 29, showType: 29, startTime: 1, overTime: 999 },
};
