import type { Rows } from '../../tables.ts';

type Offer = readonly [name: string, rmb: number, time: number, reward: string];
/** By activity; each offer has the number of its row of `cm.recharge`. */
export const offers: Record<number, readonly Offer[]> = {
  2208: [
    ['新秀礼包', 1, 1, '6#100&3031#2&3041#20'],
    ['精英礼包', 6, 2, '2#60&3032#1&3042#10'],
    ['宗师礼包', 30, 2, '2#300&3032#3&3044#5'],
    ['传世礼包', 98, 1, '2#980&3032#8&3044#20'],
  ],
  2414: [['一元礼包', 1, 1, '6#200&3031#3&3041#30&3042#5']],
  2213: [
    ['今日小礼', 1, 3, '6#60&3031#1&3041#10'],
    ['今日好礼', 3, 3, '6#180&3032#1&3042#5'],
    ['今日大礼', 6, 3, '2#60&3032#1&3044#2'],
  ],
};
export const rows: Rows<'purchase'> = Object.fromEntries(
  Object.entries(offers).map(([activity, list]) => [
    activity,
    Object.fromEntries(
      list.map(([, rmb, time, reward], i) => {
        const id = Number(activity) * 10 + i + 1;
        return [id, { id, recharge: id, rmb, time, reward, index: i + 1 }];
      }),
    ),
  ]),
);
