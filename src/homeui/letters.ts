// Where room is short, letters are as large as it allows.
import type { Label } from '../kit/label.ts';

/** Gives these texts the largest of the sizes in which they fit, or else the least. */
export function enlarge(texts: readonly Label[], least: number, most: number, fits: () => boolean): void {
  for (let size = most; size >= least; size--) {
    for (const text of texts) text.size = size;
    if (fits()) return;
  }
}
