// Something on offer: its time, its prices, and the buttons to bid, to buy and to follow it.
import { PaimaiData, type Product } from '../../data/PaimaiData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, checkBox, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { gridOf, productCell, productName } from './ProductCell.ts';

export const ROW_WIDTH = 740;
const SIZE = { width: ROW_WIDTH, height: 76 };
const middle = { height: 76, valign: 'middle' } as const;
const PaimaiWorldRenderSkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  cell: productCell({ x: 8, y: 8 }),
  txt_name: label('', { x: 78, y: 14, width: 160, height: 24 }),
  txt_state: label('', { x: 78, y: 42, size: 14, color: 'quiet' }),
  txt_time: label('', { x: 236, width: 110, align: 'center', size: 15, ...middle }),
  img_now: image('', { x: 350, y: 28, width: 20, height: 20 }),
  txt_now: label('', { x: 374, ...middle }),
  img_once: image('', { x: 450, y: 28, width: 20, height: 20 }),
  txt_once: label('', { x: 474, ...middle }),
  btn_up: button('竞 拍', { x: 548, y: 21, width: 72, height: 34 }),
  btn_once: button('一口价', { x: 626, y: 21, width: 72, height: 34 }),
  btn_follow: checkBox('', { x: 706, y: 26, up: 'follow', down: 'follow-on' }),
});

export class PaimaiWorldRender extends skinned(Renderer<Product>, PaimaiWorldRenderSkin) {
  private readonly left = new Countdown(this, () => this.showTime());

  protected override createChildren(): void {
    super.createChildren();
    const open = (type: number) => () => uim.show(UIType.bid, new UIData(this.data, type));
    this.btn_up.on(TP, open(PaimaiData.BUY_TYPE_1));
    this.btn_once.on(TP, open(PaimaiData.BUY_TYPE_2));
    this.btn_follow.change.on((on) => net.BourseModel.ins().follow(this.data.productId, on));
  }
  protected override dataChanged(): void {
    const { data: product } = this;
    const once = gd.paimai.onceOf(product);
    const icon = CommonUtils.getMoneyIcon(gd.paimai.coinOf(product));
    this.cell.data = gridOf(product);
    assign(this.txt_name, productName(product));
    const own = product.maxBidder.equals(gd.player.uid);
    const nobody = gd.paimai.isOwn(product) ? '您的商品' : '暂无人出价';
    this.txt_state.text = own
      ? '您的出价最高'
      : product.hasjoin
        ? '您的出价已被超过'
        : product.maxBidderName
          ? `最高：${product.maxBidderName}`
          : nobody;
    this.txt_state.color = own ? 'good' : product.hasjoin ? 'bad' : 'quiet';
    this.img_now.source = icon;
    this.txt_now.text = product.curBiddingPrice;
    this.img_once.source = once ? icon : '';
    this.txt_once.text = once || '—';
    this.btn_follow.selected = product.followed;
    this.left.until(gd.paimai.timesOf(product).ends);
  }
  private showTime(): void {
    const { opens, ends, protect } = gd.paimai.timesOf(this.data);
    const now = DateUtil.serverNow() / 1000;
    const left = Math.ceil(ends - now);
    const open = now >= opens && left > 0;
    this.txt_time.text = now < opens ? '准备中' : open ? DateUtil.getTimeStrHMS(left) : '竞拍结束';
    this.txt_time.color = open && left > protect ? 'good' : 'bad';
    this.btn_up.enabled = open && !gd.paimai.isOwn(this.data);
    this.btn_once.enabled = this.btn_up.enabled && gd.paimai.onceOf(this.data) > 0;
  }
}
