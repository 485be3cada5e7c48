// The rush of the first days: one goal after the other, each a recharge and its reward.
import { rewardList } from '../../controls/cells.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { GlyphText } from '../../engine/glyphs.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { button, image, label, partOf } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { type ActivityGoal, claimGoal, stateOf } from '../activity/GoalRow.ts';

const ACTIVITY = 550;
/** This goal is met by any recharge. */
const ANY = 1;
const WIDTH = 560;

const ActivityLimitSurSkin = popSkin(
  { title: '限时惊喜', width: WIDTH, height: 340 },
  {
    img_banner: image('large/firework-rocket', { x: 34, y: 70, width: 110, height: 110 }),
    txt_goal: partOf(GlyphText)({ x: 160, y: 84, font: 'actFont3_' }),
    txt_now: label('', { x: 160, y: 136, width: 370, size: 17 }),
    rewards: rewardList({ x: 40, y: 200 }),
    btn_go: button('前往充值', { main: true, x: 130, y: 280, width: 140, height: 42 }),
    btn_get: button('领 取', { x: 290, y: 280, width: 140, height: 42 }),
  },
);
export class ActivityLimitSur extends skinned(PopUpBase, ActivityLimitSurSkin) {
  static readonly traits = { sells: true } as const;
  private current: ActivityGoal | undefined;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => Logic.openPay());
    this.btn_get.on(TP, () => {
      if (this.current) claimGoal(this.current);
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity, gd.recharge);
    this.showInfor();
  }
  override update(id: Note, payload?: unknown): void {
    const { activityId, groupId } = (payload ?? {}) as { activityId?: number; groupId?: number };
    if ((id === 'activityGoal' || id === 'goalProgress') && activityId === ACTIVITY) this.showInfor();
    if (id === 'activityGroup' && groupId === cm.activitys[ACTIVITY]?.group) this.showInfor();
    if (id === 'dailyGifts') this.showRecharge();
  }
  /** The first goal whose reward is not taken; after the last one the window goes. */
  private showInfor(): void {
    const msg = cm.activitys[ACTIVITY];
    const goals = msg ? (cm.activitygoals[ACTIVITY] ?? []).map((config) => ({ config, msg })) : [];
    this.current = goals.find((goal) => stateOf(goal) !== Reward.claimed);
    if (!this.current) {
      this.closeUI();
      return;
    }
    const { goal, showReward } = this.current.config;
    const isReady = stateOf(this.current) === Reward.ready;
    // What waits goes before what costs more.
    this.btn_get.visible = this.btn_get.main = isReady;
    this.btn_go.main = !isReady;
    this.btn_go.x = isReady ? 130 : (WIDTH - 140) / 2;
    this.updateHint(this.btn_get, isReady, -6, 4);
    this.rewards.items = BoxUtil.getItemOrBox(showReward);
    this.rewards.x = (WIDTH - this.rewards.width) >> 1;
    // The font has signs for whole words.
    this.txt_goal.text = goal === ANY ? 'xr' : `x${goal / 100}y`;
    this.showRecharge();
  }
  private showRecharge(): void {
    const { goal = ANY } = this.current?.config ?? {};
    const needed = goal / 100;
    const { allChargeState } = gd.recharge;
    this.txt_now.visible = goal !== ANY;
    this.txt_now.markup = `当前充值：${Html.share(allChargeState, needed)}`;
  }
}
