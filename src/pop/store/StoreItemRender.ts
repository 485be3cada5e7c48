// A row of a shop: what it sells, for how much, and how often it can still be bought.
import { BagEquipRender42, itemCell } from '../../controls/cells.ts';
import { itemName, packName } from '../../controls/itemName.ts';
import { runningText } from '../../controls/RunningText.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { LimitKind, type StoreRow } from '../../tables/shops.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

const ENOUGH = 50;
const SHORT = 49;
/** Shops whose rows tell no limits, and the row whose limit reads differently. */
const NO_LIMITS = 4;
const SUPREME = 311;
/** They are shown to the hundredth, others in short. */
const EXACT = new Set([2, 6]);
const PERIODS: Record<number, string> = { [LimitKind.day]: '今日', [LimitKind.discount]: '今日', [LimitKind.week]: '每周' };

/** Where price and limit stand: beside a single thing, below the names of a pack. */
const SINGLE = { x: 84, price: 38, limit: 85 };
const PACK = { x: 12, price: 73, limit: 93 };
const SIZE = { width: 274, height: 116 };
const StoreRenderSkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  cell: itemCell({ x: 12, y: 12 }),
  things: list(BagEquipRender42, { x: 12, y: 10, columns: Number.POSITIVE_INFINITY, gap: 6 }),
  txt_name: label('', { x: 84, y: 12, width: 182 }),
  txt_things: runningText({ x: 12, y: 52, width: 250, size: 14 }),
  img_money: image('', { width: 20, height: 20 }),
  txt_price: label(''),
  gro_original: group(
    {},
    {
      txt_original: label('', { size: 14, y: 1, color: 'caption' }),
      img_cross: image('line', { y: 11, height: 1 }),
    },
  ),
  txt_limit: label('', { x: 12, y: 85, width: 160, size: 14, color: 'quiet' }),
  buyGro: button('购 买', { x: 178, y: 74, width: 84, height: 32 }),
  img_best: image('store_best', { y: 5, width: 40, height: 22 }),
  img_discount: image('', { x: SIZE.width - 53, y: 5, width: 48, height: 24 }),
});

export class StoreItemRender extends skinned(Renderer<StoreRow>, StoreRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.buyGro.on(TP, () => uim.show(UIType.buyItem, new UIData({ storeId: this.data.id, initNum: 1 })));
  }
  protected override dataChanged(): void {
    const { data: row, txt_price, txt_original, img_discount } = this;
    const items = BoxUtil.getItemOrBox(row.itemId);
    const [item] = items;
    for (const part of this.children) part.visible = !!item;
    if (!item) return;
    const isPack = items.length > 1;
    this.cell.data = item;
    this.cell.visible = this.txt_name.visible = !isPack;
    this.things.items = isPack ? items : [];
    assign(this.txt_name, itemName(item.itemId));
    assign(this.txt_things, isPack ? packName(items) : { text: '' });
    const at = isPack ? PACK : SINGLE;
    this.img_money.position.set(at.x, at.price);
    txt_price.position.set(at.x + 24, at.price);
    this.txt_limit.y = at.limit;
    this.img_money.source = CommonUtils.getMoneyIcon(row.moneyType);
    const price = gd.store.getTotal(row, 1);
    const money = (amount: number) => (EXACT.has(row.moneyType) ? String(Number(amount.toFixed(2))) : Html.numToWan3(amount));
    txt_price.text = money(price);
    txt_price.color = Logic.getCol(price > gd.bag.getCount(row.moneyType, { merge: true }) ? SHORT : ENOUGH);
    const { originalPrice = 0 } = row;
    this.gro_original.visible = originalPrice > 0;
    txt_original.text = money(originalPrice);
    this.img_cross.width = txt_original.textWidth;
    this.gro_original.position.set(txt_price.x + txt_price.textWidth + 8, at.price);
    const tenths = Math.ceil(((splitNum(row.price, '#')[0] ?? 0) / originalPrice) * 10);
    img_discount.source = originalPrice && tenths > 0 && tenths < 10 ? `discount_${tenths}` : '';
    this.img_best.visible = !!row.best;
    this.img_best.x = img_discount.source ? img_discount.x - 44 : SIZE.width - 45;
    this.showLimit(row);
  }
  protected showLimit(row: StoreRow): void {
    const [single, total] = [gd.store.getLimitCount(row), gd.store.getAllLimitCount(row)];
    this.buyGro.enabled = single !== 0 && total !== 0;
    this.buyGro.label = this.buyGro.enabled ? '购 买' : '已售罄';
    this.txt_limit.markup = row.sellId === NO_LIMITS ? '' : limitText(row, single, total);
  }
}
function limitText({ id, singleLimit, allLimit }: StoreRow, single: number, total: number): string {
  if (single >= 0) {
    const [kind = 0, most = 0] = splitNum(singleLimit, '#');
    if (id === SUPREME) return `至尊限购 : ${Html.met(`${single}/0`, single > 0)}`;
    return Lang.get('{0}限购 : {1}/{2}', PERIODS[kind] ?? '永久', single, most);
  }
  return total >= 0 ? Lang.get('限购 : {0}/{1}', total, splitNum(allLimit, '#')[1] ?? 0) : '';
}

/** In the guild's shop a row may say what it wants in place of its limit. */
export class UnionStoreItemRender extends StoreItemRender {
  protected override showLimit(row: StoreRow): void {
    super.showLimit(row);
    const { singleLimit, showText, showCondition, buyCondition } = row;
    const closed = !Logic.checkCondition(buyCondition);
    if (showText && Logic.checkCondition(showCondition) && (!singleLimit || closed)) this.txt_limit.markup = showText;
    if (closed) this.buyGro.enabled = false;
  }
}
