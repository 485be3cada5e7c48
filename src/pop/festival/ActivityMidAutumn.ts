// Points from an activity's tasks open boxes on a bar; the tasks stand in lists of their own.
import { type Milestone, MilestoneBox, trackFill, trackPlaces } from '../../controls/Milestone.ts';
import { Reward } from '../../data/ActivityData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, progressBar, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { PointBoxRow } from '../../tables/activities.ts';
import { ItemCol } from '../../tables/items.ts';
import { pairs } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE, PAGE_TOP } from '../activity/activitySkin.ts';
import { type ActivityGoal, claimGoal, GoalRow, goalsOf, stateOf } from '../activity/GoalRow.ts';

export class ActivityMidAutumnRender extends GoalRow {}

type PointBox = Milestone & { info: PointBoxRow; grp: number };
const beanOf = ({ info, grp }: PointBox) => gd.activity.getMidautumnInfo(info.activityId, grp, info.goal);

export class MidAutumnBoxItem extends MilestoneBox {
  protected override createChildren(): void {
    super.createChildren();
    this.touchEnabled = true;
    this.on(TP, ({ global }) => {
      const goal = this.goal;
      if (!goal) return;
      if (beanOf(this.box)?.rewardState === Reward.ready) claimGoal(goal);
      else tipsManager.showTips(1, GridFactory.createItemGridVo(this.prize), undefined, global.x, global.y);
    });
  }
  private get box(): PointBox {
    return this.data as PointBox;
  }
  private get goal(): ActivityGoal | undefined {
    const { activityId, goal, type } = this.box.info;
    const [msg, config] = [cm.activitys[activityId], gd.activity.getActivityGoal(activityId, type, goal)];
    return msg && config && { msg, config };
  }
  private get prize(): number {
    return pairs(this.goal?.config.showReward)[0]?.[0] ?? 0;
  }
  protected look(row: Milestone): { icon: string; reached: boolean; claimed: boolean } {
    const { now = 0, rewardState = Reward.unmet } = beanOf(this.box) ?? {};
    return {
      icon: ResUrl.url(cm.item[this.prize]?.[ItemCol.icon] ?? '', 8),
      reached: now >= row.needPoints && rewardState === Reward.ready,
      claimed: rewardState === Reward.claimed,
    };
  }
}

/** A list of tasks: those of one type of goal; and whether something waits there. */
type TaskList = { name: string; type: number; waits: boolean };
const BUTTON = { width: 112, height: 40 };
const BtnSkin = skin(BUTTON, {
  bg: image('subtab', { ...BUTTON, grid: 8 }),
  txt_name: label('', { ...BUTTON, align: 'center', valign: 'middle' }),
  img_hint: image('hint', { x: BUTTON.width - 14, y: -4, width: 16, height: 16 }),
});
export class MidAutumnBtnItemRender extends skinned(Renderer<TaskList>, BtnSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = this.data.name;
    this.img_hint.visible = this.data.waits;
    this.selectedChanged();
  }
  protected override selectedChanged(): void {
    this.txt_name.color = this.selected ? 'heading' : 'plain';
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}

const TRACK = 540;
const MidAutumnSkin = activitySkin({
  txt_points: label('积 分', { x: 8, y: PAGE_TOP + 8, width: 90, align: 'center', size: 14, color: 'quiet' }),
  txt_val: label('', { x: 8, y: PAGE_TOP + 28, width: 90, align: 'center', size: 24, bold: true, color: 'golden' }),
  img_progress: progressBar({ x: 120, y: PAGE_TOP + 26, width: TRACK, height: 14 }),
  list_reward: list(MidAutumnBoxItem, { x: 120, y: PAGE_TOP + 6 }),
  btn_list: list(MidAutumnBtnItemRender, { y: 204, gap: 6 }),
  scroll: scroller({ ...below(204), x: 120, width: PAGE.width - 120 }, { list_item: list(ActivityMidAutumnRender, { gap: 8 }) }),
});
export class ActivityMidAutumn extends skinned(ActivityPage, MidAutumnSkin) {
  /** The boxes of this activity. */
  private get boxes(): PointBox[] {
    const { id, group } = this.actMsg;
    return (cm.showmidautumn[id] ?? []).map((info) => ({ info, grp: group, needPoints: info.parame }));
  }
  private get lists(): TaskList[] {
    const waiting = goalsOf(this.actMsg).filter((goal) => stateOf(goal) === Reward.ready);
    return (this.actMsg.param ?? '').split('&').map((entry) => {
      const [name = '', type] = entry.split('#');
      return { name, type: Number(type), waits: waiting.some(({ config }) => config.type === Number(type)) };
    });
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_list.itemTap.on(() => this.onChange());
    this.btn_list.selectedIndex = 0;
  }
  protected override updateInfo(): void {
    this.updateProgress();
    this.updateRewardBoxInfo();
    const chosen = this.btn_list.selectedIndex;
    this.btn_list.items = this.lists;
    this.btn_list.selectedIndex = chosen;
    this.onChange();
  }
  private onChange(): void {
    const { type } = this.lists[this.btn_list.selectedIndex] ?? {};
    this.list_item.items = goalsOf(this.actMsg).filter(({ config }) => config.type === type);
  }
  updateProgress(): void {
    const boxes = this.boxes.filter((box) => !!beanOf(box));
    const [first] = boxes;
    if (!first) return;
    // Each goal stops counting at its own mark.
    const points = Math.max(...boxes.map((box) => beanOf(box)?.now ?? 0));
    const cap = boxes.at(-1)?.info.maxPoint ?? 0;
    this.txt_val.text = points;
    assign(this.img_progress, { maximum: 1, value: Math.ceil(trackFill(Math.min(points, cap), boxes, 1000)) / 1000 });
  }
  updateRewardBoxInfo(): void {
    const { boxes } = this;
    this.list_reward.places = trackPlaces(boxes, TRACK);
    this.list_reward.items = boxes;
  }
}
