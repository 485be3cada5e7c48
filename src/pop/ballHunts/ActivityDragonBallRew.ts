// What each dragon ball brings, and how likely each prize of the hunt is.
import { rewardList } from '../../controls/cells.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { cm, gd } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { GlobalId } from '../../tables/names/global.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { type Pair, pairs } from '../../utils/packed.ts';
import { type ActivityGoal, claimGoal, stateOf } from '../activity/GoalRow.ts';
import { type Offer, OfferRow } from '../activity/OfferRow.ts';

const BALL = 48;
export class ActivityDragonBallRewRender extends OfferRow<ActivityGoal> {
  private readonly ball = new Image();

  protected override createChildren(): void {
    super.createChildren();
    this.addChild(assign(this.ball, { x: 14, y: 14, width: BALL, height: BALL }));
    this.txt_goal.x = this.txt_note.x = 14 + BALL + 12;
    this.txt_goal.width = 280 - this.txt_goal.x - 8;
  }
  protected override dataChanged(): void {
    super.dataChanged();
    this.ball.source = `ball_${this.data.config.index}`;
  }
  protected offer(goal: ActivityGoal): Offer {
    const { goalShow, showReward } = goal.config;
    const state = gd.xunbao.Xunbao8888Info ? stateOf(goal) : Reward.unmet;
    return { text: goalShow, rewards: showReward, state, claim: () => claimGoal(goal), ready: '领取奖励', done: '' };
  }
}

const RATE = { width: 704, height: 76 };
const RateSkin = skin(RATE, {
  bg: image('cell', { ...RATE, grid: 8 }),
  txt: label('', { x: 16, width: 90, height: RATE.height, valign: 'middle', size: 18, color: 'golden' }),
  // More than it can hold scroll.
  scro: scroller({ x: 116, y: 8, width: 580, height: 62, horizontal: true, vertical: false }, { list_item: rewardList() }),
});
/** A chance in hundredths of a percent, and the box of those prizes. */
export class ActivityDragonBallPreviewRender extends skinned(Renderer<Pair>, RateSkin) {
  protected override dataChanged(): void {
    const [rate, box] = this.data;
    this.txt.text = `${(rate / 100).toFixed(1)}%`;
    this.list_item.items = BoxUtil.getItemOrBox(box);
  }
}

const rows = { x: 40, y: 100, width: 712, height: 400 };
const ActivityDragonBallRewSkin = popSkin(
  { title: '龙珠奖励', width: 792, height: 520 },
  {
    kinds: radioGroup(
      { x: 270, y: 56, columns: 2, gap: 8 },
      { radio_goals: radio('龙珠奖励', 1, { width: 122 }), radio_rates: radio('概率预览', 2, { width: 122 }) },
    ),
    scro_goals: scroller(rows, { list_goals: list(ActivityDragonBallRewRender, { gap: 6 }) }),
    scro_rates: scroller({ ...rows, visible: false }, { list_rates: list(ActivityDragonBallPreviewRender, { gap: 6 }) }),
  },
);
export class ActivityDragonBallRew extends skinned(PopCommon, ActivityDragonBallRewSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.kinds.change.on(() => this.showKind());
  }
  protected override refr(): void {
    super.refr();
    this.setLabelTitle('龙珠奖励');
    this.bindSubject(gd.xunbao, gd.activity);
    this.kinds.selectedValue = 1;
    this.showKind();
  }
  override update(id: Note): void {
    if (id === 'specialHunts' || id === 'activityGoal') this.showKind();
  }
  private showKind(): void {
    const msg = cm.activitys[Number(this.opd.data)];
    const isRates = this.kinds.selectedValue === 2;
    this.scro_goals.visible = !isRates;
    this.scro_rates.visible = isRates;
    if (!msg) return;
    if (isRates) this.list_rates.items = pairs(String(cm.global[Number(msg.picture) as GlobalId]?.value ?? ''));
    else this.list_goals.items = (cm.activitygoals[msg.id] ?? []).map((config) => ({ config, msg }));
  }
}
