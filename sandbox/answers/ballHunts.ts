// Hunts for dragon balls, crystals and warrior cards.
import { assign } from '../../src/engine/assign.ts';
import { Hunt } from '../../src/net/modules/hunt.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { pairs, splitNum } from '../../src/utils/packed.ts';
import {
  BALLS,
  CARDS,
  CRYSTAL_SURPRISE,
  CRYSTAL_TARGET,
  CRYSTALS,
  crystalPrizes,
  KEY,
  KEY_PRICE,
  PRICES,
  pools,
  rates,
  TAVERN,
} from '../activities/ballHunts.ts';
import { counts, goalsMoved, listed, runningActivity } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, part, worldPart } from '../game/answers.ts';
import { dayOf } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { prize } from '../mail/prizes.ts';
import { sampleTables } from '../tables.ts';
import { tellExchanges } from './exchange.ts';
import { huntTreasures, keep, tellStore, tellTreasures } from './hunt.ts';

const { activitys } = sampleTables();
const STORE = 5;
const KEPT = 50;
const PRICED = 2;
type Find = { playerName: string; itemId: number; count: number; time: number };
type Hunts = { ever: number; today: number; day: number };
const hunts = part('ballHunts', ({ role }): Record<number, Hunts> => {
  return role.level < 80 ? {} : { [BALLS]: { ever: 42, today: 0, day: 0 }, [CRYSTALS]: { ever: 35, today: 0, day: 0 } };
});
const everybody = worldPart('ballHunts', (_: Game) => ({ finds: [] as Find[] }));
const isHunt = (id: number): id is keyof typeof PRICES => id in PRICES;

listed.add(GoalType.balls);
counts.set(GoalType.balls, (player) => hunts(player)[BALLS]?.ever ?? 0);

function count(player: Player, activityId: number): Hunts {
  const own = hunts(player)[activityId] ?? { ever: 0, today: 0, day: 0 };
  const day = dayOf(player.game.now);
  if (own.day !== day) assign(own, { today: 0, day });
  hunts(player)[activityId] = own;
  return own;
}
function told(player: Player, activityId: number) {
  const { ever, today } = count(player, activityId);
  // The bar of the crystals fills time and again.
  return { huntCount: activityId === CRYSTALS ? ever % CRYSTAL_TARGET : ever, todayCount: today, summaryCount: ever, specialList: [] };
}
function find(activityId: number): { itemId: number; count: number } {
  if (activityId === CRYSTALS) return { itemId: crystalPrizes[Math.floor(Math.random() * crystalPrizes.length)] ?? 1, count: 1 };
  let left = Math.random() * 10_000;
  const [, items = ''] =
    rates.find(([rate]) => {
      left -= rate;
      return left < 0;
    }) ?? [];
  const prizes = items.split(';');
  const [itemId = 1, count = 1] = splitNum(prizes[Math.floor(Math.random() * prizes.length)], '-');
  return { itemId, count };
}
function tellFinds(player: Player): void {
  player.send(Hunt, 11027, everybody(player.game).finds);
}

export const ballHuntAnswers = answers(Hunt, {
  hunt(player, activityId, times) {
    const row = runningActivity(player, activityId);
    if (row.showType === ShowType.treasureHunt) {
      huntTreasures(player, row, times);
      return;
    }
    const way = isHunt(activityId) && pairs(PRICES[activityId]).find(([count]) => count === times);
    if (!way) return player.refuse('没有这种寻宝方式');
    const bag = new Bag(player);
    bag.spend(`${PRICED}#${way[1]}`);
    if (activityId === CRYSTALS) {
      // All of them may be different.
      const cells = Math.min(
        times,
        crystalPrizes.reduce((sum, itemId) => sum + bag.cellsFor(itemId, times), 0),
      );
      if (bag.free < cells) player.refuse(`背包已满，寻宝${times}次需要${cells}个空格`);
    }
    const rewards = Array.from({ length: times }, () => find(activityId));
    // What the balls' hunt finds lies in its store until it is taken.
    if (activityId === BALLS) keep(player, STORE, rewards);
    else for (const { itemId, count } of rewards) bag.give(itemId, count);
    bag.tell();
    const own = count(player, activityId);
    own.ever += times;
    own.today += times;
    if (activityId === CRYSTALS && own.ever % CRYSTAL_TARGET < times) prize(player, CRYSTAL_SURPRISE, '水晶寻宝惊喜');
    const all = everybody(player.game);
    const time = Math.floor(player.game.now / 1000);
    all.finds = [...all.finds, ...rewards.map((one) => ({ ...one, playerName: player.role.name, time }))].slice(-KEPT);
    goalsMoved(player, GoalType.balls);
    player.send(Hunt, 11025, { ...told(player, activityId), rewards });
    tellFinds(player);
    if (activityId === BALLS) tellStore(player, STORE);
  },
  askFinds(player, activityId) {
    if (activitys[activityId]?.showType !== ShowType.treasureHunt) tellFinds(player);
    else {
      tellTreasures(player);
      tellExchanges(player, activityId);
    }
  },
  askMilestones(player, activityId) {
    if (!activitys[activityId]) player.refuse('没有这种寻宝方式');
    player.send(Hunt, 11026, told(player, activityId));
  },
  huntInPool(player, activityId, times, pool) {
    runningActivity(player, activityId);
    const cards = pools[pool as keyof typeof pools];
    if ((activityId !== CARDS && activityId !== TAVERN) || !cards || (times !== 1 && times !== 10))
      return player.refuse('没有这种寻宝方式');
    const bag = new Bag(player);
    const keys = Math.min(times, bag.count(KEY));
    if (keys) bag.take(KEY, keys);
    if (keys < times) bag.spend(`${PRICED}#${(times - keys) * KEY_PRICE}`);
    const rewards = Array.from({ length: times }, () => ({ itemId: cards[Math.floor(Math.random() * cards.length)] as number, count: 1 }));
    for (const { itemId, count } of rewards) bag.give(itemId, count);
    bag.tell();
    player.send(Hunt, 11012, { huntCount: times, rewards });
  },
});
