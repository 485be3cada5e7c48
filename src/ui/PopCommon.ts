// The window: title, tabs with a page each, and the switch between player and hero.
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { ncm } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import type { Button } from '../kit/button.ts';
import type { Image } from '../kit/image.ts';
import type { Label } from '../kit/label.ts';
import type { Skin } from '../kit/skin.ts';
import { Capability } from '../shell/Capability.ts';
import { Logic } from '../utils/Logic.ts';
import { MoneyBar } from './MoneyBar.ts';
import { popSkin } from './popSkin.ts';
import { RoleSwitch } from './RoleSwitch.ts';
import { TabHost } from './TabHost.ts';
import { UIType } from './uiTypes.ts';

const PopCommonSkin = popSkin({}, {});
/** Their titles have no room for it. */
const NO_MONEY = new Set<number>([UIType.spiritPower, UIType.wardrobe, UIType.touchChat, UIType.dragonBallRewards]);

export class PopCommon extends TabHost {
  declare readonly topBg: Image;
  declare readonly txt_title: Label;
  declare readonly btn_close: Button;
  /** The switch between player and hero; there when a tab wants it. */
  btnRadioGrp: RoleSwitch | null = null;

  protected override get skin(): Skin {
    return PopCommonSkin;
  }
  protected get tabKey(): number {
    return this.uiType;
  }
  /** The role chosen by the switch. */
  get heroRadioIndex(): number {
    return this.heroType;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_close.on(TP, () => this.closeUI());
    if (!Capability.mobileUI || Logic.specialUI(this.uiType)) return;
    // It hides the main screen, where the money is seen otherwise.
    if (!NO_MONEY.has(this.uiType)) this.addChild(new MoneyBar()).show();
  }
  setLabelTitle(text: string): void {
    this.txt_title.text = text;
  }
  protected override setBtnRadioGrp(): void {
    if (this.btnRadioGrp || !Object.values(this.tabs).some((tab) => tab.hero)) return;
    this.btnRadioGrp = this.addChild(new RoleSwitch());
    this.btnRadioGrp.position.set(-33, 60);
    this.btnRadioGrp.change.on((role) => this.onRadioTouchHandler(role));
  }
  protected override updaRedHint(): void {
    super.updaRedHint();
    const { roleHint } = this.tabs[this.currSelectRadioIndex] ?? {};
    for (const button of this.btnRadioGrp?.buttons ?? []) this.updateHint(button, !!roleHint?.(button.value), -6, 4);
  }
  protected override refr(): void {
    this.heroType = this.btnRadioGrp && this.opd.num(1) === 2 && this.hasHero ? 2 : 1;
    super.refr();
  }
  protected override onRadioSelected(tab: number): void {
    const { hero = false } = this.tabs[tab] ?? {};
    if (hero) this.opd.args[1] = this.heroType;
    if (this.btnRadioGrp) assign(this.btnRadioGrp, { visible: hero, selectedValue: this.heroType });
    super.onRadioSelected(tab);
    this.updaRedHint();
  }
  /** What only the player has stays hers, whoever was chosen on another tab. */
  protected override roleOf(tab: number): number {
    return this.btnRadioGrp && !this.tabs[tab]?.hero ? 1 : this.heroType;
  }
  /** The player switches between player and hero. */
  protected onRadioTouchHandler(role: number): void {
    if (!this.page?.isInit() || (role === 2 && !this.checkHeroactive())) {
      if (this.btnRadioGrp) this.btnRadioGrp.selectedValue = this.heroType;
      return;
    }
    this.heroType = this.page.heroType = role;
    this.opd.args[1] = role;
    this.page.btnChangeHero();
  }
  protected get hasHero(): boolean {
    return Logic.haveHero();
  }
  protected checkHeroactive(): boolean {
    if (!this.hasHero) ncm.err('当前未激活英雄');
    return this.hasHero;
  }
  override onResize(stageWidth: number, stageHeight: number): void {
    const inset = gameVars.adaptationBang || 0;
    this.x = Math.floor((stageWidth - inset - this.width * this.scaleX) / 2) + inset;
    this.y = Math.floor((stageHeight - this.height * this.scaleY) / 2);
    if (Logic.isQuickGame()) this.position.set(this.x - 25, Math.max(0, Math.min(this.y + 35, stageHeight - this.height * this.scaleY)));
    else if (gameVars.isRK) this.position.set(this.x - 30, gameVars.menuBtnBottom ? gameVars.menuBtnBottom + 10 : this.y);
  }
}
