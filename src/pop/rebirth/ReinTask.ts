// The trial: ten stars are lit one by one, then two tasks are done.
import { Graphics } from 'pixi.js';
import type { Note } from '../../data/notifications.ts';
import { TaskState } from '../../data/TaskData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import type { Button } from '../../kit/button.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import type { TaskRow } from '../../tables/tasks.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { tellFailure } from '../../ui/tellFailure.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { starCost, trialTasks, trialType } from '../../utils/rules/rebirth.ts';
import { ReinTaskSkin } from './ReinTask.skin.ts';
import { starPoint } from './stars.ts';

const DONE = '已完成';
/** What the button of a task does, and what it says. */
const Act = { none: DONE, claim: '领取奖励', go: '前往完成' } as const;
const POINTS = 10;
const [DARK, LIT] = ['item/round-star.0', 'item/round-star.6'];

export class ReinTask extends skinned(UIBase, ReinTaskSkin) {
  private tasks: TaskRow[] = [];
  private shownTask = 0;
  private does: keyof typeof Act = 'none';
  /** The step that was running when the page turned to it. */
  private followed = -1;

  protected override myCreated(): void {
    this.txt_desc.text = Lang.getId(TextId.rebirthTasks);
    this.steps.change.on((step) => this.choose(step));
    for (const star of [...this.stars, this.btn_dt]) star.on(TP, () => this.showUpgrade());
    this.btn3.on(TP, () => net.RoleModel.ins().rebirth(this.heroType));
    this.btn_wc.on(TP, () => this.exchange());
    this.btn_go.on(TP, () => this.goOn());
    for (const part of [this.img_mb, this.btn_closeUp]) part.on(TP, () => this.unmask());
  }
  protected override refr(): void {
    this.bindSubject(gd.player, gd.task, gd.hero);
    this.btnChangeHero();
  }
  override btnChangeHero(): void {
    this.tasks = trialTasks(this.heroType);
    this.unmask();
    this.showPage();
    this.updateBtnHint();
  }
  override update(id: Note, payload?: unknown): void {
    if ((id === 'heroRebirthPoints' || id === 'rebirthPoints') && this.dianGroup.visible) this.drawStars();
    if (id === 'task' || id === 'tasks') {
      // Other tasks go on, too: what one looks at stays until the next step's turn comes.
      if (this.current >= 0 && this.current === this.followed) this.choose(this.steps.selectedValue);
      else this.showPage();
      this.updateBtnHint();
    }
    if (id === 'starLit') {
      const worked = payload === 1;
      // How many are lit is told afterwards.
      const star = this.stars[this.step.pointLevel] ?? this.dian0;
      CommonUtils.burst(worked ? 'clSuc_eff' : 'clFail_eff', this.dianGroup, star.x + 20, star.y + 20);
      if (!worked) tellFailure('星光一闪，又暗了下去');
    }
    if (id === 'rebirthMaterialsClosed') this.img_mb.visible = this.upGroup.visible;
  }
  private get running() {
    return gd.task.dailyTaskDic[trialType(this.heroType)];
  }
  private get step() {
    return cm.rein[byRole(this.heroType, gd.player, gd.hero).reinId] ?? { reinLevel: 0, pointLevel: 0 };
  }
  private get stars(): Button[] {
    return [this.dian0, this.dian1, this.dian2, this.dian3, this.dian4, this.dian5, this.dian6, this.dian7, this.dian8, this.dian9];
  }
  /** The first step waits only for its end. */
  private get starsAreDone(): boolean {
    return this.running?.state === TaskState.Finish && this.current === 0;
  }
  private get current(): number {
    return this.tasks.findIndex(({ id }) => id === this.running?.id);
  }

  /** The step of the running task; without one the rebirth page tells how to get there, if it has a tab. */
  private showPage(): void {
    if (!this.tasks.length) return;
    const { current } = this;
    this.followed = current;
    const isHero = this.heroType === 2;
    const leads = Logic.checkShowPageBtn(UIType.rebirth, 0) && Logic.checkOpenLevel(UIType.rebirth, 0, 0, false, isHero);
    if (current < 0 && leads) uim.show(UIType.rebirth, new UIData(undefined, 0, this.heroType));
    else this.choose(Math.max(0, current));
  }
  private choose(step: number): void {
    if (!this.tasks.length) return;
    if (step === 0) this.showDian();
    else this.showTask(step);
    this.showLeftLine();
  }
  private showLeftLine(): void {
    const { current } = this;
    this.steps.selectedValue = this.dianGroup.visible ? 0 : this.tasks.findIndex(({ id }) => id === this.shownTask);
    for (const [at, label] of [this.txt_state0, this.txt_state1, this.txt_state2].entries()) {
      label.text = at < current ? DONE : at > current ? '未开启' : '进行中';
      label.color = at < current ? 'good' : at > current ? 'quiet' : 'heading';
    }
  }

  private showDian(): void {
    this.taskGroup.visible = false;
    this.dianGroup.visible = true;
    this.drawStars();
  }
  private drawStars(): void {
    const { reinLevel, pointLevel: lit } = this.step;
    const places = starPoint(reinLevel);
    const lines = new Graphics();
    for (const [at, star] of this.stars.entries()) {
      const [x = 0, y = 0] = places[at] ?? [];
      star.position.set(x + 10, y - 20);
      star.up = at < lit ? LIT : DARK;
      star.alpha = at <= lit ? 1 : 0.45;
      loopEffect(star, 'zs_choose_eff', at === lit, -12, -12);
      loopEffect(star, 'zs_small_eff', at < lit);
      const [toX, toY] = places[at + 1] ?? [];
      if (toX === undefined || toY === undefined) continue;
      const drawn = at + 1 < lit;
      lines
        .moveTo(x + 30, y)
        .lineTo(toX + 30, toY)
        .stroke({ width: drawn ? 3 : 2, color: drawn ? 0xf7d187 : 0x5d4524 });
    }
    for (const old of this.lines.removeChildren()) old.destroy();
    this.lines.addChild(lines);
    this.txt_dian.text = `${reinLevel + 1}转试炼　星位 ${lit}/${POINTS}`;
    const full = lit >= POINTS;
    this.btn_dt.enabled = !full;
    this.btn_wc.label = this.starsAreDone ? '完成试炼' : '兑 换';
    this.updateHint(this.btn_wc, this.starsAreDone);
    if (full) this.upGroup.visible = this.img_mb.visible = false;
    else if (this.upGroup.visible) this.drawUpgrade();
  }
  private showUpgrade(): void {
    if (!this.tasks.length || this.step.pointLevel >= POINTS) return;
    this.img_mb.visible = this.upGroup.visible = true;
    this.drawUpgrade();
  }
  private drawUpgrade(): void {
    const { reinLevel, pointLevel } = this.step;
    this.txt_up.text = `第${Logic.SectionToChinese(pointLevel + 1)}颗星`;
    this.txt_chance.markup = `点亮几率：${Html.str(`${cm.reinLv[reinLevel]?.[pointLevel + 1]?.chance ?? 100}%`, 'good')}`;
    this.cost.data = { cost: starCost(this.heroType) ?? '' };
  }
  private exchange(): void {
    if (!this.tasks.length) return;
    if (this.starsAreDone) {
      net.TaskModel.ins().claim(this.tasks[0]?.id ?? 0, 1);
      return;
    }
    this.img_mb.visible = !uim.getUI(UIType.rebirthMaterials);
    uim.showOrHide(UIType.rebirthMaterials);
  }
  private unmask(): void {
    this.img_mb.visible = this.upGroup.visible = false;
    uim.hide(UIType.rebirthMaterials);
  }

  private showTask(step: number): void {
    const row = this.tasks[step];
    const { current } = this;
    if (!row || (step === 1 && current === 2)) return;
    this.unmask();
    this.dianGroup.visible = false;
    this.taskGroup.visible = true;
    this.shownTask = row.id;
    this.txt_right.markup = row.name;
    this.txt_left.text = `${this.step.reinLevel + 1}转试炼`;
    this.txt_rwms.markup = row.tip3;
    const [itemId = 0, count = 0] = pairs(row.rewards)[0] ?? [];
    this.item.data = { itemId, count };

    const goal = cm.goals[splitNum(row.goals, '|')[0] ?? 0];
    const most = goal?.count ?? 0;
    const { running } = this;
    const isOver = !running || running.id > row.id;
    const isRunning = running?.id === row.id;
    const progress = isOver ? most : isRunning ? (running.goalDataList[0]?.curCount ?? 0) : 0;
    this.does = isOver ? 'none' : isRunning && running.state === TaskState.Finish ? 'claim' : 'go';
    this.btn_go.label = Act[this.does];
    this.btn_go.enabled = isRunning;
    this.txt_goal.markup = goalLine(goal?.goInfo, `${progress}/${most}`);
  }
  private goOn(): void {
    if (this.does === 'claim') net.TaskModel.ins().claim(this.shownTask, 1);
    else if (this.running && this.does === 'go') {
      gd.task.transForTask(this.running, true);
      Logic.hideAllPopup();
    }
  }
  private updateBtnHint(): void {
    this.updateHint(this.btn_go, this.running?.state === TaskState.Finish);
  }
  protected override closed(): void {
    uim.hide(UIType.rebirthMaterials);
  }
}

/** "lead|text": the progress takes the place of every {0}, or follows in brackets. */
export function goalLine(goInfo: string | undefined, progress: string): string {
  const [lead = '', rest = ''] = (goInfo ?? '').split('|');
  if (rest.includes('{0}')) return lead + rest.replaceAll('{0}', progress);
  return `${lead}${rest}${Html.str(`(${progress})`, Logic.getCol(50))}`;
}
