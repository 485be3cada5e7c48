// Rewards of the adventure: those along the way, and those at the end of each lap.
import { itemCell, rewardList } from '../../controls/cells.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { TravelRewardRow } from '../../tables/activities.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { pairs } from '../../utils/packed.ts';

export const cellOf = ({ id, reward }: TravelRewardRow) => {
  const [[itemId, count] = [0, 0]] = pairs(reward);
  return { itemId, count, taken: !!gd.activity.adventure.adventureInfor?.rewardBoxList.includes(id) };
};

const LAP = { width: 424, height: 92 };
const ActivityJiuzhouRenderSkin = skin(LAP, {
  bg: image('cell', { ...LAP, grid: 8 }),
  txt_lap: label('', { x: 12, width: 60, height: LAP.height, valign: 'middle', size: 17, color: 'heading' }),
  rewards: rewardList({ x: 76, y: 16 }),
});
/** The choices at the end of one lap. */
export class ActivityJiuzhouRender extends skinned(Renderer<readonly TravelRewardRow[]>, ActivityJiuzhouRenderSkin) {
  protected override dataChanged(): void {
    this.txt_lap.text = `第${this.itemIndex + 1}轮`;
    this.rewards.items = this.data.map(cellOf);
  }
}

const ActivityJiuzhouBarRenderSkin = skin(
  { width: 60, height: 96 },
  { cell: itemCell(), txt_num: label('', { y: 78, width: 60, align: 'center', size: 14, color: 0xffffff }) },
);
/** One reward on the way: a tap claims it once so many steps were made. */
export class ActivityJiuzhouBarRender extends skinned(Renderer<TravelRewardRow>, ActivityJiuzhouBarRenderSkin) {
  private isReady = false;

  protected override createChildren(): void {
    super.createChildren();
    this.touchEnabled = true;
    this.on(TP, () => {
      if (this.isReady) net.ActivityModel.ins().claimLaps(this.data.id);
    });
  }
  protected override dataChanged(): void {
    const { id, point } = this.data;
    const { totalPace = 0, paceRewardList = [] } = gd.activity.adventure.adventureInfor ?? {};
    const taken = paceRewardList.includes(id);
    this.isReady = point <= totalPace && !taken;
    // What can be claimed is claimed by a tap; else a tap shows what it is.
    this.cell.data = { ...cellOf(this.data), taken, ...(this.isReady && { from: 10 }) };
    this.txt_num.text = point;
    loopEffect(this, 'checkIn', this.isReady, -12, -12);
  }
}
