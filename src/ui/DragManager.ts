// Carries one item or skill at a time under the pointer, and tells the windows where it was let go.
import type { Point } from 'pixi.js';
import type { Box } from '../engine/box.ts';
import type { Long } from '../net/Long.ts';

export type DraggedItem = { type: 2; heroType?: number; id?: number; lid?: Long; count?: number; index?: number };
export type DraggedSkill = { type: 1; id: number };
export type Dragged = DraggedItem | DraggedSkill;
/** Event 13: where it was let go, what it is, and from which cell and kind of list it comes. */
export type Drop = { stopP: Point; targetData: Dragged; targetObj: Box; from: number };

export class DragManager {
  /** Whether something is being dragged. */
  _touchStatus = false;
  target: Box | null = null;
  targetData: Dragged | null = null;
  from?: number | undefined;

  /** `icon` is a picture's name. */
  on(_cell: Box, _data: Dragged, _from: number, _icon: string): void {}
  /** Ends the drag without a drop. */
  stopEvent(): void {}
}
