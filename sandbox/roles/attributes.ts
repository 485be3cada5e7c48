// How strong a role and its hero are, by career, level and what they wear.
import { Long } from '../../src/net/Long.ts';
import type { Reply } from '../../src/net/module.ts';
import type { Role } from '../../src/net/modules/role.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { careerOf } from '../../src/utils/careers.ts';
import { careerPart, pairs } from '../../src/utils/packed.ts';
import { rowOf } from '../bag/Bag.ts';
import { type Body, wornBy } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import type { Edge } from '../world/Fighter.ts';
import { awakening } from './awakening.ts';
import { type Gift, gift } from './gifts.ts';
import { heroOf } from './hero.ts';

const { awakeStrong } = sampleTables();

/** Ids of `cm.attribute_score`. */
export const Attr = {
  hp: 1,
  minAttack: 4,
  maxAttack: 5,
  minDefence: 6,
  maxDefence: 7,
  aim: 8,
  dodge: 9,
  luck: 10,
  speed: 11,
  critical: 12,
  harder: 13,
  minWard: 20,
  maxWard: 21,
  mp: 36,
  guard: 38,
  cut: 50,
  drain: 87,
  /** Of divine outfits and emblems: a hundred points are one per cent of what it deals, and of what it is hurt. */
  might: 103,
  calm: 105,
  inner: 117,
} as const;
/** What a level brings: life, magic, attack, defence. */
const GROWTH: Record<number, readonly [hp: number, mp: number, attack: number, defence: number]> = {
  1: [62, 12, 2.4, 1.3],
  2: [32, 40, 3.1, 0.6],
  3: [38, 28, 2.7, 0.9],
};
export type Attributes = Record<number, number>;
/** With what attribute lists give to that career. */
function add(all: Attributes, lists: readonly (string | undefined)[], career: number): Attributes {
  for (const [id, value] of lists.flatMap((list) => pairs(careerPart(list, career), '|'))) all[id] = (all[id] ?? 0) + value;
  return all;
}

export function attributesOf(player: Player, body: Body = 1): Attributes {
  const { career, level } = body === 1 ? player.role : heroOf(player);
  const [hp, mp, attack, defence] = GROWTH[career] ?? [0, 0, 0, 0];
  const [min, max] = careerOf(career).attack;
  const most = Math.round(8 + attack * level);
  const armour = Math.round(4 + defence * level);
  const own: Attributes = {
    // Told also when no piece gives them any more.
    ...Object.fromEntries(RARE.map((id) => [id, 0])),
    [Attr.hp]: Math.round(180 + hp * level),
    [Attr.mp]: Math.round(60 + mp * level),
    [min]: Math.round(most * 0.6),
    [max]: most,
    [Attr.minDefence]: Math.round(armour * 0.6),
    [Attr.maxDefence]: armour,
    [Attr.minWard]: Math.round(armour * 0.5),
    [Attr.maxWard]: Math.round(armour * 0.8),
    [Attr.speed]: Math.min(600, level * 4),
    [Attr.inner]: body === 2 ? 100 + level * 10 : 0,
  };
  return add(own, [...ofPieces(player, body), ...bonuses.flatMap((given) => given(player, body))], career);
}
/** What growth lines add: attribute lists, which may have a part for each career. */
export const bonuses: ((player: Player, body: Body) => (string | undefined)[])[] = [];
/** Attributes that no level brings, only pieces and what strengthens them. */
const RARE = [8, 9, 10, 12, 13, 38, 50, 63, 64, 65, 66, 87];
/** What worn pieces give, and their awakening. */
function ofPieces(player: Player, body: Body): (string | undefined)[] {
  const levels = awakening(player)[body];
  return Object.entries(wornBy(player, body)).flatMap(([slot, { itemId }]) => {
    const awake = awakeStrong[levels[Number(slot)] ?? 0];
    return [rowOf(itemId)[ItemCol.attributes], body === 1 ? awake?.attribute : awake?.attribute1];
  });
}
/** What growth lines give beside the attributes that their pages list, see gifts.ts. */
export const gifts: ((player: Player, body: Body) => Gift | readonly Gift[] | undefined)[] = [];
export const giftsOf = (player: Player, body: Body): readonly Gift[] => gifts.flatMap((given) => given(player, body) ?? []);
bonuses.push((player, body) => giftsOf(player, body).map(({ attributes }) => attributes));
/** Of hurts, and of those that would fell it, so many per cent can be taken away. */
const MOST = 50;
function edgeOf(player: Player, body: Body, all: Attributes): Edge {
  const { [Attr.might]: might = 0, [Attr.calm]: calm = 0 } = all;
  const given: readonly Gift[] = [...giftsOf(player, body), gift.deals(might / 100), gift.spares(calm / 100)];
  const sum = (what: 'deals' | 'spares' | 'rests' | 'clings') => given.reduce((whole, one) => whole + (one[what] ?? 0), 0);
  const chances = (what: 'leaves' | 'catches' | 'wards') => given.flatMap((one) => one[what] ?? []);
  return {
    ...{ deals: 1 + sum('deals') / 100, lets: 1 - Math.min(MOST, sum('spares')) / 100, rests: 1 + sum('rests') / 100 },
    ...{ clings: Math.min(MOST, sum('clings')), leaves: chances('leaves'), catches: chances('catches'), wards: chances('wards') },
  };
}
/** What it fights with. */
export function strengthOf(player: Player, body: Body = 1) {
  const all = attributesOf(player, body);
  const { career } = body === 1 ? player.role : heroOf(player);
  const [min, max] = careerOf(career).attack;
  return {
    edge: edgeOf(player, body, all),
    attack: [all[min] ?? 0, all[max] ?? 0] as const,
    defence: [all[Attr.minDefence] ?? 0, all[Attr.maxDefence] ?? 0] as const,
    ward: [all[Attr.minWard] ?? 0, all[Attr.maxWard] ?? 0] as const,
    casts: careerOf(career).id !== 1,
    most: { hp: all[Attr.hp] ?? 1, mp: all[Attr.mp] ?? 0 },
    traits: all,
  };
}
export type Strength = ReturnType<typeof strengthOf>;
/** The one number that players compare. */
export const fightPower = (attributes: Attributes): number =>
  Math.round(
    Object.entries(attributes).reduce((sum, [id, value]) => sum + value * (Number(id) === Attr.hp || Number(id) === Attr.mp ? 0.5 : 10), 0),
  );
/** What attribute lists add to it. */
export function powerGiven(player: Player, body: Body, lists: readonly (string | undefined)[]): number {
  const { career } = body === 1 ? player.role : heroOf(player);
  return fightPower(add({}, lists, career));
}

export const attributeLists = (attributes: Attributes): NonNullable<Reply<typeof Role, 8002>['attr']> => ({
  attributeType: Object.keys(attributes).map(Number),
  attributeValue: Object.values(attributes).map((value) => Long.from(value)),
});
