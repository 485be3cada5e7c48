// The mystery shop: whatever its keeper has today, each thing once. New stock comes by itself, or for a fee.
import { itemCell, rewardList } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { StoreData } from '../../data/StoreData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import type { StoreRow } from '../../tables/shops.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE_TOP } from '../activity/activitySkin.ts';

const [FREE, PAID, NONE] = ['免费刷新', '立即刷新', '次数不足'];

/** 75 of 100 is 7.5. */
const discount = ({ price, originalPrice }: StoreRow): string => {
  const [first = 0] = splitNum(String(price), '#');
  return originalPrice ? `${Math.ceil((first * 100) / originalPrice) / 10}折` : '';
};

const CARD = { width: 170, height: 116 };
const CardSkin = skin(CARD, {
  bg: image('cell', { ...CARD, grid: 8 }),
  cell: itemCell({ x: 12, y: 12 }),
  txt_name: label('', { x: 80, y: 16, width: 86, height: 56, size: 14 }),
  costGro: group(
    { x: 12, y: 82 },
    {
      img_coin: image('', { width: 24, height: 24 }),
      txt_num: label('', { x: 30, y: 4, width: 70 }),
      txt_disc: label('', { x: 96, y: 3, width: 50, align: 'right', color: 'golden', bold: true }),
    },
  ),
  img_ygm: image('com_txt_ygm', { x: 47, y: 78 }),
});
export class ActivitySMStoreRender extends skinned(Renderer<StoreRow>, CardSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.on(TP, () => {
      const { id, count = 1 } = this.data;
      if (this.costGro.visible) uim.show(UIType.buyItem, new UIData({ storeId: id, initNum: count, limitNum: 1, noadd: true }));
    });
  }
  protected override dataChanged(): void {
    const { data: row } = this;
    const [item] = BoxUtil.getItemOrBox(row.itemId);
    assign(this.txt_name, itemName(item?.itemId));
    this.cell.data = item;
    const bought = gd.store.storeInfoDic[row.id]?.buyState === 1;
    this.costGro.visible = !bought;
    this.img_ygm.visible = bought;
    this.txt_num.text = Html.numToWan3(gd.store.getStoreItemPrice(row));
    this.img_coin.source = CommonUtils.getMoneyIcon(row.moneyType);
    this.txt_disc.text = discount(row);
  }
}

const StoreSkin = activitySkin({
  txt_show: label('珍品一览', { x: 4, y: PAGE_TOP + 20, width: 80, color: 'heading' }),
  list_show: rewardList({ x: 84, y: PAGE_TOP }),
  btn_gz: button('规 则', { x: 492, y: PAGE_TOP + 10, width: 80, height: 40 }),
  txt_lefttime: label('', { x: 364, y: PAGE_TOP + 10, width: 120, align: 'center', size: 14, lineHeight: 20 }),
  btn_refresh: button('', { main: true, x: 580, y: PAGE_TOP + 10, width: 124, height: 40 }),
  scro: scroller(below(PAGE_TOP + 70), { list_store: list(ActivitySMStoreRender, { columns: 4, gap: 8 }) }),
});
export class ActivitySMStore extends skinned(ActivityPage, StoreSkin) {
  protected override readonly redraws = new Set<Note>(['purchaseArrived', 'purchase']);
  private readonly next = new Countdown(
    this,
    (seconds) => {
      this.txt_lefttime.text = seconds ? `免费刷新倒计时\n${DateUtil.getTimeStrHMS(seconds)}` : '';
    },
    // The keeper has something new.
    () => net.StoreModel.ins().ask(StoreData.Store_Mystery),
  );

  protected override myCreated(): void {
    super.myCreated();
    this.btn_gz.on(TP, () => showRules(TextId.secretShop));
    this.btn_refresh.on(TP, () => this.refresh());
  }
  protected override refr(): void {
    super.refr();
    this.list_show.items = BoxUtil.getItemOrBox(this.actMsg.param).slice(0, 4);
    this.bindSubject(gd.store);
    net.StoreModel.ins().ask(StoreData.Store_Mystery);
    net.StoreModel.ins().askRefreshes();
  }
  override update(id: Note, payload?: unknown): void {
    if (id !== 'purchaseArrived' || payload === StoreData.Store_Mystery) super.update(id, payload);
    if (id === 'freeRefresh' || id === 'refreshesLeft') this.updateButton();
  }
  protected override updateInfo(): void {
    const offered = ({ id, showCondition }: StoreRow) => !!gd.store.storeInfoDic[id] && Logic.checkCondition(showCondition);
    const rows = gd.store.getStroeListById(StoreData.Store_Mystery);
    this.list_store.items = rows.filter(offered).sort((a, b) => a.index - b.index);
    const next = gd.store.storeTimeDic[StoreData.Store_Mystery] ?? 0;
    if (next * 1000 > DateUtil.serverNow()) this.next.until(next);
    this.updateButton();
  }
  private get left(): boolean {
    return gd.store.refreshCount < gd.store.refreshCountLimit;
  }
  private get free(): boolean {
    return this.left && gd.store.refreshState === 1;
  }
  private updateButton(): void {
    const { left, free } = this;
    assign(this.btn_refresh, { free, label: free ? FREE : left ? PAID : NONE });
    if (left) this.txt_lefttime.visible = !free;
    this.updateUIEff(this.btn_refresh, free ? UIEffect.BUTTON_EFF_RED : null);
  }
  private refresh(): void {
    const ask = (paid: number) => net.StoreModel.ins().refresh(paid, StoreData.Store_Mystery);
    if (this.free) ask(0);
    else askOnce({ ask: QuestionId.refreshSecretShop, flag: [gd.store, 'smStoreRefreshCostAlert'] }, () => ask(1));
  }
}
