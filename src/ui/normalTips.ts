// A text that explains a part when the pointer rests on it; the touch layout has no such pointer.
import type { Box } from '../engine/box.ts';
import { tipsManager } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';

const TEXT = 5;
const FROM_SCREEN = 4;

/** The text may hold font tags. */
export function normalTips(part: Box, text: string): void {
  if (Capability.mobileUI) return;
  part.touchEnabled = true;
  let end = () => {};
  part.on('pointerover', ({ global }) => {
    tipsManager.showTips(TEXT, text, FROM_SCREEN, global.x, global.y);
    end = part.owns(() => tipsManager.closeTip());
  });
  part.on('pointerout', () => end());
}
