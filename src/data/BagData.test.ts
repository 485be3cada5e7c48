import { expect, test } from 'vitest';
import { itemRows } from '../../sandbox/tables/itemRow.ts';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Bag } from '../net/modules/bag.ts';
import { Role } from '../net/modules/role.ts';

const item = itemRows([
  { id: 1, kind: 1, name: '金币' },
  { id: 499, kind: 1, name: '绑定金币' },
  { id: 2, kind: 1, name: '灵符' },
  { id: 6, kind: 1, name: '绑定灵符' },
  { id: 3005, kind: 3, name: '金创药' },
  { id: 3015, kind: 3, name: '金创药', twin: 3005 },
  { id: 10, kind: 10, name: '武圣卡' },
  { id: 44, kind: 4, name: '谜之物' },
  { id: 100, kind: 2, name: '铁剑', slot: 1, power: 10 },
  { id: 101, kind: 2, name: '钢剑', slot: 1, power: 90 },
]);
const at = (lid: number, itemId: number, count = 1, more: object = {}) => ({ lid: Long.from(lid), itemId, count, ...more });
const coin = (itemId: number, count: number) => ({ itemId, count: Long.from(count) });
const started = (...itemList: ReturnType<typeof at>[]) => {
  const data = new Data({ item, huishou: { 3: { id: 3, type: 1, name: '', itemId: '100#101' } } });
  data.receive(Role, 8001, { uid: Long.from(1), career: 1, sex: 1, level: 80 });
  data.receive(Bag, 10002, { maxGridCount: 48, emptyGridCount: 48 - itemList.length, coinList: [coin(1, 100), coin(2, 5)], itemList });
  return data;
};

test('a full bag replaces everything, also what it no longer names', () => {
  const data = started(at(7, 3005, 20), at(8, 100), at(9, 44));
  const { bag } = data.gd;
  expect([bag.itemList.length, bag.equipList.length, bag.gold, bag.money, bag.getCount(3005)]).toEqual([1, 1, 100, 5, 20]);
  expect(Object.keys(bag.bagDic)).toEqual(['7', '8']);
  const ids = data.heard('bag');
  data.receive(Bag, 10002, { maxGridCount: 48, emptyGridCount: 47, coinList: [coin(2, 6)], itemList: [at(7, 3005, 4)] });
  data.receive(Bag, 10002, { maxGridCount: 60, emptyGridCount: 60 });
  expect(ids).toEqual(['currencies', 'bag', 'bagSize', 'currencies', 'bag']);
  expect([bag.gold, bag.money, bag.getCount(3005), bag.emptyItemGridCount]).toEqual([0, 0, 0, 60]);
});

test('counts take in the bound twin, and leave out what is asked to be left out', () => {
  const data = new Data({ item });
  expect(data.gd.bag.getCount(1)).toBe(0);
  data.receive(Bag, 10002, {
    coinList: [coin(1, 100), coin(499, 7), coin(2, 5), coin(6, 50)],
    itemList: [
      at(1, 3005, 20),
      at(2, 3015, 3),
      at(3, 100),
      at(4, 100, 1, { extraType: [1], extraValue: [9] }),
      at(5, 100, 1, { extraType: [3, 5], extraValue: [1, 9] }),
      at(6, 100, 1, { mingWenListBean: { mingwen1: { mingWenId: 4 } } }),
    ],
  });
  data.receive(Bag, 10060, { cardFragList: [at(1, 10, 3)] });
  const cases: [Parameters<typeof data.gd.bag.getCount>, number][] = [
    [[1], 100],
    [[1, { merge: true }], 107],
    [[6, { merge: true }], 55],
    [[2], 5],
    [[3015], 3],
    [[3015, { merge: true }], 23],
    [[3005, { merge: true }], 20],
    [[10], 3],
    [[100], 4],
    [[100, { plain: true }], 1],
    [[12345], 0],
  ];
  for (const [asked, count] of cases) expect([asked, data.gd.bag.getCount(...asked)]).toEqual([asked, count]);
});

test('changes are told as gains and losses of each thing, however its stacks moved', () => {
  const data = started(at(7, 3005, 20), at(8, 3005, 5));
  const { bag } = data.gd;
  const ids = data.heard('bag');
  const told = () => data.notices.splice(0).map((line) => line.replace(/<[^>]*>/g, ''));

  data.receive(Bag, 10003, { itemList: [at(7, 3005, 25)], removedIdList: [Long.from(8)] });
  expect(told()).toEqual([]);
  expect(bag.emptyItemGridCount).toBe(47);
  data.receive(Bag, 10003, { itemList: [at(0, 1, 130), at(7, 3005, 22), at(9, 100)], removedIdList: [Long.from(99)] });
  expect(told()).toEqual(['获得 金币 *30', '获得 铁剑 *1', '消耗 金创药 *3']);
  expect([bag.gold, bag.getCount(1), bag.emptyItemGridCount]).toEqual([130, 130, 46]);
  expect(ids).toEqual(['bag', 'bag', 'currencies']);

  // Wearing: the old piece comes back in place of the new one.
  data.receive(Bag, 10003, { action: 141, itemList: [at(10, 101)], removedIdList: [Long.from(9)] });
  expect(told()).toEqual([]);
  expect([data.windows, data.openData]).toEqual([[8031], [[expect.objectContaining({ itemId: 100 }), 10, Long.from(1), false]]]);
});

test('a better piece is offered to whoever gains by it, one prompt after the other', () => {
  const data = started();
  const { bag } = data.gd;
  const offered = () => data.openData.splice(0).map(([record, gain]) => [(record as { itemId: number }).itemId, gain]);
  data.receive(Bag, 10003, { itemList: [at(1, 100), at(2, 101), at(3, 101)] });
  expect(offered()).toEqual([[100, 10]]);
  data.receive(Bag, 10003, { removedIdList: [Long.from(2)] });
  bag.removeCurWearEquipTips();
  expect(offered()).toEqual([[101, 90]]);
  bag.removeCurWearEquipTips();
  expect(offered()).toEqual([]);
});

test('automatic recycling takes the ticked groups, but nothing better, improved or insured', () => {
  const star = { extraType: [1], extraValue: [9] };
  const enchant = { extraType: [5], extraValue: [9] };
  const data = started(at(1, 100), at(2, 101), at(3, 100, 1, star), at(4, 100, 1, enchant), at(5, 100), at(6, 3005, 9));
  const { bag, insure, player } = data.gd;
  player.put('main', 1, { index: 1, itemId: 100 });
  insure.insureEquip[5] = 1;
  const ids = data.heard('bag');
  expect(bag.autoRecycle()).toEqual([]);
  data.receive(Bag, 10037, [-1, 3]);
  expect(ids).toEqual(['recycleGroups']);
  expect([bag.autoRecycleBoo, bag.autoRecycle().map(String)]).toEqual([true, ['1']]);
});
