// What stands in the window of ways to get an item: shop rows that sell it, and places where it is earned.
import { itemCell } from '../controls/cells.ts';
import { packName } from '../controls/itemName.ts';
import { runningText } from '../controls/RunningText.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, ncm, uim } from '../globals.ts';
import { Renderer } from '../kit/renderer.ts';
import { button, image, input, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { UIType } from '../ui/uiTypes.ts';
import { BoxUtil } from '../utils/BoxUtil.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import type { WayVo } from '../utils/rules/ways.ts';

export const ROW_GAP = 8;
/** Its row leads to no further window. */
const COMBINED_SKILLS = 10005;
const MOST = 999;
const ENOUGH = 50;
const SHORT = 49;

const BuyRowSkin = skin(
  { width: 380, height: 72 },
  {
    bg: image('cell', { width: 380, height: 72, grid: 8 }),
    cell: itemCell({ x: 6, y: 6 }),
    txt_name: runningText({ x: 76, y: 10, width: 150 }),
    img_costIcon: image('', { x: 76, y: 39, width: 20, height: 20 }),
    txt_cost: label('', { x: 100, y: 39 }),
    input_buy: input({ x: 226, y: 18, width: 56, height: 36, keys: 'numeric', limit: 3 }),
    btn_buy: button('购 买', { x: 290, y: 18, width: 80 }),
  },
);
export class ZWayGetOfBuyItemRender extends skinned(Renderer<{ storeId: number }>, BuyRowSkin) {
  /** The goods that the number was proposed for: what is typed stays when only prices or the bag change. */
  private counted = 0;

  private get row() {
    return cm.store[this.data.storeId];
  }
  private get count(): number {
    return Math.min(MOST, Math.max(1, Math.trunc(Number(this.input_buy.text)) || 1));
  }
  private get total(): number {
    return this.row ? gd.store.getTotal(this.row, this.count) : 0;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.input_buy.change.on(() => this.showCost());
    this.input_buy.focusChange.on((on) => {
      if (!on) this.input_buy.text = String(this.count);
    });
    this.btn_buy.on(TP, () => this.buy());
  }
  /** What the row shortens is told in full before it is paid. */
  private buy(): void {
    const { row, count, total } = this;
    const isShortened = Html.numToWan1(total) !== String(total);
    gd.store.commonBuy(row && isShortened ? { ...row, remind: 1 } : row, count);
  }
  protected override dataChanged(): void {
    const { row } = this;
    if (!row) return;
    const items = BoxUtil.getItemOrBox(row.itemId);
    const [item] = items;
    this.cell.data = item;
    assign(this.txt_name, packName(items));
    this.img_costIcon.source = CommonUtils.getMoneyIcon(row.moneyType);
    if (this.counted !== row.id) this.input_buy.text = String(row.count ?? 1);
    this.counted = row.id;
    this.showCost();
    if (item?.itemId !== COMBINED_SKILLS || CommonUtils.isHejiSkillBook) return;
    CommonUtils.isHejiSkillBook = true;
    this.owns(() => {
      CommonUtils.isHejiSkillBook = false;
    });
  }
  private showCost(): void {
    const { row, txt_cost, total } = this;
    if (!row) return;
    txt_cost.text = Html.numToWan1(total);
    txt_cost.style = total > gd.bag.getCount(row.moneyType, { merge: true }) ? SHORT : ENOUGH;
  }
}

const WayRowSkin = skin(
  { width: 186, height: 52 },
  {
    bg: image('cell', { width: 186, height: 52, grid: 8 }),
    icon: image('', { x: 8, y: 8, width: 36, height: 36 }),
    txt_name: label('', { x: 52, y: 6, width: 130 }),
    txt_go: label('', { x: 52, y: 28, width: 130, size: 13 }),
  },
);
export class ZWayGetOfWayItemRender extends skinned(Renderer<WayVo>, WayRowSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.cursor = 'pointer';
    this.on(TP, () => this.go());
  }
  protected override dataChanged(): void {
    const { txt, icon, condOK, conditions } = this.data;
    this.icon.source = ResUrl.url(icon, 8);
    this.txt_name.text = txt;
    this.txt_go.text = condOK ? '前往' : Logic.getDiscontentCondition(conditions);
    this.txt_go.style = condOK ? ENOUGH : SHORT;
  }
  private go(): void {
    const { condOK, conditions, link } = this.data;
    if (!condOK) {
      ncm.err(Logic.getConditionListShow(conditions));
      return;
    }
    uim.hide(UIType.itemSources);
    Logic.checkLinkOpen2(link);
  }
}
