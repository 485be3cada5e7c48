// A star on the strip of stars, and the goals that lead to the next one, in the window and on the main screen.
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { updateHint } from '../../ui/marks.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

export type Star = { lv: number };
export type StarGoal = { lv: number; goalId: number };

/** What leads from a level to the next one. */
export const goalsOf = (lv: number): StarGoal[] => splitNum(cm.killSB[lv]?.goal, '#').map((goalId) => ({ lv, goalId }));

const NewFakeVipRadioItemSkin = skin(
  { width: 88, height: 72 },
  {
    bg: image('', { y: 4, width: 88, height: 64 }),
    selected_bg: image('', { y: 4, width: 88, height: 64, visible: false }),
    txt_level: label('', { y: 38, width: 88, height: 26, align: 'center', valign: 'middle', size: 16, bold: true, color: 'heading' }),
  },
);
export class NewFakeVipRadioItem extends skinned(Renderer<Star>, NewFakeVipRadioItemSkin) {
  protected override dataChanged(): void {
    const { lv } = this.data;
    const kind = lv ? 1 : 0;
    this.bg.source = `gVip_btn${kind}`;
    this.selected_bg.source = `gVip_btns${kind}`;
    this.txt_level.text = lv ? `${Logic.SectionToChinese(lv)}星` : '神兵';
    this.filters = lv <= (gd.newFakeVipData.lv ?? 0) + 1 ? null : [grey()];
    updateHint(this, gd.newFakeVipData.checkHintByLv(lv), -4, 8);
  }
  protected override selectedChanged(): void {
    this.selected_bg.visible = this.selected;
  }
}

const textOf = ({ lv, goalId }: StarGoal): [text: string, done: boolean] => {
  const { goInfo = '', count = 0 } = cm.goals[goalId] ?? {};
  const { curCount = 0, isDone = 0 } = gd.newFakeVipData.goalData[lv]?.[goalId] ?? {};
  const done = isDone === 1;
  const progress = `(${Html.numToWan(curCount)}/${Html.numToWan(count)})`;
  return [`${goInfo}${Html.met(progress, done)}`, done];
};
function go(goalId: number): void {
  uim.hide(UIType.vip);
  Logic.checkLinkOpen2(cm.goals[goalId]?.link);
}

const NewFakeVipGoalItemSkin = skin(
  { width: 412, height: 40 },
  {
    line: image('line', { y: 39, width: 408, height: 1 }),
    txt_goal: label('', { x: 8, width: 290, height: 38, valign: 'middle' }),
    btn_go: button('前 往', { x: 316, y: 3, width: 84, height: 32 }),
    txt_done: label('已完成', { x: 316, width: 84, height: 38, align: 'center', valign: 'middle', color: 'good' }),
  },
);
export class NewFakeVipGoalItem extends skinned(Renderer<StarGoal>, NewFakeVipGoalItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_go.on(TP, () => go(this.data.goalId));
  }
  protected override dataChanged(): void {
    const [text, done] = textOf(this.data);
    this.txt_goal.markup = text;
    this.txt_done.visible = done;
    this.btn_go.visible = !done && !!cm.goals[this.data.goalId]?.link;
  }
}

export const HUD_ROW = { width: 200, height: 24 };
const HomeNewFakeVipGoalItemSkin = skin(HUD_ROW, { txt_goal: label('', { ...HUD_ROW, size: 14, valign: 'middle', touchEnabled: true }) });
/** A tap leads to where the goal is met. */
export class HomeNewFakeVipGoalItem extends skinned(Renderer<StarGoal>, HomeNewFakeVipGoalItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.txt_goal.on(TP, () => go(this.data.goalId));
  }
  protected override dataChanged(): void {
    this.txt_goal.markup = textOf(this.data)[0];
  }
}
