// The weekend's master of hunts: whoever digs often enough is paid for it and bears the title.
import { rewardList } from '../../controls/cells.ts';
import { Reward, weekendGoal } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { button, group, image, label, progressBar } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect } from '../../ui/marks.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, PAGE_TOP } from '../activity/activitySkin.ts';
import { claimOwn } from '../activity/claimOwn.ts';

const MasterSkin = activitySkin({
  bg: image('', { y: PAGE_TOP + 8, width: 704, height: 328 }),
  img_word: image('', { y: 140 }),
  img_icon: image('', { y: 190 }),
  txt_count: label('', { y: 256, width: 704, align: 'center' }),
  bar: progressBar({ x: 202, y: 282, width: 300, height: 14 }),
  rewards: rewardList({ y: 312, gap: 12 }),
  effGro: group({ y: 312 }, { eff0: group({}, {}), eff1: group({ x: 72 }, {}), eff2: group({ x: 144 }, {}) }),
  btn_go: button('', { main: true, x: 272, y: 392, width: 160, height: 44, size: 18 }),
});
export class ActivityWeekenMaster extends skinned(ActivityPage, MasterSkin) {
  protected override readonly redraws = new Set<Note>(['finalRewards', 'activityHunts']);
  private MaxCount = 0;

  private get state(): number {
    return gd.activity.weekendState(this.actMsg.id);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => {
      if (this.state === Reward.ready) claimOwn(this.actMsg.id);
      else Logic.checkLinkOpen(this.actMsg.link);
    });
  }
  protected override refr(): void {
    const { activityType, param } = this.actMsg;
    const [count = 0, title = 0] = weekendGoal();
    this.MaxCount = count;
    super.refr();
    this.bg.source = `resource/jpg/activity_${activityType}.jpg`;
    this.img_word.source = `resource/jpg/activity_${activityType}_word.png`;
    this.img_icon.source = ResUrl.url(cm.title[title]?.model ?? '', 21);
    for (const picture of [this.img_word, this.img_icon])
      picture.whenLoaded(() => {
        picture.x = (704 - picture.width) / 2;
      });
    this.rewards.items = BoxUtil.getItemOrBox(param);
    this.rewards.x = this.effGro.x = (704 - this.rewards.width) >> 1;
    const time = ActivityTimeUtil.checkActivityLastTime(this.actMsg);
    this.txt_time.width = 350;
    this.txt_left.x = 372;
    if (time) this.txt_time.markup = `活动开启时间：${Html.str(time.timelimit, Logic.getCol(50))}`;
  }
  protected override updateInfo(): void {
    const { state, MaxCount } = this;
    const count = Math.min(gd.activity.xunbaoCount, MaxCount);
    this.txt_count.markup = `寻宝次数：${Html.str(`${count}/${MaxCount}`, Logic.getCol(count < MaxCount ? 49 : 50))}`;
    assign(this.bar, { maximum: MaxCount, value: count });
    this.btn_go.label = ['前往寻宝', '领取奖励', '已领取'][state] ?? '';
    this.btn_go.enabled = state !== Reward.claimed;
    this.updateUIEff(this.btn_go, state === Reward.ready ? UIEffect.BUTTON_EFF_RED : null);
    const lights = [this.eff0, this.eff1, this.eff2];
    for (const [i, light] of lights.entries()) loopEffect(light, 'grid_red_eff', state === Reward.ready && this.rewards.items.length > i);
  }
}
