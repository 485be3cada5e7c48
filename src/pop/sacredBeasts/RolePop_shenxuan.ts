// What a role wears of each sacred beast, and the trials that come before.
import { wornLists } from '../../controls/wearing.ts';
import { ownPiece } from '../../controls/worn.ts';
import { beastSlots, checkallshenxuan } from '../../data/angler/beasts.ts';
import type { Note } from '../../data/notifications.ts';
import { beastFamily, EquipTaskData, extremeIsOpen, extremeSlot, openBeasts, strengtheningIsOpen } from '../../data/sacredBeasts.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect, updateGlow } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { beastPiece } from './cells.ts';
import { RolePop_shenxuanSkin } from './RolePop_shenxuan.skin.ts';

const PLACES = [1, 2, 3] as const;
const [MET, UNMET] = [50, 49];

export class RolePop_shenxuan extends skinned(UIBase, RolePop_shenxuanSkin) {
  private ccSelectRadioIndex = 1;

  protected override myCreated(): void {
    super.myCreated();
    wornLists(this, true, [this.equipItems, this.extremelist]);
    this.btnlist.choice.on(({ beast }) => this.choose(beast));
    for (const place of PLACES) this[`img${place}`].on(TP, () => ncm.err('请先完成前置任务'));
    this.btn_go.on(TP, () => {
      uim.hide(UIType.beastEquipment);
      Logic.checkLinkOpen2(cm.shenxuantask[gd.equiptask.nowTaskId]?.link);
    });
    this.btn_qh.on(TP, () => {
      const selgroup = this.ccSelectRadioIndex;
      uim.show(UIType.beastStrengthening, new UIData({ type: this.heroType, group: beastFamily(selgroup), selgroup }));
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player, gd.hero, gd.angler, gd.shenxuan, gd.zhuxainpeishi, gd.equiptask, gd.bag);
    this.btnChangeHero();
    gd.bag.sendNotif('pieceListOpened');
  }
  override btnChangeHero(): void {
    this.btnlist.items = openBeasts();
    this.choose(1);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === (this.heroType === 2 ? 'heroGodXuanWorn' : 'godXuanWorn'))
      this.choose((payload as { type?: number })?.type || this.ccSelectRadioIndex);
    if (id === 'beastTasks') {
      this.btnlist.items = openBeasts();
      this.choose(this.ccSelectRadioIndex);
    }
    if (id === 'ornamentSlot') this.showExtreme();
    if (id === 'bag') this.showGlows();
    if (id === 'beastStrengthened') {
      this.showPieces();
      this.showGlows();
    }
  }

  private choose(beast: number): void {
    this.ccSelectRadioIndex = beast;
    this.btnlist.selectedIndex = this.btnlist.items.source.findIndex((one) => one.beast === beast);
    for (const one of openBeasts()) loopEffect(this.grp_beast, `shenxuan/shenxuanEff${one.beast}`, one.beast === beast, -160, -100, 0.9);
    this.showPieces();
    this.showExtreme();
    this.showTasks();
    this.showGlows();
  }
  private showPieces(): void {
    const { ccSelectRadioIndex: beast, heroType } = this;
    this.equipItems.items = beastSlots(beast).map((slot) => beastPiece(beast, slot, heroType));
  }
  private showExtreme(): void {
    const beast = this.ccSelectRadioIndex;
    this.extremelist.visible = extremeIsOpen(beast);
    this.extremelist.items = [ownPiece(extremeSlot(beast), this.heroType)];
  }

  private showTasks(): void {
    const isClear = gd.equiptask.checkEquiptaskClear(this.ccSelectRadioIndex);
    this.btn_go.visible = !isClear;
    this.txt_all.visible = isClear;
    const now = cm.shenxuantask[gd.equiptask.nowTaskId];
    const chain = Object.values(cm.shenxuantask).filter((row) => row?.type === now?.type);
    for (const place of PLACES) {
      const task = chain.find((row) => row?.group === place);
      const state = isClear ? EquipTaskData.DONE : (gd.equiptask.taskdic[task?.id ?? 0]?.state ?? 1);
      const runs = state === EquipTaskData.RUNNING;
      this[`suo${place}`].visible = state < EquipTaskData.RUNNING;
      this[`sel${place}`].visible = runs;
      this[`wanc${place}`].visible = state === EquipTaskData.DONE;
      this[`img${place}`].touchEnabled = state !== EquipTaskData.DONE;
      this[`txt_info${place}`].markup = runs ? (now?.txt ?? '') : '';
      const goal = isClear ? undefined : gd.equiptask.taskdic[now?.id ?? 0]?.goalDataList[place - 1];
      this[`txt_goal${place}`].markup = goal ? this.progress(goal) : '';
    }
  }
  private progress({ goalId, curCount }: { goalId: number; curCount: number }): string {
    const { goInfo = '', count = 0 } = cm.goals[goalId] ?? {};
    return goInfo + Html.str(`(${curCount}/${count})`, Logic.getCol(curCount >= count ? MET : UNMET));
  }

  private showGlows(): void {
    const ready = (beast: number) => strengtheningIsOpen(beast) && checkallshenxuan(this.heroType, beast);
    const glow = (beast: number) => (ready(beast) ? UIEffect.BUTTON_EFF_RED : null);
    for (const [at, { beast }] of this.btnlist.items.source.entries()) updateGlow(this.btnlist.row(at), glow(beast));
    this.btn_qh.visible = uim.has(UIType.beastStrengthening) && strengtheningIsOpen(this.ccSelectRadioIndex);
    this.updateUIEff(this.btn_qh, glow(this.ccSelectRadioIndex));
  }
}
