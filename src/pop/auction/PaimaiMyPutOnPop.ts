// The player's own listings, and the bag to list more from.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { purse } from '../../controls/purse.ts';
import type { GridData } from '../../data/items/GridData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { isKept } from '../../data/items/recycle.ts';
import type { Note } from '../../data/notifications.ts';
import { type myPutonProduct, PaimaiRadio } from '../../data/PaimaiData.ts';
import { assign } from '../../engine/assign.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { gridOf, productCell, productName } from './ProductCell.ts';

/** The list sorts taps out itself. */
const FROM = 33;
const CHARM = 2;

const SIZE = { width: 400, height: 76 };
const PaimaiMyPutOnRenderSkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  cell: productCell({ x: 8, y: 8 }),
  txt_name: label('', { x: 78, y: 14, width: 180, height: 24 }),
  txt_bidder: label('', { x: 78, y: 42, size: 14, color: 'quiet' }),
  img_now: image('', { x: 276, y: 16, width: 20, height: 20 }),
  txt_now: label('', { x: 300, y: 15 }),
  txt_time: label('', { x: 276, y: 42, size: 14 }),
});
class PaimaiMyPutOnRender extends skinned(Renderer<myPutonProduct>, PaimaiMyPutOnRenderSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = seconds ? DateUtil.getTimeStrHMS(seconds) : '竞拍结束';
  });
  protected override dataChanged(): void {
    const { info } = this.data;
    this.cell.data = gridOf(info);
    assign(this.txt_name, productName(info));
    this.txt_bidder.text = info.maxBidderName ? `竞拍人：${info.maxBidderName}` : '暂无人出价';
    this.img_now.source = CommonUtils.getMoneyIcon(gd.paimai.coinOf(info));
    this.txt_now.text = info.curBiddingPrice;
    this.left.until(gd.paimai.timesOf(info).ends);
  }
}

const PaimaiMyPutOnSkin = skin(
  { width: 848, height: 418 },
  {
    txt_own: label('我的上架', { x: 4, y: 4, color: 'heading' }),
    scro0: scroller({ y: 36, width: 400, height: 382 }, { list_own: list(PaimaiMyPutOnRender, { gap: 6, empty: '还没有上架的商品' }) }),
    txt_bag: label('点击物品上架', { x: 420, y: 4, color: 'heading' }),
    purse: purse({ x: 708, y: 0 }),
    scro1: scroller(
      { x: 416, y: 36, width: 432, height: 382 },
      { itemArr: list(BagEquipRender, { columns: 6, gap: 11, empty: '背包是空的' }) },
    ),
  },
);
export class PaimaiMyPutOnPop extends skinned(UIBase, PaimaiMyPutOnSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.itemArr.itemTap.on((item) => this.pick(item as GridData));
    this.list_own.itemTap.on((entry) => uim.show(UIType.takeOffSale, new UIData(entry)));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.paimai, gd.bag);
    gd.paimai.selectTab = PaimaiRadio.MyPuton;
    net.BourseModel.ins().askList(PaimaiRadio.MyPuton, 0, 0);
    this.initItemList();
    this.purse.items = [CHARM];
  }
  override update(id: Note): void {
    if (id === 'auctionGoods') this.list_own.items = this.listings;
    if (id === 'bag') this.initItemList();
    if (id === 'currencies') this.purse.items = [CHARM];
  }
  private get listings(): myPutonProduct[] {
    const { myPutonListData = [], paimaiOrJishou } = gd.paimai;
    return myPutonListData.filter(({ info }) => gd.paimai.isForConsignment(info.itemBean?.itemId ?? 0) === !!paimaiOrJishou);
  }
  /** First what nobody misses, then what is improved or better than what is worn, at last what can't be listed. */
  private initItemList(): void {
    const cells = Object.values(gd.bag.bagDic).flatMap((record) => {
      const cell = cm.item[record.itemId] && record.count > 0 && GridFactory.getEquipGrid(record, FROM);
      if (!cell) return [];
      const showRect = !!refusal(cell, false);
      return { cell: assign(cell, { showRect }), rank: showRect ? 2 : Number(isKept(record)) };
    });
    this.itemArr.items = cells.sort((one, other) => one.rank - other.rank).map(({ cell }) => cell);
  }
  private pick(item: GridData): void {
    const reason = refusal(item);
    if (reason) ncm.err(reason);
    else uim.show(UIType.putOnSale, new UIData(Object.assign(GridFactory.createEquipGridVo(item.itemId ?? 0), item, { showRect: false })));
  }
}
/** Why it can't be listed here, or nothing. */
function refusal({ itemId = 0, business, lid }: Partial<GridData>, withInsurance = true): string {
  const consigning = !!gd.paimai.paimaiOrJishou;
  if (business !== 1 || gd.paimai.isForConsignment(itemId) !== consigning) return consigning ? '非可寄售物品' : '非可拍卖物品';
  if (!withInsurance || !lid || !gd.insure.isInsureEquip(lid)) return '';
  return consigning ? '保险状态的装备无法寄售' : '保险状态的装备无法上架';
}
