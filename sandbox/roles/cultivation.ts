// Talents, pills, war spirits, guardians and the cutting level of a role and its hero.
import { multiplied } from '../../src/utils/packed.ts';
import type { Body } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { bonuses, gifts } from './attributes.ts';
import { levelled } from './growth.ts';
import { heroOf } from './hero.ts';
import { sights } from './seen.ts';
import { guardianCasts, guardianId, guardianLessons, guardians, guardianTalent, spirits } from './spirits.ts';
import { talents } from './talents.ts';

type Levels = Record<number, number>;
type Both<T> = Record<Body, T>;
const FAR = 80;
const { shuxingdan: pills, zhanling, qiege, shouhu } = sampleTables();

export type Talents = { cls: number; points: number; levels: Levels };
/** Every tenth level brings a point, to whoever has reached it. */
const pointsFor = (level: number): number => Math.floor(level / 10);
export const talentsOf = part('talents', (player): Both<Talents> => {
  const { level } = player.role;
  if (level >= FAR) return { 1: { cls: 1, points: 5, levels: { 1: 5, 2: 3, 3: 2 } }, 2: { cls: 0, points: 1, levels: {} } };
  const none = { cls: 0, levels: {} };
  return { 1: { ...none, points: pointsFor(level) }, 2: { ...none, points: pointsFor(heroOf(player).level) } };
});
export const pointsGiven: ((player: Player, body: Body) => void)[] = [];
levelled.push((player, body, before) => {
  const { level } = body === 1 ? player.role : heroOf(player);
  const points = pointsFor(level) - pointsFor(before);
  if (!points) return;
  talentsOf(player)[body].points += points;
  for (const tell of pointsGiven) tell(player, body);
});

/** Eaten pills by item. */
export const pillsOf = part('pills', ({ role }): Both<Levels> => ({ 1: {}, 2: role.level < FAR ? {} : { 2016: 12, 2017: 50 } }));
export type Spirits = { levels: Levels; talents: Levels };
export const spiritsOf = part('spirits', ({ role }): Both<Spirits> => {
  const far = role.level >= FAR;
  return {
    1: far ? { levels: { 1: 7, 2: 5 }, talents: { 1: 2, 2: 1 } } : { levels: {}, talents: {} },
    2: far ? { levels: { 3: 2 }, talents: { 3: 1 } } : { levels: {}, talents: {} },
  };
});
export const cutOf = part('cut', ({ role }) => ({ level: role.level < FAR ? 0 : 14 }));
sights.push((player, body) => (body === 2 ? { strengthenSpellLevel: cutOf(player).level } : {}));

type Guardian = { shouHuId: number; talentId: number };
export const guardiansOf = part('guardians', ({ role }): { shown: number; list: Record<number, Guardian> } => {
  const list = guardians.map((_, i): [number, Guardian] => [i + 1, { shouHuId: guardianId(i + 1, 0), talentId: 0 }]);
  const all = { shown: 0, list: Object.fromEntries(list) };
  if (role.level < FAR) return all;
  all.list[1] = { shouHuId: guardianId(1, 8), talentId: guardianTalent(1, 2) };
  return all;
});
const stageOf = ({ shouHuId }: Guardian): number => shouhu[shouHuId]?.level ?? 0;
/** Each stage counts for ten. */
export const starsOf = (own: Guardian): number => 10 * stageOf(own) + (shouhu[own.shouHuId]?.xlevel ?? 0);
/** As its player is told of it: with each stage it has learned another skill. */
export const guardianBean = (type: number, own: Guardian) => ({
  ...{ type, shouHuId: own.shouHuId, talentId: own.talentId },
  skillIds: guardianLessons(type).slice(0, stageOf(own)),
});
/** Those who are awake. */
export const guardiansGive = (player: Player) =>
  Object.values(guardiansOf(player).list).map((one) => (stageOf(one) ? shouhu[one.shouHuId]?.attribute : ''));

bonuses.push((player, body) => {
  const { levels } = talentsOf(player)[body];
  return [
    ...talents.map(({ group, gains }) => (levels[group] ? multiplied(gains, levels[group]) : undefined)),
    ...Object.entries(pillsOf(player)[body]).map(([id, count]) => multiplied(pills[id]?.attribute, count)),
    ...Object.entries(spiritsOf(player)[body].levels).map(([id, level]) => zhanling[id]?.[level]?.attribute),
    ...(body === 2 ? [cutOf(player).level ? qiege[cutOf(player).level]?.attribute : undefined] : []),
    ...(body === 1 ? guardiansGive(player) : []),
  ];
});
gifts.push((player, body) => [
  ...Object.entries(spiritsOf(player)[body].talents).flatMap(([id, level]) => spirits[Number(id) - 1]?.gives(level) ?? []),
  ...(body === 1 ? Object.entries(guardiansOf(player).list) : []).flatMap(([key, own]) => {
    const type = Number(key);
    const talent = own.talentId && guardians[type - 1]?.gives(own.talentId - guardianTalent(type, 0));
    return [...guardianCasts(type, stageOf(own)), ...(talent ? [talent] : [])];
  }),
]);
