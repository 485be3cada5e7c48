// What can be bought with money.
import { purse } from '../../controls/purse.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { RechargeRow } from '../../tables/rules.ts';
import { onTitle } from '../../ui/MoneyBar.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Logic } from '../../utils/Logic.ts';

const CHARM = 2;

const SIZE = { width: 274, height: 196 };
const RechargeRenderSkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  img_pile: image('', { x: 97, y: 14, width: 80, height: 80 }),
  txt_name: label('', { y: 104, width: SIZE.width, align: 'center', size: 20, color: 'heading' }),
  btn_buy: button('', { x: 67, y: 144, width: 140, height: 40 }),
});
class RechargeRender extends skinned(Renderer<RechargeRow>, RechargeRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_buy.on(TP, () => Logic.toPayByCfg(this.data));
  }
  protected override dataChanged(): void {
    const { name, money, shelf = 0 } = this.data;
    this.img_pile.source = `recharge_${Math.min(shelf, 6)}`;
    this.txt_name.text = name;
    this.btn_buy.label = `¥ ${money}`;
  }
}

const RechargePageSkin = skin(
  { width: 848, height: 460 },
  {
    purse: purse({ y: 2 }),
    line: image('line', { y: 42, width: 848, height: 2 }),
    scroll: scroller({ y: 50, width: 848, height: 410 }, { offers: list(RechargeRender, { columns: 3, gap: 10 }) }),
  },
);
export class RechargePage extends skinned(UIBase, RechargePageSkin) {
  static readonly traits = { sells: true } as const;
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
    this.purse.items = [CHARM];
    if (onTitle(CHARM)) {
      this.purse.visible = this.line.visible = false;
      this.scroll.y = 0;
    }
    const rows = Object.values(cm.recharge).flatMap((row) => (row?.shelf ? row : []));
    this.offers.items = rows.sort((a, b) => (a.shelf ?? 0) - (b.shelf ?? 0));
  }
  override update(id: Note): void {
    if (id === 'currencies') this.purse.items = [CHARM];
  }
}
