// Bids on something, by steps or with a price of one's own, or buys it at once.
import type { Note } from '../../data/notifications.ts';
import { AuctionParam, PaimaiData, type Product } from '../../data/PaimaiData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net } from '../../globals.ts';
import { button, group, image, input, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { gridOf, productCell, productName } from './ProductCell.ts';

const [ENOUGH, SHORT] = [46, 49];

const caption = (text: string, y: number) => label(text, { x: 60, y, width: 100, align: 'right', color: 'quiet' });
const coin = (y: number) => image('', { x: 172, y, width: 20, height: 20 });
const amount = (y: number) => label('', { x: 198, y });
const PaimaiJingPaiAlertSkin = popSkin(
  { title: '竞 拍', width: 440, height: 352 },
  {
    cell: productCell({ x: 60, y: 64 }),
    txt_name: label('', { x: 136, y: 68, width: 270, size: 18 }),
    txt_has: label('', { x: 136, y: 98, size: 14 }),
    gro_bid: group(
      { y: 146 },
      {
        cap0: caption('当前价', 0),
        img_now: coin(0),
        txt_now: amount(0),
        cap1: caption('加价', 34),
        img_step: coin(34),
        txt_step: amount(34),
        cap2: caption('合计', 68),
        img_bid: coin(68),
        txt_bid: amount(68),
      },
    ),
    gro_free: group(
      { y: 156 },
      {
        cap3: caption('当前竞价', 0),
        img_top: coin(0),
        txt_top: amount(0),
        cap4: caption('我的出价', 44),
        img_jp: image('', { x: 172, y: 44, width: 20, height: 20, touchEnabled: true }),
        txt_input: input({ x: 198, y: 36, width: 140, height: 36, keys: 'numeric', limit: 8 }),
      },
    ),
    gro_once: group(
      { y: 176 },
      {
        cap5: caption('一口价', 0),
        img_once: coin(0),
        txt_once: amount(0),
        txt_paid: label('', { x: 290, size: 14, color: 'quiet' }),
      },
    ),
    cap6: caption('拥有', 252),
    img_own: coin(252),
    txt_own: amount(252),
    btn_cancel: button('取 消', { x: 76, y: 296, width: 128 }),
    btn_sure: button('确 定', { main: true, x: 236, y: 296, width: 128 }),
  },
);

/** Opens with the product, and with `BUY_TYPE_1` or `BUY_TYPE_2`. */
export class PaimaiJingPaiAlert extends skinned(PopUpBase, PaimaiJingPaiAlertSkin) {
  protected override modal = true;

  private get product(): Product | undefined {
    const opened = this.opd.data as Product | undefined;
    // Others may have bid since.
    return gd.paimai.paimaiListData?.find(({ productId }) => opened?.productId.equals(productId)) ?? opened;
  }
  private get params(): number[] {
    return gd.paimai.getItemPaimaiparam(this.product?.itemBean?.itemId ?? 0, this.product?.joinType) ?? [];
  }
  private get isOnce(): boolean {
    return this.opd.num(0) === PaimaiData.BUY_TYPE_2;
  }
  private get isFree(): boolean {
    return !this.isOnce && !!this.params[AuctionParam.free];
  }
  private get step(): number {
    return this.product?.bidderList.length ? (this.params[AuctionParam.step] ?? 0) : 0;
  }
  /** By steps, or at once: the player's own bid counts towards the price. */
  private get total(): number {
    const { product, paid } = this;
    if (!product) return 0;
    const now = product.curBiddingPrice || (this.params[AuctionParam.price] ?? 0);
    if (!this.isOnce) return now + this.step;
    return gd.paimai.onceOf(product) - paid;
  }
  /** The highest bid, when it is the player's. */
  private get paid(): number {
    const { product } = this;
    return product?.maxBidder.equals(gd.player.uid) ? product.curBiddingPrice : 0;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_cancel.on(TP, () => this.closeUI());
    this.btn_sure.on(TP, () => this.confirm());
    this.img_jp.on(TP, () => this.txt_input.focus());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.paimai, gd.bag);
    this.txt_input.text = String((this.product?.curBiddingPrice ?? 0) + 1);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'auctionGoods' || id === 'currencies') this.draw();
  }
  private draw(): void {
    const { product, params, isOnce, isFree, total } = this;
    const known = params.length > 0;
    this.txt_title.text = isOnce ? '一口价' : '竞 拍';
    this.gro_bid.visible = known && !isOnce && !isFree;
    this.gro_free.visible = known && isFree;
    this.gro_once.visible = known && isOnce;
    if (!product) return;
    const itemId = product.itemBean?.itemId ?? 0;
    const money = gd.paimai.coinOf(product);
    this.cell.data = gridOf(product);
    assign(this.txt_name, productName(product));
    this.txt_has.markup = Html.str(`（已拥有${gd.bag.itemCount[itemId] ?? 0}个）`, Logic.getCol(ENOUGH));
    const icons = [this.img_now, this.img_step, this.img_bid, this.img_top, this.img_jp, this.img_once, this.img_own];
    for (const icon of icons) icon.source = CommonUtils.getMoneyIcon(money);
    this.txt_now.text = this.txt_top.text = product.curBiddingPrice || (params[AuctionParam.price] ?? 0);
    this.txt_step.text = this.step;
    this.txt_bid.text = this.txt_once.text = total;
    this.txt_paid.text = this.paid ? `已出价${this.paid}` : '';
    const own = gd.bag.getCount(money);
    const enough = own >= total;
    this.txt_own.text = own;
    this.txt_bid.color = Logic.getCol(enough ? ENOUGH : SHORT);
    this.txt_once.color = enough ? 'plain' : Logic.getCol(SHORT);
  }
  private confirm(): void {
    const { product, isFree } = this;
    if (!product) return;
    if (isFree) this.bidFreely(product);
    else if (this.params.length) this.pay(product);
    else this.closeUI();
  }
  private bidFreely(product: Product): void {
    const price = Math.trunc(Number(this.txt_input.text));
    const { curBiddingPrice, banPrice, productId } = product;
    if (!(price > curBiddingPrice)) ncm.err('出价金额必须大于当前竞价');
    else if (banPrice && price >= banPrice)
      alertDlgManager.showAlertById(
        QuestionId.buyAtOnce,
        (answer) => {
          if (answer !== 'AGREE') return;
          net.BourseModel.ins().buyOut(productId, 1);
          this.closeUI();
        },
        [banPrice - this.paid, cm.item[gd.paimai.coinOf(product)]?.[ItemCol.name] ?? ''],
      );
    else {
      net.BourseModel.ins().bid(false, productId, price);
      this.closeUI();
    }
  }
  private pay(product: Product): void {
    const money = gd.paimai.coinOf(product);
    if (gd.bag.getCount(money) < this.total) ncm.err(`${cm.item[money]?.[ItemCol.name] ?? ''}不足`);
    else if (this.isOnce) net.BourseModel.ins().buyOut(product.productId, 1);
    else net.BourseModel.ins().bid(false, product.productId, this.total);
    this.closeUI();
  }
}
