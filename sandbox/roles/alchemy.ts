// What a role and its hero have condensed in the cauldron.
import { ItemCol } from '../../src/tables/items.ts';
import { careerPart, packPairs, pairs } from '../../src/utils/packed.ts';
import { rowOf } from '../bag/Bag.ts';
import type { Body } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import { GOLD_PILL, KINDS } from '../tables/alchemy.ts';
import { sampleTables } from '../tables.ts';
import { bonuses } from './attributes.ts';

type Pills = Record<number, { level: number; gold: number }>;
const FAR = 80;
export const pillsOf = part('alchemy', ({ role }): Record<Body, Pills> => {
  const none: Pills = Object.fromEntries(KINDS.map((_, i) => [i + 1, { level: 0, gold: 0 }]));
  if (role.level < FAR) return { 1: none, 2: structuredClone(none) };
  return {
    1: { ...none, 1: { level: 17, gold: 2 }, 2: { level: 12, gold: 0 }, 3: { level: 6, gold: 0 } },
    2: { ...none, 1: { level: 4, gold: 0 } },
  };
});

const { liandan } = sampleTables();
bonuses.push((player, body) =>
  Object.entries(pillsOf(player)[body]).flatMap(([type, { level, gold }]) => {
    const row = liandan[Number(type)]?.[level];
    const fused = pairs(careerPart(rowOf(GOLD_PILL)[ItemCol.attributes], player.role.career), '|').map(([id, value]): [number, number] => [
      id,
      value * gold,
    ]);
    return [body === 1 ? row?.attribute : row?.attribute1, packPairs(fused, '|')];
  }),
);
