import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { ActivityRow } from '../../src/tables/activities.ts';
import { Other } from '../../test/other.ts';
import { missedOf } from '../activities/chores.ts';
import { Trial } from '../activities/trialIds.ts';
import { advance } from '../activities/trials.ts';
import { spent } from '../bag/Bag.ts';
import { Battle } from '../crossServer/plays.ts';
import { recordOf } from '../crossServer/records.ts';
import { strike, tellBoss } from '../crossServer/worldBoss.ts';
import { dataFile } from '../files.ts';
import { standing } from '../ladder/season.ts';
import { letters } from '../mail/letters.ts';
import { ranked } from '../roles/everybody.ts';
import { pay as recharge } from '../roles/payments.ts';
import { Game } from './Game.ts';
import type { Player } from './Player.ts';

const [HOUR, DAY] = [3_600_000, 86_400_000];
/** A Sunday, at noon. */
const SUNDAY = new Date(2026, 2, 8, 12).getTime();
beforeEach(() => {
  vi.useFakeTimers({ now: SUNDAY, toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});
/** Two minutes are enough for the next day to come. */
const lateInTheEvening = () => vi.setSystemTime(new Date(SUNDAY).setHours(23, 59, 0, 0));
const pay = (player: Player, amount: number) => {
  for (const heard of spent) heard(player, amount);
};
const prizes = (player: Player) =>
  letters(player)
    .list.filter(({ title }) => title.includes('奖励'))
    .map(({ title, text }) => `${title} ${/第(\d+)，/.exec(text)?.[1] ?? ''}`.trim())
    .reverse();

test('a ranking that ends pays each place once, also those who are away, and begins anew', () => {
  const game = new Game();
  const rich = new Other(game, '甲').player;
  const away = new Other(game, '乙').player;
  pay(rich, 60_000);
  pay(away, 450);
  Object.assign(standing(rich), { attendCount: 3 });
  recordOf(away, Battle.contest).score = 1000;
  game.leave(away);
  game.clock.step(10.4 * HOUR);
  expect(prizes(rich)).toEqual([]);
  game.clock.step(0.2 * HOUR);
  expect(prizes(rich)).toEqual(['王者争霸段位奖励']);
  game.clock.step(1.2 * HOUR);
  // Too late for the hall of fame.
  pay(away, 60_000);
  game.clock.step(HOUR);
  expect(prizes(rich)).toEqual(['王者争霸段位奖励', '名人堂排名奖励 1']);
  // For 450 nobody gets a place before the 51st.
  expect(prizes(away)).toEqual(expect.arrayContaining(['名人堂排名奖励 51', '跨服决战排名奖励 1']));
  expect(recordOf(away, Battle.contest).score).toBe(0);
  game.clock.step(10 * HOUR);
  expect([prizes(rich).length, prizes(away).length]).toEqual([2, 2]);
});

test('an end that passed while the server was off is made up for at its next start, once', () => {
  const file = join(mkdtempSync(join(tmpdir(), 'world-')), 'world.json');
  const game = new Game(file);
  const one = new Other(game, '甲').player;
  const hurts = (of: Game) => of.saved.world?.worldBossDay as { hurts: Record<string, number> };
  tellBoss(one);
  hurts(game).hurts[one.role.id.toString()] = 1e9;
  game.close();
  for (const days of [2, 0]) {
    vi.setSystemTime(Date.now() + days * DAY);
    const next = new Game(file);
    const again = ranked(next).find(({ role }) => role.name === '甲') as Player;
    expect(prizes(again)).toEqual(['世界BOSS排行奖励 1']);
    expect(hurts(next).hurts).toEqual({});
    next.close();
  }
});

test('the hall of fame never closes: a client that loads its tables weeks later finds the period that runs', () => {
  const game = new Game();
  const hall = (): ActivityRow => JSON.parse(new TextDecoder().decode(dataFile('data/5config.json', game))).activitys[2110];
  const before = hall();
  game.clock.step(15 * DAY);
  const { fixStartTime = 0, fixOverTime = 0, param } = hall();
  expect(fixStartTime * 1000).toBeLessThanOrEqual(game.now);
  expect(fixOverTime * 1000).toBeGreaterThan(game.now);
  expect(Number(param?.split('#')[2]) - Number(before.param?.split('#')[2])).toBe(3);
});

test('what was missed yesterday can be found again today, by everybody who could have done it', () => {
  /** An evening's deeds of a role, and what can be found again after midnight. */
  const missed = (level: number, deeds: (player: Player) => void = () => {}) => {
    lateInTheEvening();
    const game = new Game();
    const one = new Other(game, '甲');
    one.player.role.level = level;
    expect(missedOf(one.player)).toEqual({});
    deeds(one.player);
    game.clock.step(120_000);
    const [left] = one.heard(109001).slice(-1) as { index: number; leftFindCount: number }[][];
    return { one, left: Object.fromEntries(left?.map(({ index, leftFindCount }) => [index, leftFindCount]) ?? []) };
  };
  // A beginner finds no road for escorts and no way to the world boss; without a guild there is no quiz.
  expect(missed(1).left).toEqual({ 1: 1, 3: 5 });
  expect(missed(50).left).toEqual({ 1: 1, 2: 3, 3: 5, 5: 3 });
  const { one, left } = missed(50, (player) => {
    for (let beast = 0; beast < 50; beast++) advance(player, Trial.hunt);
    strike(player);
  });
  expect(left).toEqual({ 2: 3, 3: 5, 5: 2 });
  // Pages that are open hear of the new day.
  expect(one.heard(206005).slice(-2)).toMatchObject([{ duplicateLeftCount: 2 }, { duplicateLeftCount: 3 }]);
  expect(one.heard(206002).at(-1)).toMatchObject({ panelType: 1, selfRank: 0 });
});

test('strollers have no place in rankings, but can be looked up', () => {
  const game = new Game();
  const one = new Other(game, '甲');
  const [stroller] = game.world.sceneOf(2).people;
  if (!stroller) throw new Error('nobody strolls there');
  one.say('RankModel.ask', 1);
  const [{ rankDataBean }] = one.heard(26002) as [{ rankDataBean: { name: string }[] }];
  const names = rankDataBean.map(({ name }) => name);
  expect(names).toContain('甲');
  expect(names).not.toContain(stroller.name);
  one.say('ChatModel.lookUp', stroller.id, 1);
  expect(one.heard(6007)).toHaveLength(1);
});

test('a goal that comes anew each day is told each day, and the last one tells the sum', () => {
  lateInTheEvening();
  const game = new Game();
  const me = new Other(game, '甲');
  const told = () => {
    const before = me.heard(4005).length;
    recharge(me.player, { id: 0, name: '灵符', money: 1000 });
    return (me.heard(4005) as { activityId: number; goal: number; now: number }[])
      .slice(before)
      .filter(({ activityId }) => activityId === 2203);
  };
  const [first, again] = [told(), told()];
  expect(again.map(({ goal, now }) => [goal, now])).toEqual([[first.at(-1)?.goal, 2 * (first.at(-1)?.now ?? 0)]]);
  game.clock.step(120_000);
  expect(told()).toEqual(first);
});
