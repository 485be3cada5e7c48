// Pieces of thunder-god equipment among the items.
import { ItemCol, type ItemRow } from '../tables/items.ts';
import { splitNum } from './packed.ts';

const KIND = 111;
/** Which part it is, and the level that it gives: its parameter is "group#part#level". */
export function thunderPiece(row: ItemRow | undefined): { group: number; type: number; level: number } | undefined {
  if (row?.[ItemCol.subKind] !== KIND) return undefined;
  const [group = 0, type = 0, level = 0] = splitNum(row[ItemCol.useParam], '#');
  return { group, type, level };
}
