import type { Rows } from '../../tables.ts';

export const rows: Rows<'recharge'> = {
  101: { id: 101, name: '首购特惠·第一份', money: 1 },
  102: { id: 102, name: '首购特惠·第二份', money: 3 },
  103: { id: 103, name: '首购特惠·第三份', money: 6 },
};
