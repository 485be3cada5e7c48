// The sword array of a role and its hero.
import { reachedBy } from '../../src/data/numberedParts.ts';
import { assign } from '../../src/engine/assign.ts';
import { multiplied } from '../../src/utils/packed.ts';
import type { Body } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import { arrayGift, SWORD_GIFTS, SWORDS } from '../tables/swords.ts';
import { sampleTables } from '../tables.ts';
import { bonuses, gifts } from './attributes.ts';

export type Sword = { index: number; level: number; strength: number; awakeLevel: number };
const FAR = 80;
/** From there on all seven are awake. */
const MASTER = 95;
export const swordsOf = part('swords', ({ role }): Record<Body, Sword[]> => {
  const none = () => SWORDS.map((index): Sword => ({ index, level: 0, strength: 0, awakeLevel: 0 }));
  const own = none();
  if (role.level >= MASTER) for (const sword of own) assign(sword, { level: 4, strength: 8, awakeLevel: 9 });
  else if (role.level >= FAR)
    for (const [i, sword] of own.slice(0, 5).entries()) assign(sword, { level: 3 - (i >> 1), strength: 6 - i, awakeLevel: i ? 0 : 9 });
  return { 1: own, 2: none() };
});

const { qixingjianzhen, qixingjianzhenStrengthen, qixingjianzhenStrengthenSuit, qixingjianzhenJuexing } = sampleTables();
bonuses.push((player, body) => {
  const swords = swordsOf(player)[body];
  const strength = reachedBy(
    swords.map((sword) => sword.strength),
    SWORDS.length,
  );
  return [
    ...swords.flatMap(({ index, level, strength, awakeLevel }) => {
      const own = qixingjianzhen[index]?.[level]?.attribute;
      const awake = qixingjianzhenJuexing[index]?.[awakeLevel];
      return [own, multiplied(own, (awake?.add ?? 0) / 10_000), awake?.attribute, qixingjianzhenStrengthen[index]?.[strength]?.attribute];
    }),
    Object.values(qixingjianzhenStrengthenSuit).findLast((suit) => strength >= (suit?.level ?? 0))?.attribute,
  ];
});
gifts.push((player, body) => {
  const swords = swordsOf(player)[body];
  const stage = Math.min(...swords.map(({ level }) => level));
  return [...swords.flatMap(({ index, level }) => (level && SWORD_GIFTS[index - 1]?.(level)) || []), ...(stage ? [arrayGift(stage)] : [])];
});
