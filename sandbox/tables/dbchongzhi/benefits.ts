import type { Rows } from '../../tables.ts';

const gifts: readonly (readonly [money: number, count: number, reward: string])[] = [
  [6, 3, '6#60&3031#1&3041#5'],
  [30, 3, '6#300&3031#2&3041#20'],
  [68, 1, '6#680&3032#1&3042#10'],
  [128, 2, '2#100&3032#2&3044#5'],
  [328, 2, '2#300&3032#5&3044#15'],
  [648, 2, '2#600&3032#10&3044#30'],
];
export const rows: Rows<'dbchongzhi'> = {
  2202: Object.fromEntries(
    gifts.map(([money, count, reward], i) => {
      const goalShow = `单笔充值<font color='#f7d187'>${money}元</font>`;
      return [i + 1, { id: i + 1, activityid: 2202, index: i + 1, money, count, reward, goalShow }];
    }),
  ),
};
