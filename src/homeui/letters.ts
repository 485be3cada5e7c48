// Where room is short, letters are as large as it allows.
import { mStage } from '../globals.ts';
import type { Label } from '../kit/label.ts';

/** Drawn eleven pixels high by a phone: smaller letters tire. */
const READABLE = 18;
/** A size that a phone would make too small, as large as one reads it there. */
export const readable = (size: number): number => (mStage.isSmall ? Math.max(size, READABLE) : size);

/** Gives these texts the largest of the sizes in which they fit, or else the least. */
export function enlarge(texts: readonly Label[], least: number, most: number, fits: () => boolean): void {
  for (let size = most; size >= least; size--) {
    for (const text of texts) text.size = size;
    if (fits()) return;
  }
}
