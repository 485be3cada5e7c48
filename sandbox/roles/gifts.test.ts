import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Long } from '../../src/net/Long.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { pairs, splitNum } from '../../src/utils/packed.ts';
import { talentAnswers } from '../answers/talents.ts';
import { rowOf } from '../bag/Bag.ts';
import { wornBy } from '../bag/worn.ts';
import { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { equipmentId } from '../tables/tiers.ts';
import { sampleTables } from '../tables.ts';
import { Buffs } from '../world/buffs.ts';
import { cast } from '../world/casting.ts';
import { Attr, attributesOf, bonuses, gifts, giftsOf } from './attributes.ts';
import { talentsOf } from './cultivation.ts';
import { type Gift, gift } from './gifts.ts';
import { gainExp } from './growth.ts';
import { heroOf } from './hero.ts';
import { guardianId, guardianTalent } from './spirits.ts';
import { TALENT_LEVELS, talentId, talents } from './talents.ts';

let player: Player;
const born = (career: number) => {
  const session = new Game().connect({ send: () => {}, close: () => {} });
  session.login('甲', '');
  session.create('甲', 1, career);
  player = session.player as Player;
};
beforeEach(() => born(1));
afterEach(() => vi.restoreAllMocks());

let now = 1e15;
/** Blows of both, with the same luck each time. */
function fight(): string {
  const person = player.game.world.person(player);
  const beast = person.scene.call(104, person.spot, { hp: 1e9 });
  if (!beast) throw new Error('no beast came');
  person.changed(false);
  // As strong as those who have so many gifts.
  person.match(person, 50);
  let luck = 1;
  vi.spyOn(Math, 'random').mockImplementation(() => {
    luck = (luck * 16_807) % 2_147_483_647;
    return luck / 2_147_483_647;
  });
  const left = Array.from({ length: 2000 }, (_, i) => {
    // Now and then the next blow fells her.
    person.life.hp = i % 100 ? person.most.hp / 2 : 1;
    person.scene.hurt(beast, [person], 100);
    person.scene.hurt(person, [beast], 100);
    return person.life.hp;
  });
  person.life.hp = 1;
  now += 1e6;
  person.rest(now);
  const caught = [beast, person].flatMap(({ buffs }) => [...buffs.values()].map(({ id }) => id));
  person.scene.dismiss(beast);
  person.buffs.clear();
  return [beast.life.hp, ...left, ...caught, person.life.hp, person.most.hp, person.most.mp, person.traits[Attr.speed]].join();
}

test.each([1, 2, 3])('to career %i every talent makes a difference in a fight', (career) => {
  born(career);
  const own = talentsOf(player)[1];
  const without = fight();
  expect(fight() === without).toBe(true);
  const idle = talents.filter(({ group }) => {
    own.levels = { [group]: TALENT_LEVELS };
    return fight() === without;
  });
  expect(idle.map(({ name }) => name)).toEqual([]);
});

test('so does every gift of growth', () => {
  let had: Gift | undefined;
  gifts.push(() => had);
  const without = fight();
  const { wards, ...measured } = gift;
  const all = [...Object.values(measured).map((gives) => gives(10)), wards({ ...gift.burns(1).leaves.spell, id: 99 }, 10)];
  const idle = all.filter((one) => {
    had = one;
    return fight() === without;
  });
  had = undefined;
  expect(idle.map(({ says }) => says)).toEqual([]);
});

test('every tenth level brings a point to whoever reaches or passes it, and each learns alone', () => {
  const { level } = sampleTables();
  const hero = heroOf(player);
  const own = talentsOf(player);
  const points = () => [own[1].points, own[2].points];
  player.role.level = 19;
  gainExp(player, (level[19]?.upgrade ?? 0) + (level[20]?.upgrade ?? 0));
  expect([player.role.level, points()]).toEqual([21, [1, 0]]);
  player.role.level = 20;
  hero.level = 8;
  const grow = () => gainExp(player, level[hero.level]?.heroUpgrade ?? 0, undefined, 2);
  grow();
  expect([hero.level, points()]).toEqual([9, [1, 0]]);
  grow();
  expect(points()).toEqual([1, 1]);
  talentAnswers.table.raise?.(player, 1, talentId(1, 1));
  expect([points(), own[1].levels, own[2].levels]).toEqual([[0, 1], { 1: 1 }, {}]);
});

const tables = sampleTables();
const { leishen, leishensuit, zhanlingTf, buff, shenxuanzengfu, qixingjianzhen, qixingjianzhenSuit, liandansuit, shenbao } = tables;
const swords = Array.from({ length: 7 }, (_, i) => ({ index: i + 1, level: 2, strength: 0, awakeLevel: 0 }));
const thunder = { parts: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, i ? 4 : 10])), amplified: 0 };
test.each<[string, object, (string | undefined)[]]>([
  ['war spirits', { spirits: { 1: { levels: {}, talents: { 4: 3 } } } }, [zhanlingTf[4]?.[3]?.txt]],
  ['guardians', { guardians: { list: { 3: { shouHuId: guardianId(3, 1), talentId: guardianTalent(3, 2) } } } }, [buff[50_032]?.txt]],
  ['sacred beasts', { beasts: { slots: { 1: {} }, souls: { 1: { 2: 5 } } } }, [shenxuanzengfu[2]?.[5]?.txt]],
  ['the sword array', { swords: { 1: swords } }, [qixingjianzhen[6]?.[2]?.txt, qixingjianzhenSuit[7]?.[2]?.buffdesc]],
  ['pills', { alchemy: { 1: [1, 2, 3, 4].map(() => ({ level: 15, gold: 0 })) } }, [1, 2].map((line) => liandansuit[2]?.[line]?.txt)],
  [
    'a whole group of the thunder god',
    { thunder: { 1: { 2: thunder }, 2: {} } },
    [leishensuit[2]?.[10]?.[3]?.buffdesc, leishen[2]?.[1]?.[10]?.baseaddtext],
  ],
  ['the divine treasure', { shenbao: { 1: 13 } }, [shenbao[13]?.txt]],
])('%s give what their pages say', (_, parts, pages) => {
  Object.assign(player.role.parts, parts);
  const given = giftsOf(player, 1).map(({ says }) => says);
  for (const page of pages) expect(given.filter((says) => page?.includes(says))).toHaveLength(1);
});

test('a piece gives what it lists', () => {
  const [HELMET, SLOT] = [equipmentId(1, 1, 4), 4];
  delete wornBy(player)[SLOT];
  const before = attributesOf(player);
  wornBy(player)[SLOT] = { lid: player.game.nextId(), itemId: HELMET, count: 1, gridIndex: -1 };
  const after = attributesOf(player);
  const given = pairs(rowOf(HELMET)[ItemCol.attributes], '|');
  expect(given.map(([id]) => [id, (after[id] ?? 0) - (before[id] ?? 0)])).toEqual(given);
});

const counted = [tables.shengxiaoSuit, tables.shenqisuit, tables.shishensuit, tables.equipsuit, tables.longWenSuit];
test.each(counted.flatMap((table) => Object.values(table).flatMap((row) => row ?? [])).map((row) => [row.name, row] as const))(
  'the pieces of %s give more together',
  (_, { equipid, attribute, ...row }) => {
    const told = 'buff' in row && buff[row.buff ?? 0]?.txt1;
    const ids = splitNum(equipid, '#');
    const needed = 'param' in row ? row.param : ids.length;
    const given = () => bonuses.flatMap((gives) => gives(player, 1)).includes(attribute);
    const had = ids.slice(0, needed).map((itemId) => {
      const before = given();
      wornBy(player)[rowOf(itemId)[ItemCol.slot] ?? 0] = { lid: player.game.nextId(), itemId, count: 1, gridIndex: -1 };
      return before;
    });
    expect([had.includes(true), given()]).toEqual([false, true]);
    if (told) expect(giftsOf(player, 1).map(({ says }) => says)).toContain(told);
  },
);

test('whoever is numbed strikes nobody for a moment, and a leader withstands', () => {
  const person = player.game.world.person(player);
  const { scene, spot } = person;
  const numbs = (id: number) => {
    const beast = scene.call(id, spot);
    beast?.risk([{ spell: Buffs.numb, percent: 100 }], person);
    return beast?.isNumb;
  };
  expect([104, 110].map(numbs)).toEqual([true, false]);
  const strikes = () => cast(person, 10101, Long.Zero, spot.x + 1, spot.y);
  expect([strikes(), person.put(Buffs.numb, person), strikes()]).toEqual([true, undefined, false]);
});
