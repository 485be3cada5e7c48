// The bag: use, move, tidy, recycle, throw away.
import { Long } from '../../src/net/Long.ts';
import { Bag as BagModule } from '../../src/net/modules/bag.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { ItemCol, ItemKind } from '../../src/tables/items.ts';
import { pairs } from '../../src/utils/packed.ts';
import { lackOf } from '../../src/utils/rules/needs.ts';
import { Bag, bagState, rowOf, split } from '../bag/Bag.ts';
import { effects, UseType } from '../bag/effects.ts';
import { needsOpenBag } from '../bag/lock.ts';
import { ALL, groupsOf, mayRecycleByItself, recyclingCard } from '../bag/picking.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { growth } from '../roles/grown.ts';
import { isInsured } from '../roles/insured.ts';
import { sampleTables } from '../tables.ts';
import { layDown } from '../world/drops.ts';
import { recycleInscriptions } from './inscriptions.ts';
import { keeps } from './keeping.ts';

const { huishou } = sampleTables();
const MOST_CELLS = 191;

export const bagEntering = entering('bag', (player) => {
  const { cells, added, coins, items } = bagState(player);
  player.send(BagModule, 10002, {
    emptyGridCount: cells - items.length,
    maxGridCount: cells,
    addGridCount: added,
    coinList: Object.entries(coins).map(([id, count]) => ({ itemId: Number(id), count: Long.from(count) })),
    itemList: items,
  });
});

effects.set(UseType.box, (_player, row, count, bag) => {
  for (const [itemId, each] of pairs(row[ItemCol.useParam])) bag.give(itemId, each * count);
});
effects.set(UseType.cells, (player, _row, count) => {
  const state = bagState(player);
  if (state.cells + count > MOST_CELLS) player.refuse('背包上限已满！');
  state.cells += count;
  state.added += count;
  player.send(BagModule, 10008, { addGridCount: state.added, emptyGridCount: state.cells - state.items.length, maxGridCount: state.cells });
});

function use(player: Player, count: number, itemId: number, lid: Long, parameter: number): void {
  const bag = new Bag(player);
  const one = (lid.isZero() ? bag.items.find((item) => item.itemId === itemId) : bag.find(lid, count)) ?? player.refuse('物品数量不足');
  const row = rowOf(one.itemId);
  const effect = effects.get(row[ItemCol.useType] ?? 0);
  if (!effect || row[ItemCol.kind] !== ItemKind.item) player.refuse('该物品不能直接使用');
  const short = lackOf(row, { level: player.role.level, rebirth: growth(player).rein });
  if (short) player.refuse(short);
  if (keeps(player, row[ItemCol.id])) count = 1;
  else if (lid.isZero()) bag.take(itemId, count);
  else bag.remove(bag.find(lid, count), count);
  effect(player, row, count, bag, parameter, one);
  bag.tell();
}

/** A card lets equipment be recycled by itself; a second one goes on from there. */
const CARD = 30 * 86_400;
const tellRecycling = (player: Player) => {
  player.send(BagModule, 10037, groupsOf(player));
  player.send(BagModule, 10050, recyclingCard(player).until);
};
export const recyclingEntering = entering('features', tellRecycling);
effects.set(UseType.autoRecycling, (player, _row, count) => {
  const card = recyclingCard(player);
  card.until = Math.max(card.until, Math.floor(player.game.now / 1000)) + CARD * count;
  tellRecycling(player);
});

/** What is recycled, beside items. */
const INSCRIPTIONS = 2;

/** Equipment that nothing was built into becomes what its row yields. */
function recycle(player: Player, lids: readonly Long[]): void {
  const bag = new Bag(player);
  for (const lid of lids) {
    const piece = bag.find(lid);
    const row = rowOf(piece.itemId);
    if (!row[ItemCol.recycleYield]) player.refuse('该物品不能被回收');
    if (piece.extraType?.length) player.refuse('融合装备不能被回收');
    if (isInsured(player, lid)) player.refuse('保险状态的装备无法回收');
    const { count } = piece;
    // Its own cell may be the last one.
    bag.remove(piece);
    for (const [itemId, each] of pairs(row[ItemCol.recycleYield])) bag.give(itemId, each * count);
  }
  bag.tell();
}

export const bagAnswers = answers(BagModule, {
  use,
  recycle(player, lids, kind) {
    needsOpenBag(player);
    (kind === INSCRIPTIONS ? recycleInscriptions : recycle)(player, lids);
  },
  move(player, lid, cell) {
    const bag = new Bag(player);
    bag.move(bag.find(lid), cell);
    bag.tell();
  },
  tidy(player) {
    const bag = new Bag(player);
    bag.tidy();
    bag.tell();
  },
  switchRecycling(player, group, on) {
    const state = bagState(player);
    if (group !== ALL && !huishou[group]) player.refuse('没有这类物品');
    if (group === ALL && on && !mayRecycleByItself(player)) player.refuse('自动回收已到期');
    state.groups = [...state.groups.filter((one) => one !== group), ...(on ? [group] : [])];
    player.send(BagModule, 10037, groupsOf(player));
  },
});
export const dropAnswers = answers(MapModule, {
  drop(player, lid, count) {
    needsOpenBag(player);
    const bag = new Bag(player);
    const from = bag.find(lid, count);
    if (isInsured(player, lid)) player.refuse('保险状态的装备无法丢弃');
    const piece = split(player, from, count);
    bag.remove(from, count);
    bag.tell();
    layDown(player.game.world.person(player), piece);
  },
});
