// The table at which two players trade: both lay down what they offer, lock it, and agree.
import type { Cell } from '../../controls/BagEquipRender.ts';
import { onDrop } from '../../controls/wearing.ts';
import { ItemGridData } from '../../data/items/GridData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import type { Colour } from '../../engine/inks.ts';
import { TP } from '../../engine/touch.ts';
import { cm, dragManager, gd, ncm, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { DraggedItem } from '../../ui/DragManager.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { tapRule } from '../../ui/tapRule.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { TradeMaxCount, trade } from './actions.ts';
import { openBag, standBeside } from './beside.ts';
import { TradePopSkin } from './TradePop.skin.ts';

/** Set where an item is the bound form of another. */
const BOUND = 14;
const GOLD = 1;
const FROM = { bag: 2, trade: 4 };
const REDRAWS = new Set<Note>(['bag', 'trade']);
const EMPTY: Cell = { isNull: true };

export class TradePop extends skinned(PopUpBase, TradePopSkin) {
  static readonly traits = { besideScene: true, closedInTrial: true } as const;
  protected override myCreated(): void {
    super.myCreated();
    this.btn_money.on(TP, () => uim.show(UIType.tradeMoney));
    this.btn_lock.on(TP, () => net.BagModel.ins().lockOffer(!gd.trade.deal?.locked));
    this.btn_agree.on(TP, () => net.BagModel.ins().agree());
    this.img_gold0.source = this.img_gold1.source = CommonUtils.getMoneyIcon(GOLD);
    const takeBack = ({ lid, itemId = 0 }: NonNullable<Cell>) => {
      // A click has picked it up, too.
      dragManager.stopEvent();
      gd.bag.sendReqTradeItem(lid, itemId, 0);
    };
    const tapped = tapRule(this, takeBack, takeBack);
    this.itemList1.itemTap.on((item) => {
      if (item?.lid) tapped(item);
    });
    onDrop(this, ({ from, over, targetData }) => {
      if (from === FROM.bag && over?.parent === this.itemList1 && targetData.type === 2) this.offer(targetData);
    });
  }
  protected override refr(): void {
    super.refr();
    openBag();
    this.bindSubject(gd.bag, gd.trade);
    this.draw();
  }
  override update(id: Note): void {
    if (REDRAWS.has(id)) this.draw();
  }
  private offer({ id = 0, lid, count = 1 }: DraggedItem): void {
    if (!lid) return;
    if (cm.item[id]?.[BOUND]) ncm.err('道具已绑定');
    else trade({ itemId: id, lid, count });
  }

  private draw(): void {
    const { deal } = gd.trade;
    const mine = Object.values(gd.bag.myTradeItemByLid);
    const theirs = gd.bag.tradeItem[String(deal?.uid)]?.itemList.flatMap((item) => item ?? []) ?? [];
    const table = (items: typeof mine, from?: number) =>
      Array.from({ length: TradeMaxCount }, (_, at): Cell => {
        const item = items[at];
        if (!item) return EMPTY;
        return from ? assign(gd.forge.cloneEquip(item), { from }) : gd.forge.copyEquip(new ItemGridData(), item);
      });
    this.itemList0.items = table(theirs);
    this.itemList1.items = table(mine, FROM.trade);
    const state = (locked = false, agreed = false) => {
      const [text, color]: [string, Colour] = agreed ? ['已确认', 'good'] : locked ? ['已锁定', 'good'] : ['选择中', 'quiet'];
      return { text, color };
    };
    assign(this.txt_name0, { text: deal ? `${deal.name}  ${deal.level}级` : '等待对方' });
    this.txt_name1.text = gd.player.roleName;
    assign(this.txt_state0, state(deal?.theirLocked, deal?.theirAgreed));
    assign(this.txt_state1, state(deal?.locked, deal?.agreed));
    this.txt_gold0.text = deal?.theirGold.toNumber() ?? 0;
    this.txt_gold1.text = deal?.gold.toNumber() ?? 0;
    this.btn_lock.label = deal?.locked ? '解除锁定' : '锁 定';
    this.btn_lock.enabled = !!deal;
    this.btn_money.enabled = !!deal && !deal.locked;
    this.btn_agree.enabled = !!deal?.locked && deal.theirLocked && !deal.agreed;
  }
  override onResize(stageWidth: number): void {
    standBeside(this, stageWidth);
  }
  protected override closed(): void {
    super.closed();
    if (gd.trade.deal) net.BagModel.ins().leaveTrade();
  }
}
