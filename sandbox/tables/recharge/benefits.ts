import type { Rows } from '../../tables.ts';
import { offers } from '../purchase/benefits.ts';

export const rows: Rows<'recharge'> = {
  2209: { id: 2209, name: '秘令', money: 18 },
  2211: { id: 2211, name: '周卡', money: 6 },
  2212: { id: 2212, name: '月卡', money: 30 },
  ...Object.fromEntries(
    Object.entries(offers).flatMap(([activity, list]) =>
      list.map(([name, money], i) => {
        const id = Number(activity) * 10 + i + 1;
        return [id, { id, name, money }];
      }),
    ),
  ),
};
