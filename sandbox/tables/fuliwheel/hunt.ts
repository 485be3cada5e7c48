import type { Rows } from '../../tables.ts';
import { equipmentId } from '../tiers.ts';

/** The secret treasures: the rarest stand where the eye falls first. */
const PRIZES: readonly (readonly [itemId: number, count: number])[] = [
  ...([
    [equipmentId(1, 3, 1), 1],
    [3041, 20],
    [3045, 3],
    [93406, 2],
    [3031, 1],
    [3008, 3],
    [93403, 5],
  ] as const),
  ...([
    [3042, 5],
    [3032, 1],
    [3005, 20],
    [equipmentId(0, 3, 3), 1],
    [3044, 1],
    [93401, 10],
    [410, 1],
  ] as const),
];
const pool = (prizes: readonly (readonly [itemId: number, count: number])[]) =>
  Object.fromEntries(prizes.map((prize, id) => [id, { id, index: id, item: prize.join('#'), type: 1 }]));
export const rows: Rows<'fuliwheel'> = {
  2104: pool(PRIZES),
  /** Without the secret hunt's pieces of equipment there is more to exchange. */
  2105: pool(PRIZES.map(([itemId, count], at) => (itemId < 2_000_000 ? [itemId, count] : at ? [3043, 10] : [3044, 3]))),
};
