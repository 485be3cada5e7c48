// A better chance for the next attempt, bought in units.
import { costIcon } from '../../controls/costIcon.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, checkBox, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { UpStarRow } from '../../tables/forge.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Html } from '../../utils/Html.ts';
import { pairs } from '../../utils/packed.ts';
import { openForm } from '../../utils/rules/prices.ts';

type Choice = { units: number; chance: number; coin: number; price: number };
const ROW = { width: 388, height: 44 };

export class QStarBuyGailvItem extends skinned(
  Renderer<Choice>,
  skin(ROW, {
    bg: image('cell', { ...ROW, grid: 8 }),
    txt_chance: label('', { x: 16, y: 11, width: 180 }),
    grp_coin: group({ y: 12 }, {}),
    txt_price: label('', { x: 264, y: 11, width: 108, align: 'right' }),
  }),
) {
  protected override dataChanged(): void {
    const { chance, coin, price } = this.data;
    this.txt_chance.markup = `成功率 ${Html.str(`+${chance / 100}%`, 'good')}`;
    for (const old of [...this.grp_coin.children]) old.destroy();
    this.grp_coin.addChild(costIcon(openForm(coin)));
    this.txt_price.text = price;
    this.grp_coin.x = ROW.width - 16 - this.txt_price.textWidth - 26;
    this.txt_price.color = gd.bag.getCount(coin, { merge: true }) < price ? 'bad' : 'plain';
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

const QStarBuyGailvAlertSkin = popSkin(
  { title: '提升成功率', width: 420, height: 430 },
  {
    choices: list(QStarBuyGailvItem, { x: 16, y: 56, gap: 4, virtual: false }),
    ckb_lock: checkBox('锁定选择', { x: 24, y: 382 }),
    btn_sure: button('确 定', { x: 264, y: 376, width: 140 }),
  },
);
export class QStarBuyGailvAlert extends skinned(PopUpBase, QStarBuyGailvAlertSkin) {
  protected override modal = true;
  protected override myCreated(): void {
    super.myCreated();
    this.btn_sure.on(TP, () => this.take());
  }
  protected override refr(): void {
    super.refr();
    const { chance, addChance, addCost, addMost } = this.offer;
    const [[coin, price] = [0, 0]] = pairs(addCost);
    // Nobody pays for more than certainty.
    const most = Math.min(addMost, Math.ceil((10_000 - chance) / addChance));
    this.choices.items = Array.from({ length: most }, (_, i) => ({
      units: i + 1,
      chance: (i + 1) * addChance,
      coin,
      price: (i + 1) * price,
    }));
    const [units, locked] = this.taken;
    this.choices.selectedIndex = Math.max(0, units - 1);
    this.ckb_lock.selected = locked;
  }
  protected get offer(): Pick<UpStarRow, 'chance' | 'addChance' | 'addCost' | 'addMost'> {
    return this.opd.data as UpStarRow;
  }
  protected get taken(): [units: number, locked: boolean] {
    return [gd.bag.QStarBuyGailvSelectNum, gd.bag.QStarBuyGailvLock === 1];
  }
  protected keep(units: number, locked: boolean): void {
    assign(gd.bag, { QStarBuyGailv: units > 0, QStarBuyGailvSelectNum: units, QStarBuyGailvLock: Number(locked) });
  }
  private take(): void {
    this.keep(this.choices.selectedItem?.units ?? 0, this.ckb_lock.selected);
    gd.forge.sendNotif('chanceBought');
    this.closeUI();
  }
}
