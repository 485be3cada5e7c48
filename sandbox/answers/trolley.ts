// The trolley: the more lies in it, the less the whole of it costs.
import { Activity } from '../../src/net/modules/activity.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { pairs } from '../../src/utils/packed.ts';
import { activitiesOf } from '../activities/activitiesOf.ts';
import { runningActivity } from '../activities/goals.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';

const { trolley } = sampleTables();
const DIAMOND = 2;
/** What the whole of it costs, from so many diamonds on. */
const SHARES = [
  [1000, 0.75],
  [500, 0.8],
  [200, 0.9],
] as const;
const carts = part('trolleys', (): Record<number, Record<number, number> | undefined> => ({}));

function cartOf(player: Player, activityId: number) {
  const entries = Object.entries(carts(player)[activityId] ?? {}).map(([id, count]) => ({ trolleyId: Number(id), count }));
  const total = entries.reduce((sum, { trolleyId, count }) => sum + (trolley[activityId]?.[trolleyId]?.price ?? 0) * count, 0);
  const share = SHARES.find(([from]) => total >= from)?.[1] ?? 1;
  return { activityId, myTrolleyList: entries, discountPrice: Math.floor(total * share) };
}
const tellCart = (player: Player, activityId: number) => player.send(Activity, 4137, cartOf(player, activityId));
/** A piece more, or with -1 one less. */
function load(player: Player, id: number, count: number): void {
  const { id: activityId } = activitiesOf(ShowType.trolley).find((one) => trolley[one.id]?.[id]) ?? player.refuse('没有这件商品');
  runningActivity(player, activityId);
  const row = trolley[activityId]?.[id];
  const own = carts(player)[activityId] ?? {};
  if (!row || !conditionHolds(player, row.showCondition)) player.refuse('没有这件商品');
  const next = (own[id] ?? 0) + count;
  if (next < 0) player.refuse('购物车中没有这件商品');
  if (next > row.limit) player.refuse('加购数量已达上限');
  const { [id]: _, ...others } = own;
  carts(player)[activityId] = next ? { ...own, [id]: next } : others;
  tellCart(player, activityId);
}
function checkOut(player: Player, activityId: number): void {
  runningActivity(player, activityId);
  const { myTrolleyList, discountPrice } = cartOf(player, activityId);
  if (!myTrolleyList.length) player.refuse('购物车已清空，请加购后结算');
  const goods = myTrolleyList.flatMap(({ trolleyId, count }) =>
    pairs(trolley[activityId]?.[trolleyId]?.item).map(([itemId, each]) => `${itemId}#${each * count}`),
  );
  giveAll(player, goods.join('&'), `${DIAMOND}#${discountPrice}`);
  carts(player)[activityId] = {};
  tellCart(player, activityId);
}

export const trolleyAnswers = answers(Activity, { putInTrolley: load, checkOutTrolley: checkOut });
export const trolleyEntering = entering('features', (player) => {
  for (const { id } of activitiesOf(ShowType.trolley)) tellCart(player, id);
});
