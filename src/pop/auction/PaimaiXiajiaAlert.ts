// Takes an own listing back.
import type { Note } from '../../data/notifications.ts';
import type { myPutonProduct } from '../../data/PaimaiData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { gridOf, productCell, productName } from './ProductCell.ts';

const caption = (text: string, y: number) => label(text, { x: 60, y, width: 100, align: 'right', color: 'quiet' });
const PaimaiXiajiaAlertSkin = popSkin(
  { title: '下 架', width: 420, height: 300 },
  {
    cell: productCell({ x: 60, y: 64 }),
    txt_name: label('', { x: 136, y: 82, width: 260, size: 18 }),
    cap0: caption('当前价', 144),
    img_now: image('', { x: 172, y: 144, width: 20, height: 20 }),
    txt_now: label('', { x: 198, y: 144 }),
    cap1: caption('一口价', 176),
    img_once: image('', { x: 172, y: 176, width: 20, height: 20 }),
    txt_once: label('', { x: 198, y: 176 }),
    txt_desc: label('', { y: 210, width: 420, align: 'center', size: 14, color: 'quiet' }),
    btn_cancel: button('取 消', { x: 66, y: 244, width: 128 }),
    btn_sure: button('下 架', { main: true, free: true, x: 226, y: 244, width: 128 }),
  },
);
export class PaimaiXiajiaAlert extends skinned(PopUpBase, PaimaiXiajiaAlertSkin) {
  protected override modal = true;

  /** As it stands now: somebody may bid meanwhile. */
  private get info() {
    const { info } = this.opd.data as myPutonProduct;
    return gd.paimai.myPutonListData?.find((one) => one.info.productId.equals(info.productId))?.info ?? info;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_cancel.on(TP, () => this.closeUI());
    this.btn_sure.on(TP, () => {
      net.BourseModel.ins().takeDown(this.info.productId);
      this.closeUI();
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.paimai);
    this.draw();
  }
  override update(id: Note): void {
    if (id !== 'auctionGoods') return;
    if (gd.paimai.isOwn(this.info)) this.draw();
    // Somebody has bought it.
    else this.closeUI();
  }
  private draw(): void {
    const { info } = this;
    this.cell.data = gridOf(info);
    assign(this.txt_name, productName(info));
    this.img_now.source = this.img_once.source = CommonUtils.getMoneyIcon(gd.paimai.coinOf(info));
    this.txt_now.text = info.curBiddingPrice;
    this.txt_once.text = gd.paimai.onceOf(info) || '未设置';
    this.btn_sure.enabled = !info.maxBidderName;
    this.txt_desc.text = info.maxBidderName ? `${info.maxBidderName}已出价，无法下架` : '下架后物品返回背包';
  }
}
