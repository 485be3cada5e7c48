// The character window: the player or the hero, page by page. It stands beside the bag.
import type { Note } from '../../data/notifications.ts';
import { gd, mStage } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIData } from '../../ui/UIData.ts';
import { RolePopSkin } from './RolePop.skin.ts';
import { RolePop_jn, skillsGrow } from './RolePop_jn.ts';
import { RolePop_role } from './RolePop_role.ts';
import { RolePop_zb } from './RolePop_zb.ts';
import { RolePop_zt } from './RolePop_zt.ts';
import { RolePopFashion } from './RolePopFashion.ts';

export const RolePopRadio = { zb: 0, zt: 1, role: 2, jn: 3, fashion: 4 } as const;
export class RolePop extends skinned(PopCommon, RolePopSkin) {
  static readonly traits = { besideScene: true, closedInTrial: true } as const;
  protected override tabs: Record<number, Tab> = {
    [RolePopRadio.zb]: { name: '装备', page: RolePop_zb, hero: true },
    [RolePopRadio.zt]: { name: '状态', page: RolePop_zt, hero: true },
    [RolePopRadio.role]: { name: '属性', page: RolePop_role, hero: true },
    [RolePopRadio.jn]: { name: '技能', page: RolePop_jn, hero: true, hint: () => skillsGrow(1) || skillsGrow(2), roleHint: skillsGrow },
    [RolePopRadio.fashion]: { name: '特戒', page: RolePopFashion, hero: true },
  };
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'characterTab') this.show(new UIData(undefined, payload, this.heroType));
  }
  protected override onRadioSelected(tab: number): void {
    super.onRadioSelected(tab);
    this.tellName();
  }
  protected override onRadioTouchHandler(role: number): void {
    super.onRadioTouchHandler(role);
    this.tellName();
  }
  private tellName(): void {
    const { roleName } = gd.player;
    this.txt_name.text = this.heroType === 1 ? roleName : `英雄(${roleName})`;
  }
  override onResize(): void {
    this.position.set(mStage.safeLeft + 48, Math.max(40, gameVars.menuBtnBottom ? gameVars.menuBtnBottom + 10 : 0));
  }
}
