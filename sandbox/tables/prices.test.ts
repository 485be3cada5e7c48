// Whoever buys in a shop and hands in, sells, opens or takes apart what was bought, however often, must not grow rich by it.
import { expect, test } from 'vitest';
import { ItemCol } from '../../src/tables/items.ts';
import { type Pair, pairs, splitNum } from '../../src/utils/packed.ts';
import { traderPrice } from '../../src/utils/rules/prices.ts';
import { UseType } from '../bag/effects.ts';
import { sampleTables } from '../tables.ts';

const { store, item, devouritem, fangzhou, change, huishou, purchase, pickgift, recharge } = sampleTables();
const GOLD = 1;
const DIAMOND = 2;
/** Bound money buys the same. */
const FREE: Record<number, number> = { 6: DIAMOND, 499: GOLD, 41: 20 };

type Way = { takes: readonly Pair[]; gives: readonly Pair[] };
const rowsOf = <T>(rows: { readonly [id: number]: T | undefined }): T[] => Object.values(rows).flatMap((row) => row ?? []);
const sellable = new Set(rowsOf(huishou).flatMap((row) => splitNum(row.itemId, '#')));
const things = rowsOf(item).flatMap((row): Way[] => {
  const { [ItemCol.id]: id, [ItemCol.useType]: use, [ItemCol.useParam]: held, [ItemCol.recycleYield]: yields } = row;
  const drawn = use === UseType.randomBox || use === UseType.wheel ? (held ?? '').split(';').flatMap((one) => pairs(one)) : [];
  const ways = [pairs(yields), sellable.has(id) ? traderPrice(row) : [], use === UseType.box ? pairs(held) : []];
  ways.push(drawn.map(([itemId, count]): Pair => [itemId, count / drawn.length]));
  if (use === UseType.giftBox || use === UseType.choiceBox) for (const one of (held ?? '').split(';')) ways.push(pairs(one));
  return ways.map((gives) => ({ takes: [[id, 1]], gives }));
});
const ways: readonly Way[] = [
  ...things,
  ...Object.entries(devouritem).map(([id, row]): Way => ({ takes: [[Number(id), 1]], gives: pairs(row?.spit) })),
  // What has an end for each player is a gift.
  ...rowsOf(fangzhou).flatMap((row): Way[] => (row.count1 ? [] : [{ takes: [[row.itemid, row.count]], gives: pairs(row.reward) }])),
  ...rowsOf(change).flatMap((row): Way[] => (row.limit ? [] : [{ takes: pairs(row.costid), gives: pairs(row.reward) }])),
];

test.each([GOLD, DIAMOND])('nothing that is on sale without end brings more of currency %i than it costs', (coin) => {
  const worth = new Map([[coin, 1]]);
  const sum = (all: readonly Pair[]) => all.reduce((sum, [id, count]) => sum + count * (worth.get(FREE[id] ?? id) ?? 0), 0);
  for (let depth = 0; depth < 5; depth++)
    for (const { takes, gives } of ways) {
      const [first] = takes;
      if (first && takes.length === 1) worth.set(first[0], Math.max(worth.get(first[0]) ?? 0, sum(gives) / first[1]));
    }
  const generous = rowsOf(store).flatMap(({ id, moneyType, price, itemId, singleLimit, allLimit }) => {
    const sold = String(itemId);
    const gain = sum(sold.includes('#') ? pairs(sold) : [[Number(sold), 1]]);
    const isFree = (FREE[moneyType] ?? moneyType) !== coin || singleLimit || allLimit;
    return isFree || gain <= Number(price) ? [] : `${id}: ${price} for what brings ${gain}`;
  });
  expect(generous).toEqual([]);
});

test('each offer is paid by an order of its own', () => {
  const orders = [purchase, pickgift].flatMap((table) =>
    rowsOf<object>(table).flatMap((rows) => rowsOf(rows as Record<number, { recharge: number }>)),
  );
  const ids = orders.map((row) => row.recharge);
  expect(ids.filter((id, at) => ids.indexOf(id) !== at || !recharge[id])).toEqual([]);
});
