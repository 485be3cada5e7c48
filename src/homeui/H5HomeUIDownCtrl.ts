// The bottom bar of the touch layout: it holds everything under the thumbs and along the edges.
import { TP } from '../engine/touch.ts';
import { gd, mStage } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { H5HomeUIDownCtrlSkin } from './H5HomeUIDownCtrl.skin.ts';
import { HomeUIDownBase } from './HomeUIDownBase.ts';

const RUN = 2;

export class H5HomeUIDownCtrl extends skinned(HomeUIDownBase, H5HomeUIDownCtrlSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.img_moveState.on(TP, () => gd.map.updateRockerMoveStep());
  }
  protected override refr(): void {
    super.refr();
    const { grp_b1, grp_net, grp_sysBtns, grp_up, grp_control, grp_hand, btn_npcTips } = this;
    for (const piece of [grp_b1, grp_net, grp_sysBtns, grp_up, grp_control, grp_hand, btn_npcTips]) piece.show();
    this.updateMoveState();
  }
  override update(id: number, payload?: unknown): void {
    super.update(id, payload);
    if (id === 920) this.updateMoveState();
  }
  private updateMoveState(): void {
    this.img_moveState.up = gd.map.rockerMoveStep === RUN ? 'run' : 'walk';
  }
  /** The list of possible upgrades, looked through at once. */
  checkUpgradableInfo(): void {
    this.grp_up.checkUpgradableInfo();
  }
  override onResize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    const right = width - mStage.safeRight;
    this.grp_auto.position.set(right - 66, height - 342);
    this.img_moveState.position.set(mStage.safeLeft + 16, height - 236);
    this.remindGro.position.set(mStage.safeLeft + 206, height - 190);
  }
}
