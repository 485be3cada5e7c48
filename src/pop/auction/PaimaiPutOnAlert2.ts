// Lists an item: how many, from which price, for which currency, for whom.
import { itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import { quantity } from '../../controls/Quantity.ts';
import type { GridData } from '../../data/items/GridData.ts';
import { AuctionParam } from '../../data/PaimaiData.ts';
import { assign } from '../../engine/assign.ts';
import type { TextInput } from '../../engine/input.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { button, image, input, label, radio, radioGroup } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

const DIAMOND = 2;
const MOST = 99_999_999;
const [WORLD, GUILD] = [0, 1];

const caption = (text: string, y: number) => label(text, { x: 24, y, width: 76, align: 'right', color: 'quiet' });
const price = (y: number) => input({ x: 140, y, width: 150, height: 36, keys: 'numeric', limit: 9 });
const choice = (text: string, value: number, x: number) => radio(text, value, { x, width: 104, height: 34 });
const PaimaiPutOnAlert2Skin = popSkin(
  { title: '上 架', width: 480, height: 464 },
  {
    item: itemCell({ x: 210, y: 60 }),
    txt_name: label('', { y: 126, width: 480, align: 'center', size: 18 }),
    cap0: caption('数量', 166),
    count: quantity({ x: 112, y: 158 }),
    cap1: caption('货币', 212),
    coins: radioGroup({ x: 112, y: 204 }, { checkBtn0: choice('', 0, 0), checkBtn1: choice('', 0, 112), checkBtn2: choice('', 0, 224) }),
    cap2: caption('起拍价', 258),
    icon0: image('', { x: 112, y: 258, width: 20, height: 20 }),
    txt_price: price(250),
    cap3: caption('一口价', 304),
    icon1: image('', { x: 112, y: 304, width: 20, height: 20 }),
    txt_onceprice: price(296),
    txt_once: label('0为不设一口价', { x: 300, y: 304, size: 14, color: 'quiet' }),
    cap4: caption('出售给', 350),
    targets: radioGroup({ x: 112, y: 342 }, { btn_world: choice('全服', WORLD, 0), btn_union: choice('行会', GUILD, 112) }),
    btn_cancel: button('取 消', { x: 96, y: 404, width: 128 }),
    btn_puton: button('上 架', { main: true, free: true, x: 256, y: 404, width: 128 }),
  },
);

/** Opens with a copy of the picked item. */
export class PaimaiPutOnAlert2 extends skinned(PopUpBase, PaimaiPutOnAlert2Skin) {
  protected override modal = true;

  private get picked(): GridData {
    return this.opd.data as GridData;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_cancel.on(TP, () => this.closeUI());
    this.btn_puton.on(TP, () => this.list());
    this.coins.change.on((coin) => this.showCoin(coin));
    this.count.change.on(() => this.suggest());
    this.txt_price.focusChange.on((on) => on || check(this.txt_price, 1));
    this.txt_onceprice.focusChange.on((on) => on || check(this.txt_onceprice, 0));
  }
  protected override refr(): void {
    super.refr();
    const { picked } = this;
    this.item.data = picked;
    assign(this.txt_name, itemName(picked.itemId));
    this.count.max = picked.count ?? 1;
    this.count.value = this.count.max;
    const offered = splitNum(cm.global[GlobalId.auctionCurrencies]?.value, '#');
    for (const [at, button] of [this.checkBtn0, this.checkBtn1, this.checkBtn2].entries()) {
      const coin = offered[at] ?? 0;
      button.visible = coin > 0;
      button.value = coin;
      button.label = Logic.priceName(coin);
    }
    this.coins.selectedValue = DIAMOND;
    this.targets.selectedValue = WORLD;
    this.showCoin(DIAMOND);
    this.suggest();
  }
  private showCoin(coin: number): void {
    this.icon0.source = this.icon1.source = CommonUtils.getMoneyIcon(coin);
  }
  /** What so many usually cost; a price that the player has typed stays. */
  private suggest(): void {
    const params = gd.paimai.getItemPaimaiparam(this.picked.itemId ?? 0) ?? [];
    const propose = (field: TextInput, each: number) => {
      if (field.makesWay) field.text = String(Math.min(MOST, each * this.count.value));
    };
    propose(this.txt_price, params[AuctionParam.price] ?? 1);
    propose(this.txt_onceprice, params[AuctionParam.once] ?? 0);
  }
  private list(): void {
    const { picked, count } = this;
    if (!check(this.txt_price, 1) || !check(this.txt_onceprice, 0)) return;
    const [first, once] = [Number(this.txt_price.text), Number(this.txt_onceprice.text)];
    if (once && once < first) {
      ncm.err('一口价不能低于起拍价');
      return;
    }
    const forGuild = this.targets.selectedValue === GUILD;
    net.BourseModel.ins().sell(picked.lid, count.value, first, once, this.coins.selectedValue, forGuild);
    this.closeUI();
  }
}
/** Brings a price into its bounds; false when it was no number. */
function check(field: TextInput, least: number): boolean {
  const typed = field.text.trim() ? Number(field.text) : Number.NaN;
  if (Number.isNaN(typed)) {
    ncm.err('请输入数字！');
    field.text = '0';
    return false;
  }
  field.text = String(Math.min(MOST, Math.max(least, Math.trunc(typed))));
  return true;
}
