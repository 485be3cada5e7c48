// How strong a role and its hero are, by career, level and what they wear.
import { Long } from '../../src/net/Long.ts';
import type { Reply } from '../../src/net/module.ts';
import type { Role } from '../../src/net/modules/role.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { careerOf } from '../../src/utils/careers.ts';
import { careerPart, pairs } from '../../src/utils/packed.ts';
import { rowOf } from '../bag/Bag.ts';
import { type Body, powerOf, wornBy } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import type { Edge } from '../world/Fighter.ts';
import { awakening } from './awakening.ts';
import { heroOf } from './hero.ts';

const { awakeStrong } = sampleTables();

/** Ids of `cm.attribute_score`. */
export const Attr = {
  hp: 1,
  minAttack: 4,
  maxAttack: 5,
  minDefence: 6,
  maxDefence: 7,
  minWard: 20,
  maxWard: 21,
  mp: 36,
  aim: 8,
  dodge: 9,
  luck: 10,
  speed: 11,
  critical: 12,
  harder: 13,
  guard: 38,
  cut: 50,
  drain: 87,
  inner: 117,
} as const;
/** What a level brings: life, magic, attack, defence. */
const GROWTH: Record<number, readonly [hp: number, mp: number, attack: number, defence: number]> = {
  1: [62, 12, 2.4, 1.3],
  2: [32, 40, 3.1, 0.6],
  3: [38, 28, 2.7, 0.9],
};
export type Attributes = Record<number, number>;

export function attributesOf(player: Player, body: Body = 1): Attributes {
  const { career, level } = body === 1 ? player.role : heroOf(player);
  const [hp, mp, attack, defence] = GROWTH[career] ?? [0, 0, 0, 0];
  const worn = powerOf(player, body);
  const [min, max] = careerOf(career).attack;
  const most = Math.round(8 + attack * level + worn / 8);
  const armour = Math.round(4 + defence * level + worn / 20);
  const all: Attributes = {
    [Attr.hp]: Math.round(180 + hp * level + worn),
    [Attr.mp]: Math.round(60 + mp * level),
    [min]: Math.round(most * 0.6),
    [max]: most,
    [Attr.minDefence]: Math.round(armour * 0.6),
    [Attr.maxDefence]: armour,
    [Attr.minWard]: Math.round(armour * 0.5),
    [Attr.maxWard]: Math.round(armour * 0.8),
    [Attr.speed]: Math.min(600, level * 4),
    [Attr.inner]: body === 2 ? 100 + level * 10 : 0,
    ...rareOf(player, body),
  };
  for (const [id, value] of bonuses.flatMap((given) => given(player, body)).flatMap((list) => pairs(careerPart(list, career), '|')))
    all[id] = (all[id] ?? 0) + value;
  return all;
}
/** What growth lines add: attribute lists, which may have a part for each career. */
export const bonuses: ((player: Player, body: Body) => (string | undefined)[])[] = [];
/** Attributes that no level brings, only pieces and what strengthens them. */
const RARE = [8, 9, 10, 12, 13, 38, 50, 63, 64, 65, 66, 87];
function rareOf(player: Player, body: Body): Attributes {
  // What goes with a piece is told, too.
  const sum: Attributes = Object.fromEntries(RARE.map((id) => [id, 0]));
  const levels = awakening(player)[body];
  const given = Object.entries(wornBy(player, body)).flatMap(([slot, { itemId }]) => [
    rowOf(itemId)[ItemCol.attributes],
    awakeStrong[levels[Number(slot)] ?? 0]?.attribute,
  ]);
  for (const [id, value] of given.flatMap((list) => pairs(list, '|'))) if (RARE.includes(id)) sum[id] = (sum[id] ?? 0) + value;
  return sum;
}
/** The range from which a hit is taken. */
export function attackOf(player: Player, body: Body = 1): readonly [min: number, max: number] {
  const [min, max] = careerOf((body === 1 ? player.role : heroOf(player)).career).attack;
  const attributes = attributesOf(player, body);
  return [attributes[min] ?? 0, attributes[max] ?? 0];
}
/** In per cent: how much harder it strikes, and how much less it is hurt. */
type Promised = { readonly deals?: number; readonly spares?: number };
/** What growth lines promise beside attributes. */
export const promises: ((player: Player, body: Body) => Promised | Promised[])[] = [];
function edgeOf(player: Player, body: Body): Edge {
  const given = promises.flatMap((one) => one(player, body));
  const sum = (what: 'deals' | 'spares') => given.reduce((whole, one) => whole + (one[what] ?? 0), 0) / 100;
  return { deals: 1 + sum('deals'), lets: 1 - Math.min(0.5, sum('spares')) };
}
/** What it fights with. */
export function strengthOf(player: Player, body: Body = 1) {
  const all = attributesOf(player, body);
  return {
    edge: edgeOf(player, body),
    attack: attackOf(player, body),
    defence: [all[Attr.minDefence] ?? 0, all[Attr.maxDefence] ?? 0] as const,
    most: { hp: all[Attr.hp] ?? 1, mp: all[Attr.mp] ?? 0 },
    traits: all,
  };
}
/** The one number that players compare. */
export const fightPower = (attributes: Attributes): number =>
  Math.round(
    Object.entries(attributes).reduce((sum, [id, value]) => sum + value * (Number(id) === Attr.hp || Number(id) === Attr.mp ? 0.5 : 10), 0),
  );
/** What attribute lists add to it. */
export function powerGiven(player: Player, body: Body, lists: readonly (string | undefined)[]): number {
  const { career } = body === 1 ? player.role : heroOf(player);
  const sum: Attributes = {};
  for (const [id, value] of lists.flatMap((list) => pairs(careerPart(list, career), '|'))) sum[id] = (sum[id] ?? 0) + value;
  return fightPower(sum);
}

export const attributeLists = (attributes: Attributes): NonNullable<Reply<typeof Role, 8002>['attr']> => ({
  attributeType: Object.keys(attributes).map(Number),
  attributeValue: Object.values(attributes).map((value) => Long.from(value)),
});
