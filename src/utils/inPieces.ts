// Long work that leaves the picture its frames.
import { clock } from '../globals.ts';

const SHARE_OF_A_FRAME = 8;

/** Runs the work from `yield` to `yield`, some milliseconds a frame. */
export async function inPieces<T>(work: Generator<void, T>): Promise<T> {
  for (;;) {
    const end = performance.now() + SHARE_OF_A_FRAME;
    while (performance.now() < end) {
      const step = work.next();
      if (step.done) return step.value;
    }
    await new Promise<void>((go) => clock.next(go));
  }
}
