// What pages promise, had by a role that was born with nothing.
import { beforeEach, expect, test } from 'vitest';
import { Long } from '../../src/net/Long.ts';
import { INSTANCE } from '../../src/utils/rules/diceTower.ts';
import { Other } from '../../test/other.ts';
import { Bag } from '../bag/Bag.ts';
import { Game } from '../game/Game.ts';
import { sendAll } from '../game/requests.ts';
import { storeId } from '../roles/nobility.ts';
import { learned } from '../roles/skills.ts';
import { wardrobes } from '../roles/wardrobe.ts';
import { Buffs } from '../world/buffs.ts';
import { cast } from '../world/casting.ts';
import { enter } from '../world/doors.ts';

let game: Game;
let one: Other;
beforeEach(() => {
  game = new Game();
  one = new Other(game, '甲');
  one.player.role.level = 60;
});
const give = ({ player }: Other, itemId: number, count: number) => {
  const bag = new Bag(player);
  bag.give(itemId, count);
  bag.tell();
};

test('a level of nobility counts at once: in her own record, by its card, in the mine and in activities', () => {
  const digs = () => (one.heard(207002).at(-1) as { digNum: number }).digNum;
  const cards = () => (one.heard(225001).at(-1) as { cardId: number }[]).map(({ cardId }) => cardId);
  give(one, 2, 10_000);
  one.say('MiningModel.dig', 1);
  const before = digs();
  for (const level of [2, 3]) one.say('StoreModel.buy', storeId(level), 1, 0);
  expect([one.heard(8007).at(-1), digs(), cards()]).toEqual([expect.objectContaining({ level: 3 }), before + 1, [5]]);
  expect(one.heard(4005)).toContainEqual(expect.objectContaining({ activityId: 2363, now: 3, state: 1 }));
  one.say('VipModel.claimWage', 5);
  expect(one.heard(225003)).toMatchObject([{ cardId: 5, paid: 1 }]);
});

test('each level of nobility costs its own price, and what older worlds sold without a claim still counts', () => {
  one.player.role.parts.nobility = { claimed: [], given: [2] };
  sendAll(one.player);
  expect(one.heard(8007).at(-1)).toMatchObject({ level: 2 });
  give(one, 2, 10_000);
  for (const [level, count] of [
    [1, 1],
    [3, 2],
    [4, 1],
  ] as const)
    one.say('StoreModel.buy', storeId(level), count, 0);
  expect(one.heard(7002)).toEqual(Array(3).fill('只能购买下一级贵族'));
  one.say('StoreModel.buy', storeId(3), 1, 0);
  expect(one.heard(8007).at(-1)).toMatchObject({ level: 3 });
});

test('a higher level strengthens also what hurts nobody', () => {
  const SHIELD = 12031;
  const mage = new Other(game, '乙', 2);
  mage.player.role.level = 80;
  const swallows = (level: number) => {
    learned(mage.player)[1][SHIELD] = level;
    const person = game.world.person(mage.player);
    person.ready.clear();
    person.nextCast = 0;
    cast(person, SHIELD, Long.Zero, 0, 0);
    return [...person.buffs.values()].find(({ id }) => id === Buffs.shield.id)?.whole ?? 0;
  };
  expect(swallows(5) / swallows(1)).toBeCloseTo(1.6, 1);
});

test('what is limited for all together is sold once', () => {
  const [ROW, DUST] = [9636, 3045];
  const other = new Other(game, '乙');
  for (const who of [one, other]) give(who, 2, 50_000);
  other.say('StoreModel.buy', ROW, 499, 0);
  expect(one.heard(16003).at(-1)).toMatchObject({ storeInfo: expect.arrayContaining([expect.objectContaining({ serverDayBuyNum: 499 })]) });
  one.say('StoreModel.buy', ROW, 2, 0);
  one.say('StoreModel.buy', ROW, 1, 0);
  expect([one.heard(7002), new Bag(one.player).count(DUST)]).toEqual([['商品剩余数量不足'], 1]);
  game.clock.step(86_400_000);
  one.say('StoreModel.buy', ROW, 2, 0);
  expect(new Bag(one.player).count(DUST)).toBe(3);
});

test('what the keeper of the shop comes down to is what she takes, until midnight', () => {
  const [TOKEN, DIAMOND] = [3077, 2];
  give(one, TOKEN, 1);
  give(one, DIAMOND, 10_000);
  one.say('BagModel.use', 1, TOKEN, Long.Zero, 0);
  const { storeId, price } = one.heard(16010).at(-1) as { storeId: number; price: number };
  const paid = () => {
    const before = new Bag(one.player).coins[DIAMOND] ?? 0;
    one.say('StoreModel.buy', storeId, 1, 0);
    return before - (new Bag(one.player).coins[DIAMOND] ?? 0);
  };
  expect(paid()).toBe(price);
  game.clock.step(86_400_000);
  expect(one.heard(16012).at(-1)).toEqual([{ storeId, price: 0 }]);
  expect(paid()).toBeGreaterThan(price);
});

test('titles come with what earns them: thirty hunts of a weekend, and the top of the dice tower', () => {
  const [WEEKEND, MASTER, SUMMIT] = [2315, 9301, 11136];
  one.player.role.parts.weekendHunts = { hunts: 30, master: false };
  one.say('ActivityModel.claim', WEEKEND, 0, 0, 1);
  one.player.role.parts.diceTower = { floor: 100, won: [], cleared: false };
  enter(one.player, INSTANCE + 100);
  const person = game.world.person(one.player);
  const keepers = [...person.scene.monsters];
  for (const keeper of keepers) keeper.lose(1e9, person);
  person.scene.bury(keepers, person);
  expect(Object.keys(wardrobes(one.player)[1].owned).map(Number)).toEqual(expect.arrayContaining([MASTER, SUMMIT]));
});

test('whenever the bar of the crystals is full, a surprise comes, and it begins anew', () => {
  const [CRYSTALS, BOX] = [2422, 39052];
  one.player.role.parts.ballHunts = { [CRYSTALS]: { ever: 85, today: 0, day: 0 } };
  give(one, 2, 10_000);
  const boxes = () =>
    new Bag(one.player).count(BOX) -
    (one.heard(11025) as { rewards: { itemId: number }[] }[]).flatMap(({ rewards }) => rewards.filter(({ itemId }) => itemId === BOX))
      .length;
  const hunt = () => {
    one.say('HuntModel.hunt', CRYSTALS, 10);
    return [boxes(), (one.heard(11025).at(-1) as { huntCount: number }).huntCount];
  };
  expect([hunt(), hunt(), hunt()]).toEqual([
    [0, 95],
    [1, 5],
    [1, 15],
  ]);
});

test('a spare card that is taken apart raises another', () => {
  const [spare] = one.player.role.parts.cardBag as { lid: Long; itemId: number }[];
  const { owned } = one.player.role.parts.cards as { owned: { lid: Long; level: number }[] };
  one.say('DecomposeModel.takeApart', 0, 0, spare?.itemId, spare?.lid, 1);
  one.say('CardstarModel.raiseLevel', owned[0]?.lid);
  expect([one.heard(7002), owned[0]?.level]).toEqual([[], 2]);
});
