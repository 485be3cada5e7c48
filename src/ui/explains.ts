// A tooltip for a part of a window: by a tap, or while the mouse rests on it.
import type { FederatedPointerEvent } from 'pixi.js';
import type { Box } from '../engine/box.ts';
import { TP } from '../engine/touch.ts';
import { tipsManager } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';

const FROM_PAGE = 4;

export function explains(part: Box, tip: number, data: () => unknown, from = FROM_PAGE): void {
  if (Capability.mobileUI)
    part.on(TP, (event: FederatedPointerEvent) => {
      event.stopPropagation();
      tipsManager.showTips(tip, data(), from, event.global.x, event.global.y);
    });
  else {
    let end = () => {};
    part
      .on('pointerover', () => {
        const { x, y } = part.getGlobalPosition();
        tipsManager.showTips(tip, data(), from, x + 20, y + part.height);
        end = part.owns(() => tipsManager.closeTip());
      })
      .on('pointerout', () => end());
  }
}
