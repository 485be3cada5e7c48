// Carries one item or skill at a time under the pointer, and tells the windows where it is let go.
import type { Container, FederatedPointerEvent, Point } from 'pixi.js';
import type { Box } from '../engine/box.ts';
import { isWithin } from '../engine/touch.ts';
import { clock, gameEventCenter, gameSceneManager, gd, mStage, zorlGame } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { Renderer } from '../kit/renderer.ts';
import type { Long } from '../net/Long.ts';
import { Drag } from '../shell/GameEventCenter.ts';
import { Logic } from '../utils/Logic.ts';
import { UIType } from './uiTypes.ts';

export type DraggedItem = { type: 2; heroType?: number; id?: number; lid?: Long; count?: number; index?: number };
export type DraggedSkill = { type: 1; id: number };
/** What comes with event 13. */
export type Drop = {
  /** Where on the stage. */
  stopP: Point;
  targetData: DraggedItem | DraggedSkill;
  /** What it was taken from, and the kind of list that this belongs to. */
  targetObj: Source;
  from: number;
  /** The cell under the pointer. */
  over: Renderer | null;
  /** Whether it was let go over the map. */
  onMap: boolean;
};
/** It hides what is carried away from it, and hears when that is over. */
export type Source = Box & { clearMouseUp?(restore?: boolean): void };

/** What player and hero wear. */
const WORN = [8, 9];
const SIZE = 48;

export class DragManager {
  /** Whether something is carried. It still holds for the tap that follows letting go, which is so known to be none. */
  _touchStatus = false;
  /** The tap that is under way has done its work: nothing is picked up by it. */
  isSpent = false;
  private end: (restore: boolean) => void = () => {};

  /** Until the pointer is let go the next time: on the desktop that is the next click. `icon` is a picture's name. */
  on(cell: Source, targetData: Drop['targetData'], from: number, icon: string): void {
    this.stopEvent();
    const layer = zorlGame.baseLayer.getLayerByUIType(UIType.tips);
    const picture = layer.addChild(Object.assign(new Image(), { source: icon, width: SIZE, height: SIZE, pivot: SIZE / 2 }));
    // The same movement may end it before it is told here.
    const follow = (point: Point) => picture.destroyed || picture.position.copyFrom(layer.toLocal(point));
    follow(mStage.pointer);
    const listeners = [
      mStage.on('pointermove', ({ global }) => follow(global)),
      mStage.on('pointerup', ({ global, target }: FederatedPointerEvent) => {
        const drop: Drop = {
          stopP: global.clone(),
          targetData,
          targetObj: cell,
          from,
          over: cellAt(target),
          onMap: isWithin(target, gameSceneManager.root),
        };
        gameEventCenter.dispatcher(Drag.dropped, drop);
        this.end(true);
        this._touchStatus = true;
        clock.next(() => {
          this._touchStatus = false;
        });
      }),
    ];
    const gone = cell.owns(() => this.end(false));
    this.end = (restore) => {
      this.end = () => {};
      this._touchStatus = false;
      for (const stop of listeners) stop();
      picture.dispose();
      gone();
      if (restore) this.giveBack(cell, targetData, from);
      gameEventCenter.dispatcher(Drag.ends, { targetData, from });
    };
    this._touchStatus = true;
    gameEventCenter.dispatcher(Drag.begins, { targetData, from });
  }
  /** Ends the drag without a drop. */
  stopEvent(): void {
    this.end(true);
  }
  /** Lets go of what is carried, and the tap that is under way picks nothing up. */
  spend(): void {
    this.stopEvent();
    this.isSpent = true;
    clock.next(() => {
      this.isSpent = false;
    });
  }
  /** A cell shows its icon again; whoever shows a worn piece on the model is told to do so. */
  private giveBack(cell: Source, data: Drop['targetData'], from: number): void {
    if (cell.clearMouseUp) cell.clearMouseUp(true);
    else if (WORN.includes(from) && data.type === 2 && Logic.isSpecialZhanZhuang(data.index)) gd.player.sendNotif('dragEndedNowhere');
  }
}

function cellAt(target: Container | null): Renderer | null {
  for (let at = target; at; at = at.parent) if (at instanceof Renderer) return at;
  return null;
}
