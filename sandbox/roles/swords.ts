// The sword array of a role and its hero.
import { assign } from '../../src/engine/assign.ts';
import type { Body } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import { SWORDS } from '../tables/swords.ts';
import { sampleTables } from '../tables.ts';
import { bonuses } from './attributes.ts';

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

const { qixingjianzhen, qixingjianzhenStrengthen, qixingjianzhenJuexing } = sampleTables();
bonuses.push((player, body) =>
  swordsOf(player)[body].flatMap(({ index, level, strength, awakeLevel }) => [
    qixingjianzhen[index]?.[level]?.attribute,
    qixingjianzhenStrengthen[index]?.[strength]?.attribute,
    qixingjianzhenJuexing[index]?.[awakeLevel]?.attribute,
  ]),
);
