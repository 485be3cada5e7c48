// What was won in the treasure hunt lies here until it is taken into the bag or recycled.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { dropDown } from '../../controls/DropDown.ts';
import type { ItemGridData } from '../../data/items/GridData.ts';
import type { Note } from '../../data/notifications.ts';
import { SettingId } from '../../data/settings.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net, uim } from '../../globals.ts';
import { button, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';

const TAKE_OUT = 4;
/** The tier up to which is recycled: a setting that counts from here. */
const [TIER_0, TIERS] = [12, 4];
/** The list sorts taps out itself. */
const FROM = 10;

const XunBaoPopNewWarehouse3Skin = skin(
  { width: 720, height: 418 },
  {
    scro: scroller({ width: 720, height: 364 }, { list_item: list(BagEquipRender, { columns: 10, gap: 13, empty: '仓库是空的' }) }),
    txt_lv: label('', { x: 4, y: 388 }),
    txt_tip: label('点击物品取出', { x: 270, y: 388, size: 14, color: 'quiet' }),
    btn_recycle: button('回 收', { x: 440, y: 378, width: 130 }),
    btn_takeAll: button('全部取出', { main: true, x: 586, y: 378, width: 130 }),
    tier: dropDown({ x: 120, y: 380, width: 100 }),
  },
);
export class XunBaoPopNewWarehouse3 extends skinned(UIBase, XunBaoPopNewWarehouse3Skin) {
  /** Which store it is, and what tells that it has changed. */
  protected readonly kind: number = 4;
  protected readonly changed: Note = 'secretStore';
  protected get stored(): ItemGridData[] {
    return gd.xunbao.warehouses;
  }
  private get level(): number {
    return Math.max(1, gd.setting.xunbaoCKLv - TIER_0);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.list_item.itemTap.on((item) => {
      if (!item?.lid || !item.itemId) return;
      const { itemId, lid, count = 1 } = item;
      if (count > 1) uim.show(UIType.itemQuantity, new UIData(TAKE_OUT, [itemId, lid, -1, count]));
      else net.HuntModel.ins().takeOut(2, lid, itemId, count, 0);
    });
    this.tier.options = Array.from({ length: TIERS }, (_, i) => ({ name: `${i + 1}阶`, value: i + 1 }));
    this.tier.change.on((tier) => net.RoleModel.ins().keepSetting(SettingId.huntTier, false, false, TIER_0 + tier, -1));
    this.btn_recycle.on(TP, () => net.HuntModel.ins().recycle(this.kind, this.level));
    this.btn_takeAll.on(TP, () => net.HuntModel.ins().takeAll(this.kind));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xunbao, gd.player);
    this.showItemList();
    this.showHsLv();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === this.changed) this.showItemList();
    if (id === 'setting' && (payload as { key?: number } | undefined)?.key === SettingId.huntTier) this.showHsLv();
  }
  private showItemList(): void {
    const { stored } = this;
    this.list_item.items = stored.map((item) => assign(item, { from: FROM }));
    this.btn_takeAll.enabled = this.btn_recycle.enabled = stored.length > 0;
  }
  private showHsLv(): void {
    this.tier.value = this.level;
    this.txt_lv.text = `${this.level}阶及以下`;
  }
}
