// One-shot effects, and places on the stage.
import type { Container } from 'pixi.js';
import type { Scroller } from '../../kit/scroller.ts';

/** Plays a named effect once; it goes by itself. */
export const showonceEffect = (_name: string, _parent: Container, _x: number, _y: number, _flag = false): void => {};
/** Whether a stage point lies inside an object. */
export const isIntheScope = (object: Container, stageX: number, stageY: number): boolean =>
  object.getBounds().containsPoint(stageX, stageY);
/** Scrolls a list so that a row is in view. */
export const showInViewport = (scroller: Scroller, rowHeight: number, index: number): void => {
  const top = rowHeight * index;
  if (top < scroller.scrollV) scroller.scrollV = top;
  else if (top + rowHeight > scroller.scrollV + scroller.height) scroller.scrollV = top + rowHeight - scroller.height;
};

const HOTKEYS: Record<string, number> = { M: 547, O: 520, P: 591, I: 518, F: 506, G: 526, J: 507, K: 545, N: 529, U: 560 };
/** The window that a key of the desktop opens, 0 for none. */
export const getUIByKey = (key: string): number => HOTKEYS[key.toUpperCase()] ?? 0;

export const FBButtonID = { hj: 1, guwu: 2, zhanjiang: 3, jiuguan: 4, guozhan: 5, guide: 6 } as const;
/** Whether the current map has an instance button. */
export const checkFuBenBtn = (_button: number): boolean => false;
/** Whether a monster is something to gather. */
export const checkIsCJ = (_monster: unknown): boolean => false;
