// Material for a star is missing: it is bought with the attempt, from now on by itself when the player wants so.
import { itemCell } from '../../controls/cells.ts';
import { itemMarkup } from '../../controls/itemName.ts';
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { button, checkBox, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { UpStarRow } from '../../tables/forge.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { packPairs, pairs } from '../../utils/packed.ts';
import { type Attempt, missing, raiseStar } from './raiseStar.ts';

/** More than any star takes. */
const ALL = 999;
const SIZE = { width: 420, height: 264 };
const QStarBuyNumAlertSkin = popSkin(
  { title: '购买材料', ...SIZE },
  {
    item: itemCell({ x: 36, y: 68 }),
    txt_desc: label('', { x: 116, y: 74, width: 270 }),
    ckb_auto: checkBox('以后材料不足时自动购买', { x: 36, y: 152 }),
    btn_cancel: button('取 消', { x: 48, y: 204, width: 140 }),
    btn_sure: button('购买并强星', { main: true, x: 232, y: 204, width: 140 }),
  },
);

export class QStarBuyNumAlert extends skinned(PopUpBase, QStarBuyNumAlertSkin) {
  protected override modal = true;
  protected override myCreated(): void {
    super.myCreated();
    this.btn_cancel.on(TP, () => this.closeUI());
    this.btn_sure.on(TP, () => this.buy());
  }
  private get asked() {
    return this.opd.data as Attempt & { cfg: UpStarRow };
  }
  protected override refr(): void {
    super.refr();
    const { cfg } = this.asked;
    const { itemId, count } = missing(cfg.cost) ?? { itemId: 0, count: 0 };
    const price = packPairs(pairs(cfg.buyCost).map(([coin, each]) => [coin, each * count]));
    this.item.data = { itemId, count };
    this.txt_desc.markup = `${itemMarkup(itemId)} 还差${count}个`;
    this.addUseConsumption({ cost: price, costStr: '花费：', needShowAll: true }, 116, 104);
  }
  private buy(): void {
    if (this.ckb_auto.selected) gd.player.autoBuyQStarNum = ALL;
    raiseStar(this.asked, missing(this.asked.cfg.cost)?.count ?? 0);
    this.closeUI();
  }
}
