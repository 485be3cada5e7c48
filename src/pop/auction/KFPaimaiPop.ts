// The auction that all servers share: each bid adds one of three steps.
import type { Note } from '../../data/notifications.ts';
import { AuctionParam, PaimaiRadio, type Product } from '../../data/PaimaiData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { gridOf, productCell } from './ProductCell.ts';

const [GOOD, BAD, PLAIN, LINK] = [50, 49, 46, 57];
const DAY = 86_400;
/** Milliseconds. */
const ENDLESS = 300 * 86_400_000;
/** What all bids are paid with. */
const COIN = '灵符';
/** The list that shows the cell. */
const FROM = 34;

const SIZE = { width: 412, height: 152 };
const step = (x: number) => button('', { x, y: 112, width: 92, height: 30 });
const KFPaimaiPopRenderSkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  cell: productCell({ x: 15, y: 35 }),
  img_has: image('auction_joined', { x: -2, y: -2, width: 52, height: 22 }),
  txt_name: label('', { x: 92, y: 10, width: 300, size: 17 }),
  txt_start: label('', { x: 92, y: 36, size: 14, color: 'quiet' }),
  txt_now: label('', { x: 226, y: 36, size: 14 }),
  txt_who: label('', { x: 92, y: 60, width: 300, size: 14 }),
  txt_time: label('', { x: 92, y: 84, width: 300, size: 14 }),
  txt_add0: step(92),
  txt_add1: step(192),
  txt_add2: step(292),
});
class KFPaimaiPopRender extends skinned(Renderer<Product>, KFPaimaiPopRenderSkin) {
  private readonly left = new Countdown(this, () => this.toUpdateTime());

  protected override createChildren(): void {
    super.createChildren();
    for (const [at, button] of [this.txt_add0, this.txt_add1, this.txt_add2].entries())
      button.on(TP, () => this.onAdd(this.steps[at] ?? 0));
  }
  private get steps(): number[] {
    return splitNum(cm.kfpaima[this.data.bourseSystemCfgId]?.add, '#');
  }
  private get start(): number {
    const { itemBean, joinType } = this.data;
    return gd.paimai.getItemPaimaiparam(itemBean?.itemId ?? 0, joinType)?.[AuctionParam.price] ?? 0;
  }
  /** The last bid, or where the first one begins. */
  private get price(): number {
    return this.data.maxBidderName ? this.data.curBiddingPrice : this.start;
  }
  protected override dataChanged(): void {
    const { itemBean, maxBidderName, maxBidderSid, hasjoin } = this.data;
    const item = cm.item[itemBean?.itemId ?? 0];
    this.cell.data = gridOf(this.data, FROM);
    this.img_has.visible = !!hasjoin;
    this.txt_name.text = item?.[ItemCol.secondName] ?? item?.[ItemCol.name] ?? '';
    this.txt_name.color = Html.ofQuality(item?.[ItemCol.quality]);
    this.txt_start.text = `起拍价：${this.start}${COIN}`;
    this.txt_now.markup = `当前价：${Html.str(this.price, Logic.getCol(GOOD))}${COIN}`;
    const who = maxBidderName ? { text: `s${maxBidderSid}·${maxBidderName}` } : { text: '无' };
    this.txt_who.text = `竞拍人：${who.text}`;
    this.txt_who.color = Logic.getCol(GOOD);
    for (const [at, button] of [this.txt_add0, this.txt_add1, this.txt_add2].entries()) {
      button.label = `+${this.steps[at] ?? 0}`;
      button.color = Logic.getCol(LINK);
    }
    this.left.until(gd.paimai.timesOf(this.data).ends);
  }
  private toUpdateTime(): void {
    const { opens, ends, protect } = gd.paimai.timesOf(this.data);
    const now = DateUtil.serverNow() / 1000;
    const left = Math.ceil(ends - now);
    const open = now >= opens && left > 0;
    const time = left > DAY ? DateUtil.getLeftTimeStr2(left, 1) : DateUtil.getTimeStrHMS(left);
    this.txt_time.text = now < opens ? '该商品处于准备时间' : open ? `竞拍倒计时：${time}` : '竞拍结束';
    this.txt_time.color = Logic.getCol(open && left > protect ? GOOD : BAD);
    for (const button of [this.txt_add0, this.txt_add1, this.txt_add2]) button.enabled = open;
  }
  private onAdd(more: number): void {
    const { productId } = this.data;
    const price = this.price + more;
    const bid = () => net.BourseModel.ins().bid(true, productId, price);
    askOnce({ ask: QuestionId.bid, flag: [gd.paimai, 'kfTips'] }, bid, price);
  }
}

const KFPaimaiPopSkin = popSkin(
  { title: '跨服拍卖' },
  {
    txt_desc: label('', { x: 20, y: 54, width: 460, height: 44, size: 14, color: 'quiet', valign: 'middle' }),
    txt_time: label('', { x: 480, y: 54, width: 190, align: 'center', size: 15 }),
    btn_desc: button('规 则', { x: 676, y: 58, width: 84 }),
    btn_refresh: button('刷 新', { x: 770, y: 58, width: 90 }),
    s1: scroller(
      { x: 20, y: 104, width: 840, height: 408 },
      { list_item: list(KFPaimaiPopRender, { columns: 2, gap: 12, empty: '暂无拍卖商品' }) },
    ),
  },
);
export class KFPaimaiPop extends skinned(PopUpBase, KFPaimaiPopSkin) {
  static readonly traits = { closedInTrial: true } as const;
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.markup = `${Html.str('活动倒计时：', Logic.getCol(PLAIN))}<br>${DateUtil.getLeftTimeStr3(seconds)}`;
  });

  protected override myCreated(): void {
    super.myCreated();
    this.btn_refresh.on(TP, () => this.ask());
    this.btn_desc.on(TP, () => showRules(TextId.auction));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.paimai);
    if (uim.getUI(UIType.auction)) uim.hide(UIType.auction);
    this.txt_desc.markup = Lang.getId(TextId.auctionHeading);
    this.ask();
    const [, end = 0] = gd.paimai.sharedTimes;
    // One that goes on for ever has nothing to count down.
    if (end * 1000 < DateUtil.serverNow() + ENDLESS) this.left.until(end);
  }
  override update(id: Note): void {
    if (id === 'auctionGoods') this.showInfor();
  }
  private ask(): void {
    net.BourseModel.ins().askList(PaimaiRadio.KFP, 0, 0);
    this.s1.scrollV = 0;
  }
  private showInfor(): void {
    const { openDay } = gd.serv;
    const offered = (gd.paimai.paimaiListData ?? []).filter(({ bourseSystemCfgId }) => {
      const row = cm.kfpaima[bourseSystemCfgId];
      return row && row.startday <= openDay && openDay <= row.overday;
    });
    const order = (one: Product) => one.bourseSystemCfgId - (one.hasjoin ? 1e9 : 0);
    this.list_item.items = offered.sort((a, b) => order(a) - order(b));
  }
  protected override closed(): void {
    net.BourseModel.ins().closeList();
  }
}
