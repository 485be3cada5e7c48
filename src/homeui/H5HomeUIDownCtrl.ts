// The bottom bar of the touch layout: it holds everything under the thumbs and along the edges.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { gd, uim } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIType } from '../ui/uiTypes.ts';
import { grownTo } from './growth.ts';
import { H5HomeUIDownCtrlSkin } from './H5HomeUIDownCtrl.skin.ts';
import { HomeUIDownBase } from './HomeUIDownBase.ts';
import type { MainUICtrlB } from './MainUICtrlB.ts';
import { place } from './places.ts';

const RUN = 2;
const TAPS = 5;

export class H5HomeUIDownCtrl extends skinned(HomeUIDownBase, H5HomeUIDownCtrlSkin) {
  private taps = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.grp_liveassist.on(TP, () => this.countTap());
    this.btn_targets.on(TP, () => uim.showOrHide(UIType.targets));
    this.btn_cbtPanel.on(TP, () => uim.showOrHide(UIType.digPrizes));
    this.owns(this.grp_pet.called.on(() => this.layFight()));
    this.img_moveState.on(TP, () => gd.map.updateRockerMoveStep());
  }
  protected override refr(): void {
    super.refr();
    for (const piece of this.children) if (piece instanceof UIBase) piece.show();
    this.layFight();
    this.updateMoveState();
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'stickPace') this.updateMoveState();
    if (id === 'level') this.layFight();
  }
  protected override checkShowCbtGrp(): boolean {
    this.btn_cbtPanel.visible = super.checkShowCbtGrp();
    return this.btn_cbtPanel.visible;
  }
  protected override get rageKey() {
    return this.grp_control.rageKey;
  }
  private layFight(): void {
    const { grp_fight, grp_auto, btn_targets, grp_pet } = this;
    const chooses = grownTo('targets');
    btn_targets.visible = chooses;
    grp_fight.lay([grp_auto, ...(chooses ? [btn_targets] : []), ...(grp_pet.commands ? [grp_pet.btn_pet] : [])]);
  }
  /** Hosts of live streams find their gifts behind the clock. */
  private countTap(): void {
    if (!gd.liveassist.isAnchor || ++this.taps < TAPS) return;
    this.taps = 0;
    uim.show(UIType.liveGifts);
  }
  private updateMoveState(): void {
    const runs = gd.map.rockerMoveStep === RUN;
    assign(this.img_moveState, { up: runs ? 'run' : 'walk', text: runs ? '跑步' : '步行' });
  }
  /** Folds the list of attack modes, which stands in the top bar. */
  closeMSBtns(): void {
    uim.getUI<MainUICtrlB>(UIType.mainScreen)?.up.showMoshi(false);
  }
  override onResize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    this.grp_fight.stand(place('fight'));
    this.remindGro.stand(place('reminders'));
    this.grp_pace.position.copyFrom(place('pace'));
    this.btn_cbtPanel.position.copyFrom(place('battleButtons'));
    this.grp_liveassist.position.copyFrom(place('clock'));
  }
}
