// How many rewards there was no room for: a tap lists them all.
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { uim } from '../globals.ts';
import { Label } from '../kit/label.ts';
import { partOf } from '../kit/skin.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { BoxUtil } from '../utils/BoxUtil.ts';
import type { Cell } from './BagEquipRender.ts';

/** The preview says nothing of points that are missing. */
const PLAIN = 1;

export class MoreRewards extends Label {
  private reward = '';

  protected override createChildren(): void {
    super.createChildren();
    assign(this as MoreRewards, { touchEnabled: true, cursor: 'pointer' });
    this.on(TP, () => uim.show(UIType.rewardList, new UIData(undefined, this.reward, PLAIN)));
  }
  /** Those for which there is room. */
  of(reward: string, room: number): Cell[] {
    const all = BoxUtil.getItemOrBox(reward);
    this.reward = reward;
    this.visible = all.length > room;
    this.text = `+${all.length - room}`;
    return all.slice(0, room);
  }
}
export const moreRewards = partOf(MoreRewards);
