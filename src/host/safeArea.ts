// How far windows keep clear of notches and round corners, in stage units.
import { type Insets, ports } from '../engine/ports.ts';
import { splitNum } from '../utils/packed.ts';
import { gameVars } from './gameVars.ts';
import { page } from './page.ts';

export function safeInsets(stageWidth: number, stageHeight: number): Insets {
  if (gameVars.safeTop) {
    const [top, bottom, left, right] = splitNum(gameVars.safeTop, ':');
    return whole({ left, top, right, bottom });
  }
  const share = page.getSafeArea ? fractions(page.getSafeArea()) : ports.insets();
  return whole({
    left: share.left * stageWidth,
    top: share.top * stageHeight,
    right: share.right * stageWidth,
    bottom: share.bottom * stageHeight,
  });
}
function fractions(packed: string): Insets {
  const [left = 0, top = 0, right = 0, bottom = 0] = splitNum(packed, ',');
  return { left, top, right, bottom };
}
/** The host's numbers come as text: what is no size counts as none. */
const whole = (insets: { [side in keyof Insets]: number | undefined }): Insets => {
  const size = (value: number | undefined) => (value && value > 0 && value < 1000 ? Math.floor(value) : 0);
  return { left: size(insets.left), top: size(insets.top), right: size(insets.right), bottom: size(insets.bottom) };
};
