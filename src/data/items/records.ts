// The server's item records, and what is built into a single piece.
import type { Read } from '../../net/fields.ts';
import type { item } from '../../net/modules/items.ts';

export type ItemRecord = Read<typeof item>;

/** The kinds of a piece's extras: `extraValue` holds the value at the kind's place in `extraType`. */
export const Extra = {
  starArm: 1,
  /** Not usable again on this day of the server. */
  usedOnDay: 2,
  badMark: 3,
  enchant: 5,
  divineBox: 6,
  /** Ten-thousandths. */
  divineShare: 7,
  divineSpecial: 8,
  /** Hundredths. */
  capacity: 9,
} as const;

/** The parallel lists of a piece; a record may lack them. */
export type Extras = readonly number[] | null | undefined;
export function extraOf(types: Extras, values: Extras, kind: number, missing = 0): number {
  const at = types?.indexOf(kind) ?? -1;
  return at < 0 ? missing : (values?.[at] ?? missing);
}
