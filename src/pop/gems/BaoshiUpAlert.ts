// A gem in its socket grows by a level.
import { itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

const column = (x: number) => ({ x, width: 180, align: 'center' }) as const;
const BaoshiUpAlertSkin = popSkin(
  { title: '灵石提升', width: 460, height: 340 },
  {
    now: itemCell({ x: 96, y: 64 }),
    img_arrow: image('img_jiantou', { x: 214, y: 78, width: 32, height: 32 }),
    next: itemCell({ x: 304, y: 64 }),
    txt_now: label('', { ...column(36), y: 132 }),
    txt_next: label('', { ...column(244), y: 132 }),
    txt_attr: label('', { x: 52, y: 164, width: 170, lineHeight: 24 }),
    txt_attr1: label('', { x: 260, y: 164, width: 170, lineHeight: 24 }),
    btn_up: button('提 升', { x: 155, y: 284, width: 150 }),
  },
);
export class BaoshiUpAlert extends skinned(PopUpBase, BaoshiUpAlertSkin) {
  private get place(): [slot: number, socket: number, role: number] {
    return [this.opd.num(1), this.opd.num(2), this.opd.num(3) || 1];
  }
  /** It may have grown since the window was opened. */
  private get gem(): number {
    const [slot, socket, role] = this.place;
    return byRole(role, gd.baoshi.wearedObj, gd.baoshi.weardheroObj)[slot]?.[socket]?.jewelryId ?? this.opd.num(0);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_up.on(TP, () => {
      const [slot, socket, role] = this.place;
      net.JewelryinlayModel.ins().raiseInPlace(role, socket, slot);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.baoshi, gd.bag);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'gems' || id === 'bag') this.draw();
  }
  private draw(): void {
    const row = cm.upgrade[this.gem];
    const [next = 0] = splitNum(row?.product, '#');
    const isHero = this.place[2] === 2;
    const attributes = (id: number) => cm.item[id]?.[ItemCol.attributes];
    this.now.data = GridFactory.createItemGridVo(this.gem, undefined, 1);
    this.next.data = next ? GridFactory.createItemGridVo(next, undefined, 1) : { isNull: true };
    assign(this.txt_now, itemName(this.gem));
    assign(this.txt_next, next ? itemName(next) : { text: '已满级' });
    this.txt_attr.markup = CommonUtils.getAttr(attributes(this.gem), { isHero });
    this.txt_attr1.markup = CommonUtils.getAttr(attributes(next), { isCur: false, isHero });
    this.addUseConsumption(row && { cost: row.cost }, 156, 250);
    this.btn_up.enabled = !!next;
    this.updateHint(this.btn_up, !!row && Logic.checkCostItems(row.cost));
  }
}
