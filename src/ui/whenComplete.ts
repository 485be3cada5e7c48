// Nobody sees bare texts: what is new is shown with its pictures.
import type { Container } from 'pixi.js';
import { clock } from '../globals.ts';
import { Image } from '../kit/image.ts';

/** So long it waits for them. */
const PATIENCE = 3000;

/** All pictures below have come. */
export const isComplete = (at: Container): boolean =>
  !at.visible || ((!(at instanceof Image) || !at.source || at.loaded) && at.children.every(isComplete));

/** At once when nothing is missing. */
export function whenComplete(part: Container, run: () => void): void {
  if (isComplete(part)) {
    run();
    return;
  }
  const end = clock.now + PATIENCE;
  const look = clock.every(50, () => {
    if (clock.now < end && !part.destroyed && !isComplete(part)) return;
    clock.clear(look);
    run();
  });
}
