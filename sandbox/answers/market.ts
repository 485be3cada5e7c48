// The cloud trader, who buys old things, and the black market, which sells rare ones for renown.
import { Bourse } from '../../src/net/modules/bourse.ts';
import { ItemCol, ItemKind } from '../../src/tables/items.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { traderPrice } from '../../src/utils/rules/prices.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { needsOpenBag } from '../bag/lock.ts';
import { answers, daily } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { isInsured } from '../roles/insured.ts';
import { sampleTables } from '../tables.ts';

const { huishou, item } = sampleTables();
const TRADER = 2;
const [RENOWN, A_PAGE, PAGES] = [13, 9, 30];
const wanted = new Set(Object.values(huishou).flatMap((row) => (row?.type === TRADER ? splitNum(row.itemId, '#') : [])));

/** Slots of each filter; what fits none of them is the rest. */
const SLOTS: readonly (readonly [from: number, to: number])[] = [
  [0, 0],
  [1, 10],
  [41, 44],
  [101, 107],
  [49, 54],
];
const REST = 5;
const typeOf = (slot: number) => SLOTS.findIndex(([from, to]) => from > 0 && from <= slot && slot <= to);
const ranked = Object.values(item)
  .flatMap((row) => (row?.[ItemCol.kind] === ItemKind.equipment && row[ItemCol.slot] && row[ItemCol.power] ? row : []))
  .sort((a, b) => (b[ItemCol.power] ?? 0) - (a[ItemCol.power] ?? 0) || a[0] - b[0])
  .map((row) => {
    const type = typeOf(row[ItemCol.slot] ?? 0);
    return { row, id: row[0], type: type < 0 ? REST : type, price: Math.ceil((row[ItemCol.power] ?? 0) / 2) };
  });
/** The dearer half of each type is rare. */
const goods = ranked.map((one) => {
  const alike = ranked.filter(({ type }) => type === one.type);
  return { ...one, catalogue: alike.indexOf(one) < alike.length / 2 ? 2 : 1 };
});

const bought = today('blackMarket', () => ({ ids: [] as number[] }));
type View = readonly [catalogue: number, page: number, career: number, type: number];
const views = new WeakMap<Player, View>();
function show(player: Player, view: View): void {
  const [catalogue, page, career, type] = view;
  views.set(player, view);
  // Two careers together are a number of two digits.
  const careers = String(career).split('').map(Number);
  const fits = goods.filter(
    (one) => one.catalogue === catalogue && (!career || careers.includes(one.row[ItemCol.career] ?? 0)) && (!type || one.type === type),
  );
  const itemList = fits
    .slice((page - 1) * A_PAGE, page * A_PAGE)
    .map(({ id, price }) => ({ id, itemId: id, count: 1, price, left: bought(player).ids.includes(id) ? 0 : 1 }));
  player.send(Bourse, 131023, { itemList });
}

export const traderAnswers = answers(Bourse, {
  sellToTrader(player, lids) {
    needsOpenBag(player);
    const bag = new Bag(player);
    for (const lid of lids) {
      const piece = bag.find(lid);
      if (!wanted.has(piece.itemId)) player.refuse('游商不收这件物品');
      if (isInsured(player, lid)) player.refuse('保险状态的装备无法出售');
      const { itemId, count } = piece;
      bag.remove(piece);
      for (const [id, each] of traderPrice(rowOf(itemId))) bag.give(id, each * count);
    }
    bag.tell();
  },
  askBlackMarket(player, catalogue, page, career, type) {
    if (page < 1 || page > PAGES) player.refuse('没有这一页');
    show(player, [catalogue, page, career, type]);
  },
  buyFromBlackMarket(player, catalogue, id) {
    const one = goods.find((found) => found.id === id && found.catalogue === catalogue) ?? player.refuse('没有这件商品');
    if (bought(player).ids.includes(id)) player.refuse('今日已兑换');
    const bag = new Bag(player);
    bag.pay(RENOWN, one.price);
    bag.give(id, 1);
    bag.tell();
    bought(player).ids.push(id);
    show(player, views.get(player) ?? [catalogue, 1, 0, 0]);
  },
});
export const marketDaily = daily((player) => {
  const view = views.get(player);
  if (view) show(player, view);
});
