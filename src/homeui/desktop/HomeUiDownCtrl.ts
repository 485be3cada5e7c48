// The bottom bar of the desktop layout: keys, windows and life for mouse and keyboard.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { emIns, gd, mStage, uim } from '../../globals.ts';
import { Button } from '../../kit/button.ts';
import { skinned } from '../../kit/skinned.ts';
import { askToLeave } from '../../ui/askToLeave.ts';
import { normalTips } from '../../ui/normalTips.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { HomeUIDownBase } from '../HomeUIDownBase.ts';
import { isLit, offeredButtons, type SystemButton } from '../mainMenu.ts';
import { HomeUiDownCtrlSkin } from './HomeUiDownCtrl.skin.ts';
import type { MainUICtrl } from './MainUICtrl.ts';

const PITCH = 42;
const COLUMNS = 13;
const MAP: SystemButton = { name: 'btn_map', opens: UIType.worldMap };
/** What the pointer reads on the buttons. */
const TIPS: Record<string, string> = {
  btn_map: '地图(M)',
  btn_union: '行会(F)',
  btn_rank: '排名(N)',
  btn_hecheng: '合成(I)',
  btn_forge: '强星(L)',
  btn_cosplay: '装扮(K)',
  btn_smelt: '熔炉(U)',
  btn_friend: '社交(G)',
  btn_paimai: '拍卖(P)',
  btn_rein: '转生(J)',
  btn_shangcheng: '商铺(O)',
};

export class HomeUiDownCtrl extends skinned(HomeUIDownBase, HomeUiDownCtrlSkin) {
  private buttons: { row: SystemButton; button: Button }[] = [];

  protected override myCreated(): void {
    super.myCreated();
    this.btn_targets.on(TP, () => uim.showOrHide(UIType.targets));
    this.btn_out.on(TP, askToLeave);
    normalTips(this.btn_out, '退出角色(ALT+X)');
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.angler, gd.skill);
    for (const piece of [this.grp_b1, this.grp_up, this.btn_npcTips, this.keys, this.hejiBtn]) piece.show();
    this.showButtons();
    this.updateHeJiBtn();
    this.showHp();
    this.showInter();
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'dots') this.updaRedHint();
    if (id === 'functionsOpened') this.showButtons();
    if (['experienceDrawn', 'heroExists', 'heroOut', 'keyHolds'].includes(id)) this.updateHeJiBtn();
    if (id === 'rage') this.hejiBtn.startOwnCD();
    if (id === 'life') this.showHp();
    if (id === 'innerForce') this.showInter();
  }
  private showButtons(): void {
    for (const { button } of this.buttons) button.dispose();
    this.buttons = [...offeredButtons(), MAP]
      .filter(({ opens }) => uim.has(opens))
      .map((row, i) => {
        const { name, opens, tab } = row;
        const button = Object.assign(new Button(), { name, width: 38, height: 38, up: name, down: `${name}-on` });
        button.on(TP, () => uim.showOrHide(opens, tab === undefined ? null : new UIData(undefined, tab)));
        button.position.set(this.grp_sysBtns.width - PITCH * ((i % COLUMNS) + 1), PITCH * (1 - Math.floor(i / COLUMNS)));
        if (TIPS[name]) normalTips(button, TIPS[name]);
        return { row, button: this.grp_sysBtns.addChild(button) };
      });
    this.updaRedHint();
  }
  private updaRedHint(): void {
    for (const { row, button } of this.buttons) this.updateHint(button, isLit(row));
  }
  /** Without a hero there is nothing to do together. */
  private updateHeJiBtn(): void {
    this.hejiBtn.visible = Logic.haveHero();
    this.hejiBtn.setInfo();
  }
  private showHp(): void {
    const own = emIns.firstPlayer?.fighterObject;
    if (own) Object.assign(this.bar_hp, { maximum: own.maxHp, value: own.delayhp });
  }
  private showInter(): void {
    const own = emIns.firstPlayer?.fighterObject;
    this.bar_inner.visible = !!own?.maxInner;
    this.bar_hp.width = this.bar_inner.visible ? 180 : 366;
    if (own) Object.assign(this.bar_inner, { maximum: own.maxInner, value: own.delayInner });
  }
  closeMSBtns(): void {
    uim.getUI<MainUICtrl>(UIType.mainScreen)?.up.showMoshi(false);
  }
  override onResize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    this.gro_bottom.position.set(width - mStage.safeRight - this.gro_bottom.width, height - mStage.safeBottom - this.gro_bottom.height);
    this.remindGro.position.set(mStage.safeLeft + 16, height - 190);
  }
}
