// A text that explains a part when the pointer rests on it; the touch layout has no such pointer.
import type { Box } from '../engine/box.ts';
import { tipsManager } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import { OF_PART } from './TipsManager.ts';

const TEXT = 5;

/** The text may hold font tags. */
export function normalTips(part: Box, text: string): void {
  if (Capability.mobileUI) return;
  part.touchEnabled = true;
  let end = () => {};
  part.on('pointerover', () => {
    const { x, y } = part.toGlobal({ x: part.width / 2, y: part.height / 2 });
    tipsManager.showTips(TEXT, text, OF_PART, x, y);
    end = part.owns(() => tipsManager.closeTip());
  });
  part.on('pointerout', () => end());
}
