// A gift box: the player chooses one reward of its list, for as many boxes as she opens.
import { quantity } from '../../controls/Quantity.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { button, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { GiftBagItemRender } from './GiftBagItemRender.ts';
import { prizesOf } from './prizes.ts';

const WIDTH = 564;
export const GiftBagPopSkin = popSkin(
  { title: '礼包', width: WIDTH, height: 440 },
  {
    txt_tip: label('选择一件想要的奖励', { y: 56, width: WIDTH, align: 'center', color: 'quiet' }),
    scro: scroller(
      { x: 24, y: 88, width: WIDTH - 48, height: 244 },
      { list_items: list(GiftBagItemRender, { columns: 4, gap: 10, virtual: false }) },
    ),
    txt_count: label('开启数量', { x: 74, y: 350 }),
    count: quantity({ x: 152, y: 344 }),
    btn_get: button('领 取', { x: (WIDTH - 150) / 2, y: 388, width: 150, height: 40 }),
  },
);
export class GiftBagPop extends skinned(PopUpBase, GiftBagPopSkin) {
  /** Boxes owned. */
  Maxnum = 0;

  private get box(): number {
    return Number((this.opd.data as readonly unknown[])[0]);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_get.on(TP, () => this.open());
  }
  protected override refr(): void {
    super.refr();
    this.txt_title.text = cm.item[this.box]?.[ItemCol.name];
    this.list_items.items = prizesOf(this.box);
    this.list_items.selectedIndex = -1;
    this.Maxnum = Math.max(0, gd.bag.getCount(this.box, { merge: true }));
    this.count.max = Math.max(1, this.Maxnum);
    this.count.value = 1;
  }
  private open(): void {
    const chosen = this.list_items.selectedItem;
    if (!chosen) {
      ncm.err('请选择想要的奖励');
      return;
    }
    net.BagModel.ins().use(this.count.value, this.box, Long.Zero, chosen.itemId);
    this.closeUI();
  }
}
