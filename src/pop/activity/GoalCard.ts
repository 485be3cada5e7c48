// A small card of a row of rewards: what it asks, the first of them and how many more, and a tap that claims it.
import { itemCell } from '../../controls/cells.ts';
import { moreRewards } from '../../controls/MoreRewards.ts';
import { Reward } from '../../data/ActivityData.ts';
import { TP } from '../../engine/touch.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIEffect, updateGlow } from '../../ui/marks.ts';
import { type ActivityGoal, claimGoal, stateOf } from './GoalRow.ts';

const SIZE = { width: 96, height: 126 };
const GoalCardSkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  txt_goal: label('', { y: 6, width: 96, align: 'center', size: 13 }),
  cell: itemCell({ x: 18, y: 27 }),
  txt_more: moreRewards({ x: 78, y: 27, width: 18, height: 60, align: 'center', valign: 'middle', size: 13, color: 'golden' }),
  btn_get: button('领 取', { x: 12, y: 92, width: 72, height: 28, size: 14 }),
});

export class GoalCard extends skinned(Renderer<ActivityGoal>, GoalCardSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_get.on(TP, () => claimGoal(this.data));
  }
  protected override dataChanged(): void {
    const { config } = this.data;
    const state = stateOf(this.data);
    this.txt_goal.markup = config.goalShow;
    this.cell.data = this.txt_more.of(config.showReward, 1)[0];
    this.btn_get.label = ['未达成', '领 取', '已领取'][state] ?? '';
    this.btn_get.enabled = state === Reward.ready;
    updateGlow(this.btn_get, state === Reward.ready ? UIEffect.BUTTON_EFF_RED : null);
  }
}
