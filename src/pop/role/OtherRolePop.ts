// Another player's character and hero: the character window without anything that could be changed.
import { E_LookOtherPlayer_From } from '../../data/viewedRole.ts';
import { gd, ncm } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { RolePopSkin } from './RolePop.skin.ts';
import { OtherRolePop_jn } from './RolePop_jn.ts';
import { OtherRolePop_zb2 } from './RolePop_zb.ts';
import { OtherRolePop_zt } from './RolePop_zt.ts';
import { OtherRoleFashion2 } from './RolePopFashion.ts';

export class OtherRolePop extends skinned(PopCommon, RolePopSkin) {
  static readonly traits = { besideScene: true } as const;
  /** The other side has still to be asked for; the window is opened with the player's id. */
  private needRqeMsg = true;
  protected override tabs: Record<number, Tab> = {
    0: { name: '装备', page: OtherRolePop_zb2, hero: true },
    1: { name: '状态', page: OtherRolePop_zt, hero: true },
    2: { name: '技能', page: OtherRolePop_jn, hero: true },
    3: { name: '特戒', page: OtherRoleFashion2, hero: true },
  };

  protected override onRadioSelected(tab: number): void {
    super.onRadioSelected(tab);
    this.tellName();
  }
  /** The first change asks for the other side; until that is there the page and the switch stay as they are. */
  protected override onRadioTouchHandler(role: number): void {
    const uid = this.opd.data as Long | undefined;
    if (!this.needRqeMsg || !uid) {
      this.turnTo(role);
      return;
    }
    this.needRqeMsg = false;
    if (this.btnRadioGrp) this.btnRadioGrp.touchChildren = false;
    gd.chat.sendGetPlayerInfo(uid, E_LookOtherPlayer_From.OtherPop_Radio, role);
  }
  /** The other side is there. */
  updatePageUI(): void {
    if (!this.btnRadioGrp) return;
    this.btnRadioGrp.touchChildren = true;
    this.turnTo(this.btnRadioGrp.selectedValue);
  }
  private turnTo(role: number): void {
    if (this.recordOf(role)) super.onRadioTouchHandler(role);
    else {
      ncm.err('对方未激活英雄');
      if (this.btnRadioGrp) this.btnRadioGrp.selectedValue = this.heroType;
    }
    this.tellName();
  }
  /** Whether the own player has a hero does not matter here. */
  protected override get hasHero(): boolean {
    return true;
  }
  private recordOf(role: number) {
    return byRole(role, gd.player.otherPlayer, gd.hero.otherHero);
  }
  private tellName(): void {
    this.txt_name.text = this.recordOf(this.heroType)?.name;
  }
  protected override closed(): void {
    super.closed();
    gd.player.otherPlayer = undefined;
    gd.hero.otherHero = undefined;
  }
}
