// Things for things: a shop, exchanges of materials, and thanks for what is handed over.
import { ownedText } from '../../controls/ownedText.ts';
import { fastBuySkin, StoreFastBuyRender } from '../../controls/StoreFastBuyRender.ts';
import { Reward } from '../../data/ActivityData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, net, uim } from '../../globals.ts';
import { button, image, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ChangeRow, StoreRow } from '../../tables/shops.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE_TOP } from '../activity/activitySkin.ts';
import { type Offer, OfferRow } from '../activity/OfferRow.ts';

export class ActivityMergeStoreRender extends skinned(StoreFastBuyRender, fastBuySkin(348)) {
  /** Asks how many, unless only one is left. */
  protected override buy(): void {
    const { data: row } = this;
    const left = [gd.store.getLimitCount(row), gd.store.getAllLimitCount(row)].filter((one) => one >= 0);
    if (left.includes(1)) super.buy();
    else uim.show(UIType.buyItem, new UIData({ storeId: row.id, initNum: 1, ...(left.length && { limitNum: Math.min(...left) }) }));
  }
}

/** Used up: by the player's own limit, or without one by that of all. */
function isGone(row: StoreRow): boolean {
  const left = gd.store.getLimitCount(row);
  return (left === -1 ? gd.store.getAllLimitCount(row) : left) === 0;
}
const MergeStoreSkin = activitySkin({ scro: scroller(below(), { list: list(ActivityMergeStoreRender, { columns: 2, gap: 8 }) }) });
export class ActivityMergeStore extends skinned(ActivityPage, MergeStoreSkin) {
  protected override readonly redraws = new Set<Note>(['purchaseArrived', 'purchase']);

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.store);
    net.StoreModel.ins().ask(this.shop);
  }
  private get shop(): number {
    return splitNum(this.actMsg.param, '#')[0] ?? 0;
  }
  protected override updateInfo(): void {
    const rows = gd.store.getStroeListById(this.shop).sort((a, b) => a.index - b.index);
    this.list.items = rows.filter((row) => Logic.checkCondition(row.showCondition) && !(row.hide === 1 && isGone(row)));
  }
}

/** Exchanges of this activity are made many at a time. */
const BATCHED = 416012;
type Exchange = { row: ChangeRow; changeCount: number };

export class ActivityLuxuryExchangeRender extends OfferRow<Exchange> {
  protected offer({ row, changeCount }: Exchange): Offer {
    const { costid, reward, limit = 0 } = row;
    const used = limit > 0 && changeCount >= limit;
    return {
      text: ownedText(costid).join('\n'),
      rewards: reward,
      state: used ? Reward.claimed : Logic.checkCostItems(costid) ? Reward.ready : Reward.unmet,
      claim: () => this.exchange(),
      unmet: { label: '材料不足' },
      ready: limit ? `兑换 ${limit - changeCount}/${limit}` : '兑 换',
      done: '已兑完',
    };
  }
  private exchange(): void {
    const { row, changeCount } = this.data;
    if (row.activityid === BATCHED && (row.limit ?? 0) > 1) uim.show(UIType.batchExchange, new UIData({ cfgId: row.id, changeCount }));
    else net.ActivityModel.ins().exchange(row.id);
  }
}
const ExchangeSkin = activitySkin({ scro: scroller(below(), { list: list(ActivityLuxuryExchangeRender, { gap: 8 }) }) });
export class ActivityLuxuryExchange extends skinned(ActivityPage, ExchangeSkin) {
  protected override readonly redraws = new Set<Note>(['treasurePlate', 'bag', 'currencies']);

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
  }
  protected override updateInfo(): void {
    const { id } = this.actMsg;
    const counts = new Map(gd.activity.LuxuryExchargeDic[id]?.map((one) => [one?.cfgId, one?.changeCount ?? 0]));
    const rows = (Object.values(cm.change) as ChangeRow[]).filter((row) => row.activityid === id);
    this.list.items = rows.map((row) => ({ row, changeCount: counts.get(row.id) ?? 0 }));
  }
}

const DAY = 86_400;
/** Where the box floats. */
const [UP, DOWN, REST] = [180, 200, 190];
const GratitudeSkin = activitySkin({
  panel: image('cell', { y: PAGE_TOP + 8, width: 704, height: 326, grid: 8 }),
  txt_bx: label('点击礼盒查看回礼', { y: 144, width: 704, align: 'center', color: 'heading' }),
  img_bx: image('gift-box', { x: 282, y: REST, width: 140, height: 140, touchEnabled: true }),
  btn_go: button('', { main: true, x: 272, y: 398, width: 160, height: 44, size: 18 }),
});
export class ActivityGratitude extends skinned(ActivityPage, GratitudeSkin) {
  protected override get endless(): number {
    return 300 * DAY;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => {
      const [[itemId, count] = [0, 0]] = pairs(this.actMsg.param);
      net.ActivityModel.ins().buyDiscounted(this.actMsg.id, itemId, count);
    });
    this.img_bx.on(TP, () => {
      const [, reward] = pairs(this.actMsg.param);
      if (reward) uim.show(UIType.boxPreview, new UIData(GridFactory.createItemGridVo(reward[0], undefined, reward[1]), true as never));
    });
    clock.tween(this.img_bx).to({ y: UP }, 500).to({ y: DOWN }, 1000).to({ y: REST }, 500).loop();
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.recharge, gd.bag);
  }
  override update(id: Note): void {
    if (id === 'bag') this.updaCost();
  }
  protected override updateInfo(): void {
    this.btn_go.label = this.actMsg.picBtnName ?? '';
    this.updaCost();
  }
  updaCost(): void {
    const [cost = ''] = (this.actMsg.param ?? '').split('&');
    this.addUseConsumption({ cost }, 290, 364);
    this.updateUIEff(this.btn_go, Logic.checkCostItems(cost) ? UIEffect.BUTTON_EFF_RED : null);
  }
}
