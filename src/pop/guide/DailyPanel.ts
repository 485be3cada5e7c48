// The trials of the day: what to do for points, and what the points of day and week bring.
import { rewardList } from '../../controls/cells.ts';
import { type Milestone, MilestoneBox, trackFill, trackPlaces } from '../../controls/Milestone.ts';
import { DAILY, type DailyTask } from '../../data/LiLianData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { DailyRewardRow } from '../../tables/shops.ts';
import { updateHint } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const PREVIEW_TRIALS = 3;
const TRACK = 516;
const [LEFT, SIDE] = [552, 284];
const DONE = '已经完成';

const DailyRewardItemSkin = skin(
  { width: LEFT, height: 48 },
  {
    bg: image('cell', { width: LEFT, height: 48, grid: 8 }),
    txt_name: label('', { x: 16, y: 14, width: 240 }),
    txt_val: label('', { x: 250, y: 14, width: 90, align: 'center', color: 'golden' }),
    txt_times: label('', { x: 340, y: 14, width: 90, align: 'center' }),
    txt_btn: label('', { x: 440, y: 6, width: 100, height: 36, align: 'center', valign: 'middle', touchEnabled: true }),
  },
);
export class DailyRewardItem extends skinned(Renderer<DailyTask>, DailyRewardItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.txt_btn.on(TP, () => {
      if (this.txt_btn.text === DONE) return;
      uim.hide(UIType.activeness);
      Logic.checkLinkOpen2(cm.dailytask[this.data.id]?.link);
    });
  }
  protected override dataChanged(): void {
    const { id, progress, target } = this.data;
    const row = cm.dailytask[id];
    const done = progress === target;
    this.txt_name.markup = row?.showAim;
    this.txt_val.text = `+${row?.point ?? 0}活跃`;
    this.txt_times.text = `${progress}/${target}`;
    this.txt_btn.markup = done ? Html.str(DONE, 'quiet') : Html.str('立即前往', Logic.getCol(50), true);
  }
}

export class DailyRewardBoxItem extends MilestoneBox {
  protected look({ id = 0, needPoints }: Milestone) {
    return { icon: `daily_img${this.itemIndex}`, reached: gd.lilian.dailyPoint >= needPoints, claimed: !!gd.lilian.dailyRewards[id] };
  }
}

const WeekRewardItemSkin = skin(
  { width: SIDE, height: 110 },
  {
    bg: image('cell', { width: SIDE, height: 110, grid: 8 }),
    txt_desc: label('', { x: 12, y: 10, width: 260, size: 15 }),
    itemList: rewardList({ x: 12, y: 38, gap: 4 }),
    btn_get: button('', { x: 196, y: 52, width: 80, height: 32 }),
    txt_state: label('未达成', { x: 196, y: 60, width: 80, align: 'center', color: 'quiet' }),
  },
);
export class WeekRewardItem extends skinned(Renderer<DailyRewardRow>, WeekRewardItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_get.on(TP, () => net.DailyactiveModel.ins().claim(this.data.id));
  }
  protected override dataChanged(): void {
    const { id, needPoints, reward } = this.data;
    const claimed = !!gd.lilian.weekRewards[id];
    const ready = gd.lilian.isReady(this.data);
    this.txt_desc.text = `本周活跃度达到${needPoints}可领`;
    this.itemList.items = BoxUtil.getItemOrBox(reward);
    this.btn_get.visible = claimed || ready;
    this.btn_get.label = claimed ? '已领取' : '领 取';
    this.btn_get.enabled = ready;
    this.txt_state.visible = !claimed && !ready;
    updateHint(this.btn_get, ready);
  }
}

const DailyPanelSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: 848, height: 104, grid: 8 }),
    txt_today: label('今日活跃度', { x: 24, y: 26, size: 15, color: 'quiet' }),
    txt_val: label('', { x: 24, y: 48, width: 80, size: 28, bold: true, align: 'center', color: 'golden' }),
    img_track: image('bar', { x: 150, y: 42, width: TRACK, height: 14, grid: 6 }),
    img_progress: image('bar-fill', { x: 150, y: 42, height: 14, grid: 6 }),
    list_huoyue: list<Milestone>(DailyRewardBoxItem, { x: 150, y: 22 }),
    txt_week: label('本周活跃度', { x: 712, y: 26, size: 15, color: 'quiet' }),
    txt_val1: label('', { x: 712, y: 48, width: 80, size: 28, bold: true, align: 'center', color: 'golden' }),
    scroller: scroller({ y: 112, width: LEFT, height: 348 }, { list: list<DailyTask>(DailyRewardItem, { gap: 4 }) }),
    scroller_week: scroller(
      { x: LEFT + 12, y: 112, width: SIDE, height: 348 },
      { week_list: list<DailyRewardRow>(WeekRewardItem, { gap: 6 }) },
    ),
  },
);
export class DailyPanel extends skinned(UIBase, DailyPanelSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.list_huoyue.itemTap.on(({ id = 0 }) => this.preview(id));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.lilian);
    this.drawPoints();
    this.drawTasks();
  }
  override update(id: Note): void {
    if (id === 'dailyRewards') this.drawTasks();
    if (id === 'dailyRewards' || id === 'rankRewards') this.drawPoints();
  }
  private drawTasks(): void {
    const open = Object.values(gd.lilian.dailydic).filter(
      (task): task is DailyTask => !!task && Logic.checkCondition(cm.dailytask[task.id]?.openConditions),
    );
    const isDone = ({ hasDrawCount, target }: DailyTask) => hasDrawCount === target;
    this.list.items = [...open.filter((task) => !isDone(task)), ...open.filter(isDone)];
  }
  private drawPoints(): void {
    const { dailyPoint, weekPoint } = gd.lilian;
    const { openDay } = gd.serv;
    const rows = Object.values(cm.dailyReward).filter(
      (row): row is DailyRewardRow => !!row && row.startTime <= openDay && openDay <= row.overTime,
    );
    const boxes = rows.filter(({ type }) => type === DAILY);
    this.txt_val.text = dailyPoint;
    this.txt_val1.text = weekPoint;
    this.img_progress.width = trackFill(dailyPoint, boxes, TRACK);
    this.img_progress.visible = this.img_progress.width > 0;
    this.list_huoyue.places = trackPlaces(boxes, TRACK);
    this.list_huoyue.items = boxes;
    this.week_list.items = rows.filter(({ type }) => type !== DAILY);
  }
  private preview(id: number): void {
    const row = cm.dailyReward[id];
    if (!row) return;
    const state = gd.lilian.dailyPoint < row.needPoints ? 0 : gd.lilian.dailyRewards[id] ? 2 : 1;
    uim.show(UIType.rewardList, new UIData(undefined, row.reward, state, id, PREVIEW_TRIALS));
  }
  protected override closed(): void {
    uim.hide(UIType.rewardList);
  }
}
