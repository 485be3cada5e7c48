// Lets the player move a window by a part of it. It stays within reach, and opens there again.
import type { FederatedPointerEvent } from 'pixi.js';
import type { Box } from '../engine/box.ts';
import { mStage, uim } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import { Logic } from '../utils/Logic.ts';
import { follow } from './finger.ts';
import type { UIBase } from './UIBase.ts';

/** So much of a window stays on the stage. */
const REACH = 80;

export const canDrag = (uiType: number): boolean => (Capability.mobileUI ? Logic.specialUI(uiType) : uiType >= 300 && uiType < 800);

export function placeWithinReach(window: UIBase, x: number, y: number): void {
  const width = window.width * window.scaleX;
  window.x = Math.max(REACH - width, Math.min(x, mStage.stageWidth - REACH));
  window.y = Math.max(0, Math.min(y, mStage.stageHeight - REACH));
}

export function dragBy(window: UIBase, handle: Box): void {
  handle.on('pointerdown', (touch: FederatedPointerEvent) => {
    const from = { x: window.x - touch.global.x, y: window.y - touch.global.y };
    follow(window, touch, ({ global: to }) => {
      placeWithinReach(window, from.x + to.x, from.y + to.y);
      uim.uiPoint[window.uiType] = [window.x, window.y];
    });
  });
}
