// The hunt for secret treasures: draws, the store that holds what was won, and who has won what.
import type { Long } from '../../src/net/Long.ts';
import { Activity } from '../../src/net/modules/activity.ts';
import { Hunt } from '../../src/net/modules/hunt.ts';
import type { ActivityRow } from '../../src/tables/activities.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { pairs } from '../../src/utils/packed.ts';
import { runningActivity } from '../activities/goals.ts';
import { hunted } from '../activities/sold.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { spend } from '../bag/pay.ts';
import { answers, part, worldPart } from '../game/answers.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';

const { fuliwheel } = sampleTables();
const [SECRET, KEPT, MOST] = [4, 50, 300];
/** The store of the hunt for treasures. */
const OPEN = 1;
/** Of a hundred; what is more precious comes less often. */
const CHANCES = [60, 50, 40, 25, 6];
/** A stone that somebody needs more than another of the same is turned into dust. */
const [PLENTY, DUST] = [3041, { itemId: 3045, itemCount: 1 }];

type Stored = { uniqueId: Long; itemId: number; count: number };
type Find = { playerName: string; itemId: number; count: number; time: number };
const store = part('huntStore', () => ({ items: [] as Stored[], finds: [] as Find[], hunts: 0 }));
const balls = part('ballStore', () => ({ items: [] as Stored[] }));
const treasures = part('treasureStore', () => ({ items: [] as Stored[], hunts: 0 }));
/** The stores by their kinds. */
const STORES: Record<number, (player: Player) => { items: Stored[] }> = { [OPEN]: treasures, [SECRET]: store, 5: balls };
const everybody = worldPart('hunt', (game: Game) => {
  const time = Math.floor(game.now / 1000);
  const finds: Find[] = [
    { playerName: '沈醉花荫', itemId: 3044, count: 1, time },
    { playerName: '铁马冰河', itemId: 3032, count: 1, time },
  ];
  return { finds, treasures: finds };
});

export const tellStore = (player: Player, kind = SECRET): void =>
  player.send(Hunt, 11005, { warehouseType: kind, item: known(player, kind).items });
export function keep(player: Player, kind: number, finds: readonly { itemId: number; count: number }[]): void {
  const { items } = known(player, kind);
  for (const { itemId, count } of finds) {
    const stacked = (rowOf(itemId)[ItemCol.stack] ?? 1) > 1 && items.find((one) => one.itemId === itemId);
    if (stacked) stacked.count += count;
    else items.push({ uniqueId: player.game.nextId(), itemId, count });
  }
}
const tellFinds = (player: Player) =>
  player.send(Hunt, 11007, {
    type: SECRET,
    huntCount: store(player).hunts,
    records: everybody(player.game).finds,
    record: store(player).finds,
  });
const chance = (itemId: number) => CHANCES[Math.min(rowOf(itemId)[ItemCol.quality] ?? 0, CHANCES.length - 1)] ?? 1;
/** Pays for so many draws, and makes them. */
function win(player: Player, { id, param }: ActivityRow, times: number): (readonly [itemId: number, count: number])[] {
  const option = param?.split('&').find((one) => one.startsWith(`${times}|`));
  if (!option) return player.refuse('没有这种寻宝方式');
  spend(player, option.split('|')[1]);
  const pool = Object.values(fuliwheel[id] ?? {}).flatMap((prize) => pairs(prize?.item));
  const all = pool.reduce((sum, [itemId]) => sum + chance(itemId), 0);
  return Array.from({ length: times }, () => {
    let left = Math.random() * all;
    const won = pool.find(([itemId]) => {
      left -= chance(itemId);
      return left < 0;
    });
    return won ?? ([DUST.itemId, DUST.itemCount] as const);
  });
}

export const drawAnswers = answers(Activity, {
  draw(player, activityId, _type, count) {
    const row = runningActivity(player, activityId);
    if (row.showType !== ShowType.hunt) player.refuse('没有这种寻宝方式');
    const own = store(player);
    if (own.items.length + count > MOST) player.refuse('寻宝仓库已满');
    const rewards = win(player, row, count).map(([itemId, itemCount]) => ({ itemId, itemCount }));
    let plenty = false;
    const convRewards = rewards.map((reward) => {
      const again = reward.itemId === PLENTY && plenty;
      plenty ||= reward.itemId === PLENTY;
      return again ? DUST : reward;
    });
    const time = Math.floor(player.game.now / 1000);
    const finds = convRewards.map(({ itemId, itemCount }) => ({ playerName: player.role.name, itemId, count: itemCount, time }));
    keep(player, SECRET, finds);
    own.hunts += count;
    for (const heard of hunted) heard(player, count);
    own.finds = [...own.finds, ...finds].slice(-KEPT);
    const all = everybody(player.game);
    all.finds = [...all.finds, ...finds.filter(({ itemId }) => chance(itemId) < 10)].slice(-KEPT);
    player.send(Activity, 4179, { rewards, convRewards: convRewards.some((one, i) => one !== rewards[i]) ? convRewards : [] });
    tellStore(player);
    tellFinds(player);
  },
});

/** The hunt for treasures: what everybody has found, and one more. */
export const tellTreasures = (player: Player): void =>
  player.send(Hunt, 11014, { huntCount: treasures(player).hunts, records: everybody(player.game).treasures });
export function huntTreasures(player: Player, row: ActivityRow, times: number): void {
  const own = treasures(player);
  if (own.items.length + times > MOST) player.refuse('寻宝仓库已满');
  const rewards = win(player, row, times).map(([itemId, count]) => ({ itemId, count }));
  keep(player, OPEN, rewards);
  own.hunts += times;
  for (const heard of hunted) heard(player, times);
  const all = everybody(player.game);
  const time = Math.floor(player.game.now / 1000);
  all.treasures = [...all.treasures, ...rewards.map((one) => ({ ...one, playerName: player.role.name, time }))].slice(-KEPT);
  player.send(Hunt, 11012, { huntCount: own.hunts, rewards });
  tellStore(player, OPEN);
  tellTreasures(player);
}

function known(player: Player, kind: number) {
  return (STORES[kind] ?? player.refuse('没有这个仓库'))(player);
}
export const huntAnswers = answers(Hunt, {
  askStore(player, kind) {
    tellStore(player, kind);
    if (kind === SECRET) tellFinds(player);
  },
  takeOut(player, _store, lid, _itemId, count) {
    const kind = Number(Object.keys(STORES).find((one) => known(player, Number(one)).items.some(({ uniqueId }) => uniqueId.equals(lid))));
    const own = known(player, kind || SECRET);
    const item = own.items.find(({ uniqueId }) => uniqueId.equals(lid));
    if (!item || count < 1 || count > item.count) return player.refuse('物品数量不足');
    const bag = new Bag(player);
    bag.give(item.itemId, count);
    bag.tell();
    item.count -= count;
    own.items = own.items.filter((one) => one.count > 0);
    tellStore(player, kind);
  },
  takeAll(player, kind) {
    const own = known(player, kind);
    const bag = new Bag(player);
    for (const { itemId, count } of own.items) bag.give(itemId, count);
    bag.tell();
    own.items = [];
    tellStore(player, kind);
  },
  recycle(player, kind, tier) {
    const own = known(player, kind);
    const old = own.items.filter(({ itemId }) => {
      const row = rowOf(itemId);
      return row[ItemCol.recycleYield] && (row[ItemCol.rank] ?? 0) <= tier;
    });
    if (!old.length) player.refuse('没有可回收的物品');
    const bag = new Bag(player);
    for (const { itemId, count } of old) for (const [id, each] of pairs(rowOf(itemId)[ItemCol.recycleYield])) bag.give(id, each * count);
    bag.tell();
    own.items = own.items.filter((one) => !old.includes(one));
    tellStore(player, kind);
  },
});
