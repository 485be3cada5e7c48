// Activities with a window of their own.
import type { Rows } from '../../tables.ts';

export const rows: Rows<'activitys'> = {
  2391: { id: 2391, name: '神匣', group: 29, showType: 800, param: '2#30', startTime: 1, overTime: 999 },
  29: { id: 29, name: '神兵任务', group: 29, showType: 29, startTime: 1, overTime: 999 },
};
