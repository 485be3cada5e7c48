// The rewards of cut stones: how many cuts each wants, and whether it was taken.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { MilestoneRow } from '../../tables/crafts.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';

const STONES = 4;
const ROW = { width: 448, height: 76 };
const middle = { height: ROW.height, valign: 'middle' } as const;
class StoneReward extends skinned(
  Renderer<MilestoneRow>,
  skin(ROW, {
    bg: image('cell', { ...ROW, grid: 8 }),
    txt_num: label('', { x: 16, width: 130, ...middle }),
    rewards: rewardList({ x: 150, y: 8 }),
    txt_state: label('', { x: 340, width: 92, align: 'right', ...middle }),
  }),
) {
  protected override dataChanged(): void {
    const { num, reward } = this.data;
    const taken = gd.xunbao.stoneRecord.includes(num);
    const due = num <= gd.xunbao.stoneTime;
    this.txt_num.text = `切割${num}次`;
    this.rewards.items = BoxUtil.getItemOrBox(reward);
    assign(this.txt_state, {
      text: taken ? '已领取' : due ? '可领取' : `${gd.xunbao.stoneTime}/${num}`,
      color: due && !taken ? 'good' : 'quiet',
    });
  }
}
const StoneRewardsSkin = popSkin(
  { title: '切割奖励', width: 496, height: 420 },
  { scro: scroller({ x: 24, y: 58, width: 456, height: 340 }, { milestones: list(StoneReward, { gap: 6 }) }) },
);
export class StoneRewards extends skinned(PopUpBase, StoneRewardsSkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xunbao);
    this.update('cutStones');
  }
  override update(id: Note): void {
    if (id === 'cutStones') this.milestones.items = Object.values(cm.xunbaoNum).filter((row) => row?.type === STONES) as MilestoneRow[];
  }
}
