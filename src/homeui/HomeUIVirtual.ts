// The joystick: it comes to the thumb wherever this begins, and walks the own player.
import { type FederatedPointerEvent, Point } from 'pixi.js';
import { ease } from '../engine/ease.ts';
import { clock, gameSceneManager, gd, mStage } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { follow } from '../ui/finger.ts';
import { UIBase } from '../ui/UIBase.ts';
import { HomeUIVirtualSkin } from './HomeUIVirtual.skin.ts';
import { place } from './places.ts';
import { stickDirection, stickLean } from './stick.ts';

/** Closer to the middle the thumb rests. */
const DEAD = 5;
const NOWHERE = -1;
const Alpha = { rest: 0.7, held: 1 };
/** Half as wide is the stick itself. */
const RING = 68;
/** A touch beside it that is as short, and moves no farther, is a tap. */
const TAP = { time: 150, way: 8 };
/** How near the edges of its area the stick may stand. */
const MARGIN = 66;

export class HomeUIVirtual extends skinned(UIBase, HomeUIVirtualSkin) {
  balldown = false;
  /** The middle of the stick on the stage while it is held. */
  readonly p1 = new Point();
  /** How far the ball may leave the middle. */
  readonly circleRadius = 48;
  initX = 0;
  initY = 0;
  /** Where the stick rests: the first touch is measured from there. */
  readonly initMainX = 110;
  readonly initMainY = 120;
  private direction = NOWHERE;
  private lean: 1 | -1 = 1;
  private letGo = () => {};
  /** The touch may still be a tap; 0 when it is none. */
  private tapping = 0;

  protected override myCreated(): void {
    this.rect_vir.on('pointerdown', (touch) => this.ballbegin(touch));
    this.owns(() => this.ballEnd());
  }

  /** Only the finger that began steers; others may press keys meanwhile. A tap beside the stick is meant for whoever stands there. */
  ballbegin(touch: FederatedPointerEvent): void {
    if (this.balldown) return;
    const began = touch.global.clone();
    let at = began;
    const steer = () => {
      clock.clear(this.tapping);
      this.tapping = 0;
      this.ballMove({ global: at });
    };
    this.letGo = follow(
      this,
      touch,
      ({ global }) => {
        at = global.clone();
        if (!this.tapping || Math.hypot(at.x - began.x, at.y - began.y) > TAP.way) steer();
      },
      () => {
        const tapped = this.tapping > 0;
        this.ballEnd();
        if (tapped) gameSceneManager.curInstance?.touches.reach(began);
      },
    );
    this.balldown = true;
    clock.stopTweens(this.grp_ball);
    const { x, y } = this.toLocal(began);
    const [dx, dy] = [x - this.initMainX, y - this.initMainY];
    this.changePosAndAlpha(dx, dy);
    this.grp_container.toGlobal({ x: 0, y: 0 }, this.p1);
    if (Math.hypot(dx, dy) > RING) this.tapping = clock.after(TAP.time, steer);
    else steer();
  }
  ballMove({ global }: Pick<FederatedPointerEvent, 'global'>): void {
    if (!this.balldown || global.x > mStage.stageWidth * 0.6) return;
    const [dx, dy] = [global.x - this.p1.x, global.y - this.p1.y];
    const far = Math.hypot(dx, dy);
    const length = Math.min(far, this.circleRadius);
    this.grp_ball.position.set(far && (dx / far) * length, far && (dy / far) * length);
    if (length <= DEAD) return;
    gd.map.joyEnd = true;
    const direction = stickDirection(dx, dy, this.direction);
    this.lean = stickLean(dx, dy, direction, this.lean);
    this.moveByVirtual(direction);
    // A finger that is still held on the scene walks no more.
    gameSceneManager.curInstance?.touches.letGo();
  }
  ballEnd(): void {
    if (!this.balldown) return;
    this.balldown = false;
    clock.clear(this.tapping);
    this.tapping = 0;
    this.letGo();
    this.moveByVirtual(NOWHERE);
    this.changePosAndAlpha();
    clock.tween(this.grp_ball).to({ x: 0, y: 0 }, 80, ease.quadOut);
  }

  /** At rest, or that far from it as long as it is held. */
  changePosAndAlpha(dx = 0, dy = 0): void {
    const { width, height } = this.rect_vir;
    const within = (at: number, size: number) => Math.min(Math.max(at, MARGIN), size - MARGIN);
    const [x, y] = [this.initMainX + dx, this.initMainY + dy];
    this.grp_container.position.set(this.balldown ? within(x, width) : x, this.balldown ? within(y, height) : y);
    this.grp_container.alpha = this.balldown ? Alpha.held : Alpha.rest;
  }
  private moveByVirtual(direction: number): void {
    this.direction = direction;
    gameSceneManager.curInstance?.moveByVirtual(direction, this.lean);
  }

  override onResize(): void {
    const { x, y, width } = place('stick');
    this.initX = x + width / 2 - this.initMainX;
    this.initY = y + width / 2 - this.initMainY;
    this.position.set(this.initX, this.initY);
    this.changePosAndAlpha();
  }
}
