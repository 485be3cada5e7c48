// What a role has missed, for a price.
import { Rewardfind } from '../../src/net/modules/rewardfind.ts';
import type { RetrieveRow } from '../../src/tables/welfare.ts';
import { pairs } from '../../src/utils/packed.ts';
import { missedOf } from '../activities/chores.ts';
import { Trial } from '../activities/trialIds.ts';
import { advance } from '../activities/trials.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';

const rows = Object.values(sampleTables().retrieve) as RetrieveRow[];
/** What is paid with, by the last choice: one row or all, bound or not. */
const COINS: Record<number, number> = { 1: 41, 2: 6, 3: 41, 4: 6 };

function retrieve(player: Player, wanted: readonly RetrieveRow[], each?: number): void {
  const own = missedOf(player);
  const waiting = wanted.filter(({ index }) => own[index]);
  if (!waiting.length) player.refuse('没有可找回的奖励');
  const bag = new Bag(player);
  for (const { index, cost, items } of waiting) {
    for (let time = each ?? own[index] ?? 0; time > 0; time--) {
      bag.spend(cost);
      for (const [itemId, count] of pairs(items)) bag.give(itemId, count);
    }
  }
  bag.tell();
  for (const { index } of waiting) {
    own[index] = each ? (own[index] ?? 0) - each : 0;
    player.send(Rewardfind, 109003, { index, leftFindCount: own[index] });
  }
  advance(player, Trial.retrieve);
}
const paidWith = (mode: number) => (row: RetrieveRow) => pairs(row.cost)[0]?.[0] === COINS[mode];

function tellMissed(player: Player): void {
  const missed = Object.entries(missedOf(player)).filter(([, count]) => count > 0);
  player.send(
    Rewardfind,
    109001,
    missed.map(([index, leftFindCount]) => ({ index: Number(index), leftFindCount })),
  );
}
export const missedEntering = entering('features', tellMissed);
export const missedAnswers = answers(Rewardfind, {
  findAgain: (player, type, subType, mode) =>
    retrieve(player, rows.filter((row) => row.type === type && row.subType === subType).filter(paidWith(mode)), 1),
  findAllAgain: (player, kind) => retrieve(player, rows.filter(paidWith(kind))),
});
