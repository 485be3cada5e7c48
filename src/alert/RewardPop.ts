// What the player has just won. Whoever opens it gives a list of cells, or of `itemId` and `count`.
import type { Cell } from '../controls/BagEquipRender.ts';
import { TP } from '../engine/touch.ts';
import { mStage, zorlGame } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { COLUMNS, RewardPopSkin } from './RewardPop.skin.ts';

const MOST_ROWS = 4;
const PITCH = 72;

export class RewardPop extends skinned(PopUpBase, RewardPopSkin) {
  protected override modal = true;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_sure.on(TP, () => this.closeUI());
  }
  protected override refr(): void {
    super.refr();
    const won = (this.opd.data ?? []) as readonly Cell[];
    this.rewards.items = won;
    const rows = Math.max(1, Math.min(MOST_ROWS, Math.ceil(won.length / COLUMNS)));
    this.scro.height = rows * PITCH - 12;
    // A few stand in the middle.
    this.rewards.x = Math.max(0, (this.scro.width - this.rewards.width) / 2);
    this.scro.scrollV = 0;
    this.btn_sure.y = this.scro.y + this.scro.height + 20;
    this.height = this.topBg.height = this.btn_sure.y + 56;
    this.onResize(mStage.stageWidth, zorlGame.getStageHeight());
  }
}
