// A level on the strip of levels, and a goal that leads to one.
import { grey } from '../../engine/filters.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Html } from '../../utils/Html.ts';

export type Level = { lv: number; name: string };
export type LevelGoal = { lv: number; goalId: number };

const GoalVipRadioItemSkin = skin(
  { width: 88, height: 72 },
  {
    bg: image('', { y: 4, width: 88, height: 64 }),
    selected_bg: image('', { y: 4, width: 88, height: 64, visible: false }),
    img_level: image('', { x: 4, y: 37, width: 80, height: 28 }),
    img_hint: image('hint', { x: 72, y: 2, width: 16, height: 16, visible: false }),
  },
);
export class GoalVipRadioItem extends skinned(Renderer<Level>, GoalVipRadioItemSkin) {
  protected override dataChanged(): void {
    const { lv } = this.data;
    const first = lv === 1;
    this.name = String(lv);
    this.bg.source = first ? 'gVip_btn0' : 'gVip_btn1';
    this.selected_bg.source = first ? 'gVip_btns0' : 'gVip_btns1';
    this.img_level.source = `gVip_b${lv}`;
    this.filters = first || lv <= (gd.goalVipData.lv ?? 0) ? null : [grey()];
  }
  protected override selectedChanged(): void {
    this.selected_bg.visible = this.selected;
  }
  updateHint(on: boolean): void {
    this.img_hint.visible = on;
  }
}

const GoalVipGoalItemSkin = skin(
  { width: 412, height: 38 },
  {
    line: image('line', { y: 37, width: 400, height: 1 }),
    txt_goal: label('', { x: 8, y: 9, width: 260 }),
    txt_count: label('', { x: 272, y: 9, width: 124, align: 'right' }),
  },
);
export class GoalVipGoalItem extends skinned(Renderer<LevelGoal>, GoalVipGoalItemSkin) {
  protected override dataChanged(): void {
    const { lv, goalId } = this.data;
    const row = cm.goals[goalId];
    const { curCount = 0, isDone = 0 } = gd.goalVipData.goalData[lv]?.[goalId] ?? {};
    this.txt_goal.markup = row?.desc;
    this.txt_count.text = isDone ? '已完成' : `${Html.numToWan(curCount)}/${Html.numToWan(row?.count ?? 0)}`;
    // Whoever bought the level doesn't owe them any more.
    this.txt_count.color = isDone ? 'good' : lv < (gd.goalVipData.lv ?? 0) ? 'quiet' : 'bad';
  }
}
