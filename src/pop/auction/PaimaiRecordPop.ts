// What was sold and for how much; a tap tells who was in it.
import { itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { type Deal, PaimaiRadio } from '../../data/PaimaiData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';

const STATES: Record<number, string> = { 1: '流拍', 2: '竞拍成交', 3: '一口价成交' };

const SIZE = { width: 840, height: 68 };
const PaimaiRecordRenderSkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  cell: itemCell({ x: 8, y: 4 }),
  txt_name: label('', { x: 80, y: 12, width: 200 }),
  txt_time: label('', { x: 80, y: 38, size: 14, color: 'quiet' }),
  txt_state: label('', { x: 290, width: 110, height: 68, valign: 'middle' }),
  icon: image('', { x: 410, y: 24, width: 20, height: 20 }),
  txt_price: label('', { x: 436, height: 68, valign: 'middle' }),
  txt_more: label('', { x: 540, width: 290, height: 68, valign: 'middle', align: 'right', size: 15 }),
});
const isOwn = ({ logId }: Deal) => gd.paimai.myDealRecordIdList.includes(logId.toString());
/** On which side of a deal the player was; what came back unsold has none. */
const sideOf = (deal: Deal): string => (!isOwn(deal) || deal.logType === 1 ? '' : deal.buyer === gd.player.roleName ? '买入' : '卖出');
class PaimaiRecordRender extends skinned(Renderer<Deal>, PaimaiRecordRenderSkin) {
  /** The row last tapped, and whether it was unfolded. */
  private last = -1;
  private open = false;

  protected override createChildren(): void {
    super.createChildren();
    this.on(TP, () => this.tapped());
  }
  private tapped(): void {
    const { data, itemIndex: index } = this;
    this.open = index !== this.last || !this.open;
    if (isOwn(data) ? data.subType === 1 : data.logType === 1 || data.subType === 3) this.open = false;
    this.last = index;
    gd.paimai.sendNotif('dealTapped', { show: this.open, data, index });
  }
  protected override dataChanged(): void {
    const { itemId, count, price, coin, time, subType, logType } = this.data;
    this.cell.data = { itemId, count };
    assign(this.txt_name, itemName(itemId));
    this.txt_time.text = new Date(time * 1000).toLocaleString('zh-CN', { hour12: false });
    this.txt_state.text = STATES[subType] ?? '';
    this.txt_state.color = isOwn(this.data) ? 'heading' : 'quiet';
    this.icon.source = logType === 1 ? '' : CommonUtils.getMoneyIcon(coin);
    this.txt_price.text = logType === 1 ? '' : price;
    this.tell('');
  }
  tell(text: string): void {
    this.txt_more.text = text || sideOf(this.data);
  }
}

const PaimaiRecordPopSkin = skin(
  { width: 848, height: 418 },
  { scro: scroller({ width: 848, height: 418 }, { list_item: list(PaimaiRecordRender, { gap: 6, empty: '暂无成交记录' }) }) },
);
export class PaimaiRecordPop extends skinned(UIBase, PaimaiRecordPopSkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.paimai);
    gd.paimai.selectTab = PaimaiRadio.Record;
    net.BourseModel.ins().askList(PaimaiRadio.Record, 0, 0);
    this.draw();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'auctionGoods') this.draw();
    if (id !== 'dealTapped') return;
    const { show, data, index } = payload as { show: boolean; data: Deal; index: number };
    const row = this.list_item.row(index) as PaimaiRecordRender | undefined;
    row?.tell(show ? `${data.seller} 售予 ${data.buyer}` : '');
  }
  private draw(): void {
    this.list_item.items = gd.paimai.records;
  }
}
