// Tells one tap from two on pieces that can also be dragged: two act, one usually shows the tooltip.
import type { Box } from '../engine/box.ts';
import { clock, dragManager, mStage } from '../globals.ts';
import type { Long } from '../net/Long.ts';

/** So long a first tap waits for a second one on the same piece. */
const WAIT = 400;
/** With the right button a single tap acts. */
const RIGHT = 2;
export const actsAtOnce = (): boolean => mStage.button === RIGHT;

/**
 * The answer takes each tap: `const tapped = tapRule(this, showTip, takeOff)`. What lets go of a dragged piece is no tap.
 * Where one tap is enough, `atOnce` acts and says so. `quick` is off where single taps choose with either button.
 * When `twice` answers false it was refused, and a third tap may try again.
 */
export function tapRule<T extends { lid?: Long }>(
  owner: Box,
  once: (piece: T) => void,
  twice: (piece: T) => unknown,
  { atOnce = (_piece: T): boolean => false, quick = true } = {},
): (piece: T) => void {
  let waiting: T | null = null;
  let refused = false;
  let timer = 0;
  owner.owns(() => clock.clear(timer));
  const same = (piece: T) => waiting === piece || (!!piece.lid && waiting?.lid?.equals(piece.lid));
  return (piece) => {
    if (atOnce(piece)) {
      dragManager.spend();
      return;
    }
    if (quick && actsAtOnce()) {
      dragManager.spend();
      twice(piece);
      return;
    }
    if (!waiting && dragManager._touchStatus) return;
    if (same(piece)) {
      refused = twice(piece) === false;
      if (refused) return;
      clock.clear(timer);
      waiting = null;
      return;
    }
    clock.clear(timer);
    waiting = piece;
    refused = false;
    timer = clock.after(WAIT, () => {
      waiting = null;
      if (!refused) once(piece);
    });
  };
}
