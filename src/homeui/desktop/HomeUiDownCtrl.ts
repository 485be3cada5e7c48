// The bottom bar of the desktop layout: keys, windows and life for mouse and keyboard.
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { emIns, gd, guim, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { askToLeave } from '../../ui/askToLeave.ts';
import { normalTips } from '../../ui/normalTips.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { grownTo } from '../growth.ts';
import { HomeUIDownBase } from '../HomeUIDownBase.ts';
import { place } from '../places.ts';
import { HomeUiDownCtrlSkin } from './HomeUiDownCtrl.skin.ts';
import type { MainUICtrl } from './MainUICtrl.ts';

const SHOVEL_GUIDE = 45;
/** From the bar's edge to the first key. */
const EDGE = 8;

export class HomeUiDownCtrl extends skinned(HomeUIDownBase, HomeUiDownCtrlSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_targets.on(TP, () => uim.showOrHide(UIType.targets));
    this.btn_out.on(TP, askToLeave);
    normalTips(this.btn_out, '退出角色(ALT+X)');
    normalTips(this.grp_auto, '自动(Z)');
    normalTips(this.btn_zq, '骑乘(D)');
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.skill);
    for (const piece of [...this.children, this.keys, this.hejiBtn]) if (piece instanceof UIBase) piece.show();
    this.updateHeJiBtn();
    this.showHp();
    this.showInter();
    this.grow();
  }
  private grow(): void {
    this.btn_targets.visible = grownTo('targets');
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (new Set<Note>(['experienceDrawn', 'heroExists', 'heroOut', 'keyHolds', 'skills']).has(id)) this.updateHeJiBtn();
    if (id === 'level') this.grow();
    if (id === 'rage') this.hejiBtn.startOwnCD();
    if (id === 'life') this.showHp();
    if (id === 'innerForce') this.showInter();
    if (id === 'firstShovel') guim.active(SHOVEL_GUIDE);
  }
  protected override get rageKey() {
    return this.hejiBtn;
  }
  /** Without a hero there is nothing to do together. */
  private updateHeJiBtn(): void {
    this.hejiBtn.visible = Logic.haveHero();
    const x = this.hejiBtn.visible ? 0 : this.keys.x - EDGE;
    assign(this.bg, { x, width: this.gro_bottom.width - x });
    this.hejiBtn.setInfo();
  }
  private showHp(): void {
    const own = emIns.firstPlayer?.fighterObject;
    if (own) assign(this.bar_hp, { maximum: own.maxHp, value: own.delayhp });
  }
  private showInter(): void {
    const own = emIns.firstPlayer?.fighterObject;
    this.bar_inner.visible = !!own?.maxInner;
    this.bar_hp.width = this.bar_inner.visible ? 180 : 366;
    if (own) assign(this.bar_inner, { maximum: own.maxInner, value: own.delayInner });
  }
  closeMSBtns(): void {
    uim.getUI<MainUICtrl>(UIType.mainScreen)?.up.showMoshi(false);
  }
  override onResize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    this.gro_bottom.position.copyFrom(place('bar'));
    this.remindGro.stand(place('reminders'));
  }
}
