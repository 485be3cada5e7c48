// The sockets that are unlocked in a role's artifacts, and the gems in them.
import { ItemCol } from '../../src/tables/items.ts';
import { rowOf } from '../bag/Bag.ts';
import { type Body, wornBy } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import { gemId } from '../tables/gems.ts';
import { sampleTables } from '../tables.ts';
import { bonuses } from './attributes.ts';

/** By slot and socket: the gem, 0 for none. */
type Sockets = Record<number, Record<number, number>>;
const FAR = 80;
export const gemsOf = part('gems', ({ role }): Record<Body, Sockets> => {
  if (role.level < FAR) return { 1: {}, 2: {} };
  return {
    1: {
      159: { 0: gemId(20, 4), 1: gemId(23, 3), 2: gemId(24, 2), 3: 0 },
      160: { 0: gemId(21, 3), 1: gemId(22, 3), 2: 0 },
      161: { 0: gemId(21, 2), 1: 0 },
      163: { 0: gemId(22, 5) },
    },
    2: { 159: { 0: gemId(20, 2), 1: 0 } },
  };
});

const { baoshiSuit } = sampleTables();
bonuses.push((player, body) => {
  const worn = wornBy(player, body);
  const gems = Object.entries(gemsOf(player)[body]).flatMap(([slot, sockets]) => (worn[Number(slot)] ? Object.values(sockets) : []));
  const rows = gems.filter(Boolean).map(rowOf);
  const sum = rows.reduce((total, row) => total + (row[ItemCol.rank] ?? 0), 0);
  const suit = Object.values(baoshiSuit).findLast((row) => (row?.level ?? 0) <= sum);
  return [...rows.map((row) => row[ItemCol.attributes]), suit?.attribute];
});
