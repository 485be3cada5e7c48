// The auction house: its lists, for auctions or for consigned things.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, uim } from '../../globals.ts';
import { button, group, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { MoneyBar } from '../../ui/MoneyBar.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { PaimaiMyPutOnPop } from './PaimaiMyPutOnPop.ts';
import { PaimaiRecordPop } from './PaimaiRecordPop.ts';
import { Followed, GuildOffers, OwnBids, PaimaiWorldPop } from './PaimaiWorldPop.ts';

const PaimaiSkin = skin(
  { width: 848, height: 460 },
  { group_page: group({ y: 42 }, {}), btn_kf: button('跨服拍卖', { x: 740, width: 108, height: 34 }) },
);
export class Paimai extends skinned(TabCommon, PaimaiSkin) {
  protected override tabs: Record<number, Tab> = {
    0: { name: '全服', page: PaimaiWorldPop },
    1: { name: '行会', page: GuildOffers, hint: () => gd.paimai.paimaiUnionHit },
    2: { name: '我的竞拍', page: OwnBids },
    3: { name: '关注', page: Followed },
    4: { name: '上架', page: PaimaiMyPutOnPop },
    5: { name: '记录', page: PaimaiRecordPop },
  };
  protected override setLabelTitle(): void {}
  protected override myCreated(): void {
    super.myCreated();
    this.btn_kf.on(TP, () => uim.show(UIType.sharedAuction));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.paimai);
    gd.paimai.checkKFPaimai();
    this.btn_kf.visible = gd.paimai.open_kf;
  }
  override update(id: Note): void {
    if (id === 'guildAuction') this.updaRedHint();
  }
}

export class PaimaiPop extends PopCommon {
  static override readonly traits = { closedInTrial: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '拍卖', page: Paimai }, 1: { name: '寄售', page: Paimai } };

  protected override myCreated(): void {
    super.myCreated();
    // The other layout has it on every title.
    if (!Capability.mobileUI) this.addChild(new MoneyBar()).show();
    if (uim.getUI(UIType.blackMarket)) uim.hide(UIType.blackMarket);
  }
  /** What it shows under a tab: 0 auctions, 1 consigned things. */
  protected modeOf(tab: number): number {
    return tab;
  }
  protected override onRadioSelected(tab: number): void {
    gd.paimai.paimaiOrJishou = this.modeOf(tab);
    super.onRadioSelected(tab);
  }
}
export class JishouPop extends PaimaiPop {
  protected override tabs: Record<number, Tab> = { 0: { name: '寄售', page: Paimai } };
  protected override modeOf(): number {
    return 1;
  }
}
