// The mine: spots are dealt by chance, better ones are rarer, and all of them bring luck.
import { assign } from '../../src/engine/assign.ts';
import { Mining } from '../../src/net/modules/mining.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import type { Pair } from '../../src/utils/packed.ts';
import { DailyEvent } from '../activities/dailyEvents.ts';
import { eventRuns } from '../activities/hours.ts';
import { Trial } from '../activities/trialIds.ts';
import { advance } from '../activities/trials.ts';
import { Bag } from '../bag/Bag.ts';
import { spend } from '../bag/pay.ts';
import { answers, entering, part } from '../game/answers.ts';
import { dayOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { ennobled, privilegesOf } from '../roles/nobleLevel.ts';
import { sampleTables } from '../tables.ts';

const { wakuangBoxreward, global } = sampleTables();
const SPOTS = 6;
/** Out of a hundred, from coal to emerald. */
const CHANCES = [40, 27, 18, 10, 5];
const FOUND: readonly (readonly Pair[])[] = [
  [[1, 2000]],
  [[3041, 5]],
  [
    [1, 8000],
    [3042, 2],
  ],
  [[3045, 4]],
  [
    [3044, 1],
    [2, 20],
  ],
];
const BOXES: readonly (readonly Pair[])[] = [[[3031, 1]], [[3042, 5]], [[39053, 1]], [[39051, 1]]];
const steps = Object.values(wakuangBoxreward).map((row) => row?.needPoints ?? 0);

type Spot = { index: number; mineId: number; digState: number };
/** `digs` and `refreshes` were used today. */
type Mine = { day: number; spots: Spot[]; luck: number; digs: number; refreshes: number; boughtDigs: number; boughtRefreshes: number };
const kept = part('mine', (): Mine => ({ day: 0, spots: [], luck: 0, digs: 0, refreshes: 0, boughtDigs: 0, boughtRefreshes: 0 }));

function ore(): number {
  const luck = Math.random() * 100;
  const below = (at: number) => CHANCES.slice(0, at + 1).reduce((sum, chance) => sum + chance, 0);
  return CHANCES.findIndex((_, at) => luck < below(at)) + 1;
}
const deal = (): Spot[] => Array.from({ length: SPOTS }, (_, i) => ({ index: i + 1, mineId: ore(), digState: 0 }));
function mineOf(player: Player): Mine {
  const own = kept(player);
  const day = dayOf(player.game.now);
  if (own.day !== day) assign(own, { day, spots: deal(), luck: 0, digs: 0, refreshes: 0, boughtDigs: 0, boughtRefreshes: 0 });
  return own;
}
/** A level that is reached grants its turns on the same day. */
function leftOf(player: Player): { digs: number; refreshes: number } {
  const [granted, own] = [privilegesOf(player), mineOf(player)];
  return { digs: granted.digs + own.boughtDigs - own.digs, refreshes: granted.refreshes + own.boughtRefreshes - own.refreshes };
}
function tell(player: Player): void {
  const { spots, luck } = mineOf(player);
  const { digs, refreshes } = leftOf(player);
  player.send(Mining, 207002, { mineList: spots, luckyValue: luck, digNum: digs, refreshNum: refreshes });
}
function tellBought(player: Player): void {
  const { boughtDigs, boughtRefreshes } = mineOf(player);
  player.send(Mining, 207005, { buyDigNum: boughtDigs, buyRefreshNum: boughtRefreshes });
}
/** What can be bought: its price and limit, and what counts it. */
const PURCHASES = {
  1: { price: GlobalId.mineDigs, bought: 'boughtDigs' },
  2: { price: GlobalId.mineSpots, bought: 'boughtRefreshes' },
} as const;

function tellMine(player: Player): void {
  tell(player);
  tellBought(player);
}
export const miningEntering = entering('features', tellMine);
ennobled.push(tell);
export const miningAnswers = answers(Mining, {
  dig(player, index) {
    const mine = mineOf(player);
    const spot = mine.spots.find((one) => one.index === index) ?? player.refuse('没有这个矿点');
    if (spot.digState) player.refuse('该矿点已挖掘');
    if (!leftOf(player).digs) player.refuse('挖矿次数不足');
    const luck = mine.luck + spot.mineId * (eventRuns(player, DailyEvent.luckyMine) ? 20 : 10);
    const reached = BOXES.filter((_, at) => mine.luck < (steps[at] ?? 0) && luck >= (steps[at] ?? 0));
    const won = [...(FOUND[spot.mineId - 1] ?? []), ...reached.flat()];
    const bag = new Bag(player);
    for (const [itemId, count] of won) bag.give(itemId, count);
    bag.tell();
    spot.digState = 1;
    assign(mine, { luck, digs: mine.digs + 1 });
    if (mine.spots.every(({ digState }) => digState)) mine.spots = deal();
    player.send(
      Mining,
      207007,
      won.map(([itemId, count]) => ({ itemId, count })),
    );
    tell(player);
    advance(player, Trial.mine);
  },
  refresh(player) {
    const mine = mineOf(player);
    if (!leftOf(player).refreshes) player.refuse('刷新次数不足');
    assign(mine, { refreshes: mine.refreshes + 1, spots: deal() });
    tell(player);
  },
  buy(player, kind) {
    if (kind !== 1 && kind !== 2) return player.refuse('没有这种购买');
    const mine = mineOf(player);
    const { price, bought } = PURCHASES[kind];
    const [cost, most] = String(global[price]?.value).split('&');
    if (mine[bought] >= Number(most)) player.refuse('今日购买次数已用完');
    spend(player, cost);
    mine[bought]++;
    tell(player);
    tellBought(player);
  },
  ask: tell,
});
