// A window that shows what was won is as high as that needs, and the prizes stand in its middle.
import { mStage } from '../globals.ts';
import type { Image } from '../kit/image.ts';
import type { List } from '../kit/list.ts';
import type { Scroller } from '../kit/scroller.ts';
import type { UIBase } from './UIBase.ts';

/** Call it whenever the list has other items. What stands below them moves along; beyond `most` they scroll. */
export function fitPrizes<T>(window: UIBase & { topBg: Image }, scro: Scroller, list: List<T>, most: number): void {
  const height = Math.min(most, list.contentHeight);
  const more = height - scro.height;
  for (const part of window.children) if (part.y > scro.y) part.y += more;
  scro.height = height;
  window.topBg.height += more;
  window.height += more;
  list.x = Math.max(0, (window.width - list.contentWidth) / 2 - scro.x);
  window.onResize(mStage.stageWidth, mStage.stageHeight);
}
