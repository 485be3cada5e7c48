// Dragon-emperor and thunder-god equipment and amplified slots of a role and its hero: how far they are, and what they give.
import { reachedBy } from '../../src/data/numberedParts.ts';
import { packPairs, pairs } from '../../src/utils/packed.ts';
import { BODIES, type Body, wornBy } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { bonuses, gifts } from './attributes.ts';
import { THUNDER_LEVELS, THUNDER_PARTS, thunderCalled, thunderEdge } from './thunder.ts';

type Levels = Record<number, number>;
type Both<T> = Record<Body, T>;
const FAR = 80;
const tables = sampleTables();

export type Dragon = {
  parts: Levels;
  /** By part and element. */
  elements: Record<number, Record<number, { level: number; value: number }>>;
  amplified: number;
  released: number;
};
export const dragonOf = part('dragon', ({ role }): Both<Dragon> => {
  const none = (): Dragon => ({ parts: {}, elements: {}, amplified: 0, released: 0 });
  if (role.level < FAR) return { 1: none(), 2: none() };
  const elements = { 1: { 1: { level: 3, value: 80 }, 2: { level: 1, value: 60 } }, 2: { 1: { level: 1, value: 40 } } };
  return {
    1: { parts: { 1: 4, 2: 4, 3: 3, 4: 2, 5: 3, 6: 1, 7: 1 }, elements, amplified: 2, released: 1 },
    2: { ...none(), parts: { 1: 1, 5: 1 } },
  };
});

export type Thunder = { parts: Levels; amplified: number };
const thunderPart = part('thunder', ({ role }): Both<Record<number, Thunder>> => {
  const none = () => Object.fromEntries(Object.keys(tables.leishen).map((group) => [group, { parts: {}, amplified: 0 }]));
  if (role.level < FAR) return { 1: none(), 2: none() };
  return {
    1: { ...none(), 1: { parts: { 1: 4, 2: 3, 3: 1, 4: 3, 5: 3, 6: 1 }, amplified: 1 } },
    2: none(),
  };
});
/** By group; roles that are older than a group have nothing of it yet. */
export function thunderOf(player: Player): Both<Record<number, Thunder>> {
  const own = thunderPart(player);
  for (const group of Object.keys(tables.leishen).map(Number)) for (const body of BODIES) own[body][group] ??= { parts: {}, amplified: 0 };
  return own;
}

/** Amplification by slot. */
export const legendsOf = part('legends', ({ role }): Both<Levels> => ({ 1: role.level < FAR ? {} : { 1: 3, 4: 5, 5: 1 }, 2: {} }));

/** What so many parts give together, by the highest level that they have reached. */
const suitsOf = <Row>(suits: Record<number, Record<number, Row | undefined> | undefined> | undefined, parts: Levels) =>
  Object.entries(suits ?? {}).map(([count, rows]) => {
    const level = reachedBy(Object.values(parts), Number(count));
    return Object.entries(rows ?? {}).findLast(([step]) => Number(step) <= level)?.[1];
  });
const grown = (attributes: string | undefined, share: number) =>
  packPairs(
    pairs(attributes, '|').map(([id, value]) => [id, Math.round(value * (1 + share / 10_000))]),
    '|',
  );

export function dragonGives({ parts, elements, amplified, released }: Dragon): (string | undefined)[] {
  const whole = tables.longhuangzengfu[amplified];
  return [
    ...Object.entries(parts).map(([id, level]) => {
      const row = tables.longhuang[Number(id)]?.[level];
      return grown(row?.attribute, (row?.add ?? 0) + (whole?.add ?? 0));
    }),
    ...suitsOf(tables.longhuangSuit, parts).map((row) => row?.attribute),
    whole?.attribute,
    tables.longhuangjiefang[released]?.attribute,
    ...empowermentGives({ elements }),
  ];
}
export const empowermentGives = ({ elements }: Pick<Dragon, 'elements'>): (string | undefined)[] =>
  Object.entries(elements).flatMap(([id, own]) =>
    Object.entries(own).map(([element, { level }]) => tables.fuling[Number(id)]?.[Number(element)]?.[level]?.attribute),
  );
export const thunderGives = (group: number, { parts, amplified }: Thunder): (string | undefined)[] => [
  ...Object.entries(parts).map(([id, level]) => tables.leishen[group]?.[Number(id)]?.[level]?.attribute),
  ...suitsOf(tables.leishensuit[group], parts).map((row) => row?.attribute),
  tables.leishenzengfu[group]?.[amplified]?.attribute,
];
const THUNDER_STEPS = Object.keys(tables.leishensuit[1]?.[THUNDER_PARTS.length] ?? {}).map(Number);
gifts.push((player, body) =>
  Object.entries(thunderOf(player)[body]).flatMap(([group, { parts }]) => {
    const levels = Object.values(parts);
    const reached = reachedBy(levels, THUNDER_PARTS.length);
    const step = THUNDER_STEPS.findLast((level) => level <= reached);
    const full = levels.filter((level) => level >= THUNDER_LEVELS).map(() => thunderEdge(Number(group)));
    return step ? [thunderCalled(step), ...full] : full;
  }),
);
bonuses.push((player: Player, body: Body) => [
  ...dragonGives(dragonOf(player)[body]),
  ...Object.entries(thunderOf(player)[body]).flatMap(([group, own]) => thunderGives(Number(group), own)),
  ...Object.entries(legendsOf(player)[body]).map(([slot, level]) =>
    wornBy(player, body)[Number(slot)] ? tables.niepanZengfu[Number(slot)]?.[level]?.attribute : undefined,
  ),
]);
