// The bottom bar of the touch layout: it holds everything under the thumbs and along the edges.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { gd, mStage, uim } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIType } from '../ui/uiTypes.ts';
import { H5HomeUIDownCtrlSkin } from './H5HomeUIDownCtrl.skin.ts';
import { HomeUIDownBase } from './HomeUIDownBase.ts';
import type { MainUICtrlB } from './MainUICtrlB.ts';

const RUN = 2;
const TAPS = 5;

export class H5HomeUIDownCtrl extends skinned(HomeUIDownBase, H5HomeUIDownCtrlSkin) {
  private taps = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.grp_liveassist.on(TP, () => this.countTap());
    this.img_moveState.on(TP, () => gd.map.updateRockerMoveStep());
  }
  protected override refr(): void {
    super.refr();
    for (const piece of this.children) if (piece instanceof UIBase) piece.show();
    this.updateMoveState();
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'stickPace') this.updateMoveState();
  }
  /** Hosts of live streams find their gifts behind the clock. */
  private countTap(): void {
    if (!gd.liveassist.isAnchor || ++this.taps < TAPS) return;
    this.taps = 0;
    uim.show(UIType.liveGifts);
  }
  private updateMoveState(): void {
    this.img_moveState.up = gd.map.rockerMoveStep === RUN ? 'run' : 'walk';
  }
  /** Folds the list of attack modes, which stands in the top bar. */
  closeMSBtns(): void {
    uim.getUI<MainUICtrlB>(UIType.mainScreen)?.up.showMoshi(false);
  }
  override onResize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    const right = width - mStage.safeRight;
    this.grp_auto.position.set(right - 66, height - 342);
    this.img_moveState.position.set(mStage.safeLeft + 16, height - 236);
    this.btn_zq.position.set(mStage.safeLeft + 72, height - 236);
    this.grp_liveassist.position.set(mStage.safeLeft + 8, height - mStage.safeBottom - 32);
    this.remindGro.position.set(mStage.safeLeft + 206, height - 190);
  }
}
