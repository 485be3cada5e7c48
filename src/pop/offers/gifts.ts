// Gifts out of shops: each seller's next offer beside the others, and one gift for each level of the goals' VIP.
import { BagEquipRender42, itemCell, rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import type { StoreRow } from '../../tables/shops.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect, updateGlow } from '../../ui/marks.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE_TOP } from '../activity/activitySkin.ts';

const DAY = 86_400;
/** Without a limit there is always one left. */
const isLeft = (row: StoreRow): boolean => gd.store.getLimitCount(row) !== 0;
const isAffordable = (row: StoreRow): boolean => gd.bag.getCount(row.moneyType, { merge: true }) >= gd.store.getStoreItemPrice(row);

/** Of a chain of gifts the first that can be bought, else the last one, sold out, unless it hides then. */
export function giftOf(chain: string, missing: (id: number) => void): number {
  let shown = 0;
  for (const id of splitNum(chain, '#')) {
    const row = cm.store[id];
    if (!row) missing(id);
    if (!row || !Logic.checkCondition(row.showCondition)) continue;
    if (isLeft(row)) return id;
    shown = row.hide === 1 ? 0 : id;
  }
  return shown;
}

const CARD = { width: 170, height: 232 };
const GiftSkin = skin(CARD, {
  bg: image('cell', { ...CARD, grid: 8 }),
  txt_name: label('', { y: 10, width: CARD.width, align: 'center', color: 'heading' }),
  cell: itemCell({ x: 55, y: 38 }),
  list: list(BagEquipRender42, { y: 104, columns: 3, gap: 6 }),
  txt_limit: label('', { y: 156, width: CARD.width, align: 'center', size: 14 }),
  btn_buy: button('', { x: 20, y: 184, width: 130, height: 34 }),
  img_sq: image('com_txt_ysq', { x: 47, y: 164 }),
});
export class ActivityPreGiftsRender extends skinned(Renderer<number>, GiftSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_buy.on(TP, () => gd.store.commonBuy(cm.store[this.data], 1));
  }
  protected override dataChanged(): void {
    const row = cm.store[this.data];
    if (!row) return;
    const [first, ...others] = BoxUtil.getItemOrBox(row.itemId);
    this.txt_name.text = row.showText;
    this.cell.data = first;
    this.list.items = others.slice(0, 3);
    this.list.x = (CARD.width - this.list.width) >> 1;
    const left = gd.store.getLimitCount(row);
    this.btn_buy.label = `${gd.store.getStoreItemPrice(row)}${Logic.priceName(row.moneyType)}`;
    this.btn_buy.visible = this.txt_limit.visible = left !== 0;
    this.img_sq.visible = left === 0;
    this.txt_limit.text = left > 0 ? `限购：${left}/${splitNum(row.singleLimit, '#')[1]}` : '';
    loopEffect(this, 'qiandaoSelEff1', left !== 0, 48, 31);
    updateGlow(this.btn_buy, left !== 0 && isAffordable(row) ? UIEffect.BUTTON_EFF_RED : null);
  }
}
const PreferenceSkin = activitySkin({ scro: scroller(below(), { list: list(ActivityPreGiftsRender, { columns: 4, gap: 8 }) }) });
export class ActivityPreferenceGifts extends skinned(ActivityPage, PreferenceSkin) {
  protected override readonly redraws = new Set<Note>(['currencies', 'purchaseArrived', 'purchase']);
  private showStores: number[] = [];

  protected override get endless(): number {
    return 300 * DAY;
  }
  protected override leftOf(seconds: number): string {
    return seconds > 0 ? `活动倒计时：${DateUtil.getLeftTimeStr2(seconds)}` : super.leftOf(seconds);
  }
  protected override refr(): void {
    const { id, param = '', showType } = this.actMsg;
    const missing = (store: number) => ncm.err(`${id}活动，store表没有id为：${store}`);
    const choose = () => param.split('&').flatMap((chain) => giftOf(chain, missing) || []);
    this.showStores = choose();
    super.refr();
    if (showType !== ShowType.shopGifts) this.txt_desc.text = '';
    this.bindSubject(gd.store, gd.bag);
  }
  override update(id: Note, payload?: unknown): void {
    // What was bought makes room for the next one.
    if (id === 'purchaseArrived' || id === 'purchase')
      this.showStores = (this.actMsg.param ?? '').split('&').flatMap((chain) => giftOf(chain, () => {}) || []);
    super.update(id, payload);
  }
  protected override updateInfo(): void {
    this.list.items = this.showStores;
  }
}

/** Where the gift stands, beside what its level brings. */
const [GIFT_X, GIFT] = [312, 312];
const TQSkin = activitySkin({
  panel: image('cell', { y: PAGE_TOP + 8, width: 704, height: 326, grid: 8 }),
  btn_before: button('', { x: 24, y: 250, width: 40, height: 40, up: 'img_left' }),
  btn_after: button('', { x: 640, y: 250, width: 40, height: 40, up: 'img_right' }),
  img_vip: image('', { x: 88, y: 140, width: 200, height: 48 }),
  scro: scroller({ x: 88, y: 200, width: 200, height: 232 }, { txt_desc0: label('', { width: 188, size: 14, lineHeight: 24 }) }),
  txt_gift: label('特权礼包', { x: GIFT_X, y: 156, width: GIFT, align: 'center', size: 18, color: 'heading' }),
  rewardList: rewardList({ y: 200 }),
  txt_now: label('价格', { x: GIFT_X + 42, y: 292, width: 40, color: 'quiet' }),
  coin0: image('', { x: GIFT_X + 84, y: 287, width: 26, height: 26 }),
  txt_price0: label('', { x: GIFT_X + 116, y: 290, width: 60, size: 18 }),
  txt_off: label('', { x: GIFT_X + 182, y: 291, width: 130, size: 16, bold: true, color: 'golden' }),
  txt_limit: label('', { x: GIFT_X, y: 336, width: GIFT, align: 'center', size: 14 }),
  btn_get: button('立即购买', { main: true, x: GIFT_X + (GIFT - 160) / 2, y: 372, width: 160, height: 44, size: 18 }),
});
export class ActivityTQGift extends skinned(ActivityPage, TQSkin) {
  protected override readonly redraws = new Set<Note>();
  private curlv = 0;
  private storeCfgs: StoreRow[] = [];

  protected override myCreated(): void {
    super.myCreated();
    this.btn_get.on(TP, () => gd.store.commonBuy(this.storeCfgs[this.curlv], 1));
    this.btn_before.on(TP, () => this.turn(this.curlv - 1));
    this.btn_after.on(TP, () => this.turn(this.curlv + 1));
  }
  protected override refr(): void {
    this.storeCfgs = gd.store.getStroeListById(splitNum(this.actMsg.param, '#')[0] ?? 0).sort((a, b) => a.index - b.index);
    super.refr();
    this.bindSubject(gd.store, gd.bag);
  }
  override update(id: Note): void {
    if (id === 'purchase') this.updateInfo();
    if (id === 'currencies') this.turn(this.curlv);
  }
  protected override conditionsChanged(): void {
    this.turn(this.curlv);
  }
  /** The first level whose gift can still be bought, else the last. */
  protected override updateInfo(): void {
    const open = this.storeCfgs.findIndex(isLeft);
    this.turn(open < 0 ? this.storeCfgs.length - 1 : open);
  }
  private turn(to: number): void {
    const row = this.storeCfgs[to];
    if (!row) return;
    this.curlv = to;
    const level = gd.goalVipData.rows[to + 1];
    this.img_vip.source = level ? `gVip_${to + 1}` : '';
    if (level) this.txt_desc0.markup = (level.explain ?? '').split('@')[0];
    const [price = 0] = splitNum(String(row.price), '#');
    this.txt_price0.markup = Html.met(price, gd.bag.getCount(row.moneyType, { merge: true }) >= price);
    this.coin0.source = CommonUtils.getMoneyIcon(row.moneyType);
    this.txt_off.text = row.originalPrice ? `超值${Math.ceil((row.originalPrice * 100) / price)}%` : '';
    const left = gd.store.getLimitCount(row);
    this.txt_limit.markup = left < 0 ? '' : `剩余购买次数：${Html.met(left)}`;
    this.btn_get.enabled = left !== 0;
    this.rewardList.items = BoxUtil.getItemOrBox(row.itemId);
    this.rewardList.x = GIFT_X + ((GIFT - this.rewardList.width) >> 1);
    this.btn_before.visible = to > 0;
    this.btn_after.visible = to < this.storeCfgs.length - 1;
    const waits = (gift: StoreRow) => isLeft(gift) && isAffordable(gift);
    this.updateHint(this.btn_before, this.storeCfgs.slice(0, to).some(waits));
    this.updateHint(this.btn_after, this.storeCfgs.slice(to + 1).some(waits));
    this.updateHint(this.btn_get, waits(row) && !!row.buyCondition && Logic.checkCondition(row.buyCondition));
  }
}
