// Hears one finger from where it touches a part until it is lifted, whatever other fingers do meanwhile.
import type { FederatedPointerEvent } from 'pixi.js';
import type { Box } from '../engine/box.ts';
import { mStage } from '../globals.ts';

type Heard = (touch: FederatedPointerEvent) => void;

/** The answer lets go of it before it is lifted; so does the end of `owner`. */
export function follow(owner: Box, { pointerId }: FederatedPointerEvent, move: Heard, lift: Heard = () => {}): () => void {
  const letGo = owner.owns(() => {
    for (const stop of listeners) stop();
  });
  const mine = (run: Heard) => (touch: FederatedPointerEvent) => {
    if (touch.pointerId === pointerId) run(touch);
  };
  const listeners = [
    mStage.on('pointermove', mine(move)),
    mStage.on(
      'pointerup',
      mine((touch) => {
        letGo();
        lift(touch);
      }),
    ),
  ];
  return letGo;
}

/** A touch that moves farther is a drag. */
const REACH = 8;
/** Runs when a finger begins to drag the part away. */
export function onDrag(part: Box, begin: () => void): void {
  part.on('pointerdown', (touch: FederatedPointerEvent) => {
    const { x, y } = touch.global.clone();
    const letGo = follow(part, touch, ({ global: to }) => {
      if (Math.hypot(to.x - x, to.y - y) < REACH) return;
      letGo();
      begin();
    });
  });
}
