// What a role and its hero have condensed in the cauldron.
import { reachedBy } from '../../src/data/numberedParts.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { careerPart, packPairs, pairs } from '../../src/utils/packed.ts';
import { rowOf } from '../bag/Bag.ts';
import type { Body } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { GOLD_PILL, KINDS, pillGift } from '../tables/alchemy.ts';
import { sampleTables } from '../tables.ts';
import { bonuses, gifts } from './attributes.ts';

type Pills = Record<number, { level: number; gold: number }>;
const FAR = 80;
export const pillsOf = part('alchemy', ({ role }): Record<Body, Pills> => {
  const none: Pills = Object.fromEntries(KINDS.map((_, i) => [i + 1, { level: 0, gold: 0 }]));
  if (role.level < FAR) return { 1: none, 2: none };
  return {
    1: { ...none, 1: { level: 17, gold: 2 }, 2: { level: 12, gold: 0 }, 3: { level: 6, gold: 0 } },
    2: { ...none, 1: { level: 4, gold: 0 } },
  };
});

const { liandan, liandansuit } = sampleTables();
/** Of each line the highest tier that enough kinds have reached. */
function suitsOf(player: Player, body: Body) {
  const levels = Object.values(pillsOf(player)[body]).map(({ level }) => level);
  const tiers = Object.entries(liandansuit);
  return [1, 2].flatMap((line) => {
    const [tier, lines] = tiers.findLast(([, rows]) => reachedBy(levels, rows?.[line]?.param ?? 0) >= (rows?.[line]?.level ?? 0)) ?? [];
    const row = lines?.[line];
    return row ? [{ attribute: body === 1 ? row.attribute : row.attribute1, gives: pillGift(line, Number(tier)) }] : [];
  });
}
bonuses.push((player, body) => suitsOf(player, body).map(({ attribute }) => attribute));
gifts.push((player, body) => suitsOf(player, body).map(({ gives }) => gives));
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
