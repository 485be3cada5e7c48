// The small questions of a trade: whether to begin one, and how much gold to offer.
import { quantity } from '../../controls/Quantity.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { button, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';

const InvitationSkin = popSkin(
  { title: '交易邀请', width: 400, height: 200 },
  {
    txt_desc: label('', { x: 24, y: 76, width: 352, align: 'center' }),
    btn_cancel: button('拒 绝', { x: 64, y: 140 }),
    btn_agree: button('接 受', { main: true, x: 216, y: 140 }),
  },
);
/** Opened with who asks, for as long as she waits. Closing it declines. */
export class TradeYaoqingDialog extends skinned(PopUpBase, InvitationSkin) {
  private accepted = false;
  private get who(): { uid: Long; name: string } {
    return this.opd.data as { uid: Long; name: string };
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_cancel.on(TP, () => this.closeUI());
    this.btn_agree.on(TP, () => {
      this.accepted = true;
      this.closeUI();
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.trade);
    this.txt_desc.text = `${this.who.name}想和你交易`;
  }
  override update(id: Note): void {
    if (id === 'tradeRequests' && !gd.trade.waits(this.who.uid)) this.closeUI();
  }
  protected override closed(): void {
    super.closed();
    if (gd.trade.waits(this.who.uid)) net.BagModel.ins().answerTrade(this.who.uid, this.accepted);
  }
}

const MoneySkin = popSkin(
  { title: '出价', width: 400, height: 220 },
  {
    txt_own: label('', { x: 24, y: 62, width: 352, align: 'center', color: 'quiet' }),
    count: quantity({ x: 70, y: 100 }),
    btn_none: button('不出金币', { x: 64, y: 160 }),
    btn_agree: button('确 定', { main: true, x: 216, y: 160 }),
  },
);
export class TradeMoneyAlert extends skinned(PopUpBase, MoneySkin) {
  protected override modal = true;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_none.on(TP, () => this.offer(0));
    this.btn_agree.on(TP, () => this.offer(this.count.value));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
    this.update('currencies');
    this.count.value = gd.trade.deal?.gold.toNumber() || 1;
  }
  override update(id: Note): void {
    if (id !== 'currencies') return;
    this.txt_own.text = `拥有金币：${gd.bag.gold}`;
    this.count.max = gd.bag.gold;
  }
  private offer(gold: number): void {
    net.BagModel.ins().offerGold(Long.from(gold));
    this.closeUI();
  }
}
