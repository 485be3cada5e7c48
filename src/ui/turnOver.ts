// Turns a part about its upright axis, twice; at the end it shows something else.
import type { Box } from '../engine/box.ts';
import { clock } from '../globals.ts';

const QUARTER = 125;

export function turnOver(part: Box, change: () => void): void {
  clock
    .tween(part)
    .to({ scaleX: 0 }, QUARTER)
    .to({ scaleX: 1 }, QUARTER)
    .to({ scaleX: 0 }, QUARTER)
    .call(change)
    .to({ scaleX: 1 }, QUARTER);
}
