// One bundle at a time: at a reduced price or for free once enough was recharged, or out of a shop.
import { itemCell, rewardList } from '../../controls/cells.ts';
import { flyItems } from '../../controls/flyItems.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, uim } from '../../globals.ts';
import { button, image, label, type SkinParts } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { OnefoldRow } from '../../tables/activities.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import type { StoreRow } from '../../tables/shops.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, PAGE_TOP } from '../activity/activitySkin.ts';
import { claimOwn } from '../activity/claimOwn.ts';

const [MET, UNMET] = [50, 49];

export const bundleSkin = <P extends SkinParts>(parts: P) =>
  activitySkin({
    panel: image('cell', { y: PAGE_TOP + 8, width: 704, height: 326, grid: 8 }),
    items: rewardList({ y: 164 }),
    btn_go: button('', { main: true, x: 262, y: 378, width: 180, height: 48, size: 18 }),
    ...parts,
  });
const CENTRE = 352;

const OnefoldSkin = bundleSkin({
  txt_old: label('原价', { x: 180, y: 256, width: 60, color: 'quiet' }),
  icon0: image('', { x: 226, y: 252, width: 26, height: 26 }),
  oPrice: label('', { x: 256, y: 256, width: 90, color: 'quiet' }),
  txt_new: label('现价', { x: 382, y: 254, width: 60, size: 18, color: 'golden' }),
  icon1: image('', { x: 430, y: 250, width: 30, height: 30 }),
  nPrice: label('', { x: 464, y: 252, width: 120, size: 20, bold: true, color: 'golden' }),
  line: image('line', { x: 224, y: 265, width: 80, height: 2 }),
  txt_need: label('累计充值', { x: 240, y: 318, width: 90, align: 'right' }),
  txt_num: label('', { x: 340, y: 318, width: 200 }),
});
export class ActivityADiscountGift extends skinned(ActivityPage, OnefoldSkin) {
  static readonly traits = { sells: true } as const;
  protected get curOnefold(): OnefoldRow | undefined {
    return cm.onefold[this.actMsg.id];
  }
  protected get info() {
    return gd.activity.aDiscountInfo[this.actMsg.id];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => this.take());
  }
  protected override updateInfo(): void {
    this.items.items = [];
    const row = this.curOnefold;
    if (row) {
      this.icon0.source = this.icon1.source = CommonUtils.getMoneyIcon(row.moneyType);
      this.oPrice.text = row.price;
      this.nPrice.text = row.offprice;
      this.items.items = BoxUtil.getItemOrBox(row.reward).map((cell, at) => (at ? cell : assign(cell, { jueban: true })));
      this.items.x = CENTRE - (this.items.width >> 1);
    }
    this.updateRecharge();
    this.updateBtnState();
  }
  updateRecharge(): void {
    if (!this.curOnefold) return;
    const { recharge } = this.curOnefold;
    const recharged = this.info?.totalRechargeCount ?? 0;
    this.txt_num.text = `${recharged}/${recharge}`;
    this.txt_num.color = Logic.getCol(recharged >= recharge ? MET : UNMET);
  }
  protected get offer(): string {
    return '立即购买';
  }
  updateBtnState(): void {
    const state = this.info?.state ?? Reward.unmet;
    this.btn_go.label = ['前往充值', this.offer, '已领取'][state] ?? '';
    this.btn_go.enabled = state !== Reward.claimed;
    this.updateUIEff(this.btn_go, state === Reward.ready ? UIEffect.BUTTON_EFF_RED : null);
  }
  private take(): void {
    const { id } = this.actMsg;
    const { offprice = 0, moneyType = 0 } = this.curOnefold ?? {};
    if (this.info?.state !== Reward.ready) Logic.openPay();
    else if (!offprice) claimOwn(id);
    else askOnce(QuestionId.buy, () => claimOwn(id), offprice, Logic.priceName(moneyType));
  }
}
export class ActivityFreeGift extends ActivityADiscountGift {
  protected override get offer(): string {
    return '免费领取';
  }
}

/** Of amounts in hundredths. */
const yuan = (amount: number): string => `${Math.ceil(amount / 100)}元`;

const SubsidySkin = bundleSkin({
  item1: itemCell({ x: 276, y: 144 }),
  item: itemCell({ x: 368, y: 144 }),
  txt_old: label('活动期间累计充值', { x: 176, y: 304, width: 140, align: 'right' }),
  txt_num: label('', { x: 322, y: 302, width: 90, size: 18, color: 'golden' }),
  txt_new: label('即可补贴购买', { x: 400, y: 304, width: 120 }),
  txt_mine: label('我的充值', { x: 176, y: 336, width: 70 }),
  txt_num1: label('', { x: 250, y: 336, width: 90 }),
  txt_price: label('补贴价', { x: 376, y: 336, width: 60 }),
  nPrice: label('', { x: 432, y: 334, width: 120, size: 18, bold: true, color: 'golden' }),
});
export class ActivitySubsidyGift extends skinned(ActivityADiscountGift, SubsidySkin) {
  protected override updateInfo(): void {
    const row = this.curOnefold;
    if (!row) return;
    const [first, second, ...content] = BoxUtil.getItemOrBox(row.reward);
    this.item1.data = first;
    this.item.data = second;
    this.items.items = content.map((cell, at) => (at ? cell : assign(cell, { jueban: true })));
    this.items.position.set((704 - this.items.width) >> 1, 224);
    this.txt_num.text = yuan(row.recharge);
    this.nPrice.text = `${row.offprice}灵符`;
    this.updateRecharge();
    this.updateBtnState();
  }
  override updateRecharge(): void {
    const recharged = this.info?.totalRechargeCount ?? 0;
    this.txt_num1.text = yuan(recharged);
    this.txt_num1.color = Logic.getCol(recharged >= (this.curOnefold?.recharge ?? 0) ? 50 : 49);
  }
}

const HelpGiftSkin = bundleSkin({
  txt_price: label('', { x: 202, y: 268, width: 300, height: 56, align: 'center', size: 18 }),
  img_red: image('line', { x: 282, y: 279, width: 140, height: 2 }),
});
/** A box from a shop, shown by what it holds. */
export class ActivityHelpGift extends skinned(ActivityPage, HelpGiftSkin) {
  private get goods(): StoreRow | undefined {
    return cm.store[Number(this.actMsg.param)];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.label = '立即购买';
    this.btn_go.on(TP, () => {
      if (this.goods) uim.show(UIType.buyItem, new UIData({ storeId: this.goods.id, initNum: 1 }));
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.store, gd.bag);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'purchase') flyItems(this.items);
    if (id === 'currencies') this.updateGlow();
  }
  protected override updateInfo(): void {
    const { goods } = this;
    if (!goods) return;
    const { itemId, originalPrice, price } = goods;
    const now = Html.str(`现价：${price}灵符`, Logic.getCol(MET));
    this.txt_price.markup = originalPrice ? `原价：${originalPrice}灵符\n${now}` : now;
    this.img_red.visible = !!originalPrice;
    const [[box] = [Number(itemId)]] = pairs(String(itemId));
    this.items.items = BoxUtil.getBoxList2(box);
    this.items.x = CENTRE - (this.items.width >> 1);
    this.updateGlow();
  }
  private updateGlow(): void {
    const affordable = !!this.goods && gd.bag.getCount(this.goods.moneyType, { merge: true }) >= Number(this.goods.price);
    this.updateUIEff(this.btn_go, affordable ? UIEffect.BUTTON_EFF_RED : null);
  }
}
