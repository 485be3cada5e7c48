// The beast-taming manual: active once and for all when its pages are there.
import { itemCell } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';

const SIZE = { width: 360, height: 380 };
const YuShouPuPopSkin = popSkin(
  { title: '驭兽谱', ...SIZE },
  {
    img_border: image('bg_qirifs_04', { x: 130, y: 62, width: 100, height: 100 }),
    cell: itemCell({ x: 150, y: 82 }),
    txt_attr: label('', { y: 180, size: 16, lineHeight: 24 }),
    txt_cost: label('', { y: 296, width: SIZE.width, align: 'center', size: 15 }),
    btn: button('', { main: true, x: 110, y: 324, width: 140, height: 42 }),
  },
);
export class YuShouPuPop extends skinned(PopUpBase, YuShouPuPopSkin) {
  private get cost() {
    const [itemId = 0, needed = 0] = pairs(cm.yushoupu[1]?.cost)[0] ?? [];
    return { itemId, needed, owned: gd.bag.getCount(itemId, { merge: true }) };
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn.on(TP, () => this.activate());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag, gd.yabiao);
    this.showData();
  }
  override update(id: Note): void {
    if (id === 'bag' || id === 'escortManual') this.showData();
  }
  private showData(): void {
    const { isYspActive: active } = gd.yabiao;
    const { itemId, needed, owned } = this.cost;
    const enough = owned >= needed;
    this.img_border.source = active ? 'bg_qirifs_05' : 'bg_qirifs_04';
    this.cell.data = { itemId, count: 1 };
    this.txt_attr.markup = CommonUtils.getAttr(cm.yushoupu[1]?.attribute);
    this.txt_attr.x = (SIZE.width - this.txt_attr.textWidth) >> 1;
    this.txt_cost.visible = !active;
    const count = Html.met(`${owned}/${needed}`, enough);
    this.txt_cost.markup = `消耗${Logic.priceName(itemId)}:${count}`;
    this.btn.enabled = !active;
    this.btn.label = active ? '已激活' : enough ? '可激活' : '未激活';
    // Grey, but a tap still tells how to get what is missing.
    this.btn.filters = active || enough ? null : [grey()];
    this.updateHint(this.btn, !active && enough, -6, 4);
  }
  private activate(): void {
    const { itemId, needed, owned } = this.cost;
    if (gd.yabiao.isYspActive) return;
    if (owned >= needed) net.YushoupuModel.ins().activate();
    else gd.bag.showLack(itemId);
  }
}
