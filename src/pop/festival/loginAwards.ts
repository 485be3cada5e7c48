// Rewards for logging in, day after day: as a list, and one day at a time with a second reward that is paid for.
import { rewardList } from '../../controls/cells.ts';
import { Reward } from '../../data/ActivityData.ts';
import { TP } from '../../engine/touch.ts';
import { cm } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ActivityGoalRow } from '../../tables/activities.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIEffect } from '../../ui/marks.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { ActivityGoals } from '../activity/ActivityGoals.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, PAGE_TOP } from '../activity/activitySkin.ts';
import { claimGoal, stateOf } from '../activity/GoalRow.ts';

const QUESTION = '是否花费{0}购买今日的登录豪礼？';

export class ActivityLoginAward extends ActivityGoals {}

const half = (x: number) => image('cell', { x, y: 168, width: 300, height: 268, grid: 8 });
const LoginNewSkin = activitySkin({
  txt_day: label('', { y: PAGE_TOP + 16, width: 704, align: 'center', size: 20, color: 'heading' }),
  bg_free: half(44),
  bg_paid: half(360),
  txt_free: label('登录奖励', { x: 44, y: 184, width: 300, align: 'center' }),
  txt_paid: label('登录豪礼', { x: 360, y: 184, width: 300, align: 'center' }),
  item_list: rewardList({ y: 236 }),
  item_list1: rewardList({ y: 236 }),
  btn_get: button('', { main: true, free: true, x: 124, y: 376, width: 140, height: 42 }),
  btn_getnew: button('', { x: 440, y: 376, width: 140, height: 42 }),
  btn_before: button('<', { x: 0, y: 270, width: 36, height: 60 }),
  btn_next: button('>', { x: 668, y: 270, width: 36, height: 60 }),
});
export class ActivityLoginAwardNew extends skinned(ActivityPage, LoginNewSkin) {
  NowShowDay = 0;

  private get goals(): readonly ActivityGoalRow[] {
    return cm.activitygoals[this.actMsg.id] ?? [];
  }
  private get days(): ActivityGoalRow[] {
    return this.goals.filter(({ cost }) => !cost);
  }
  private get paid(): ActivityGoalRow | undefined {
    const day = this.days[this.NowShowDay]?.goal;
    return this.goals.find(({ cost, goal }) => cost && goal === day);
  }
  private stateOf(config: ActivityGoalRow | undefined): number {
    return config ? stateOf({ config, msg: this.actMsg }) : Reward.claimed;
  }
  protected override myCreated(): void {
    super.myCreated();
    const turn = (by: number) => {
      this.NowShowDay += by;
      this.updateInfo();
    };
    const claim = (config: ActivityGoalRow | undefined) => config && claimGoal({ config, msg: this.actMsg });
    this.btn_before.on(TP, () => turn(-1));
    this.btn_next.on(TP, () => turn(1));
    this.btn_get.on(TP, () => claim(this.days[this.NowShowDay]));
    this.btn_getnew.on(TP, () => {
      const price = pairs(this.paid?.cost).map(([id, count]) => `${count}${Logic.priceName(id)}`);
      askOnce(QUESTION, () => claim(this.paid), price.join('，'));
    });
  }
  /** It begins with the first day that is not claimed. */
  protected override refr(): void {
    const open = ((this.opd.data as { id: number }) && this.days.findIndex((day) => this.stateOf(day) !== Reward.claimed)) || 0;
    this.NowShowDay = open < 0 ? this.days.length - 1 : open;
    super.refr();
  }
  protected override updateInfo(): void {
    this.checkChangebtnState();
    const { paid } = this;
    const day = this.days[this.NowShowDay];
    this.txt_day.markup = day?.goalShow;
    this.item_list.items = BoxUtil.getItemOrBox(day?.showReward);
    this.item_list.x = 194 - (this.item_list.width >> 1);
    this.item_list1.items = BoxUtil.getItemOrBox(paid?.showReward);
    this.item_list1.x = 510 - (this.item_list1.width >> 1);
    this.addUseConsumption(paid?.cost ? { cost: paid.cost } : null, 450, 330);
    for (const [button, row, get] of [
      [this.btn_get, day, '领 取'],
      [this.btn_getnew, paid, '购 买'],
    ] as const) {
      const state = this.stateOf(row);
      button.label = ['未达成', get, '已领取'][state] ?? '';
      button.enabled = state === Reward.ready;
      this.updateUIEff(button, state === Reward.ready ? UIEffect.BUTTON_EFF_RED : null);
    }
  }
  checkChangebtnState(): void {
    const last = this.days.length - 1;
    this.NowShowDay = Math.max(0, Math.min(this.NowShowDay, last));
    this.btn_before.visible = this.NowShowDay > 0;
    this.btn_next.visible = this.NowShowDay < last;
  }
}
