// Escorts across servers: a simple cart, or a good one for a price. On the way others may rob it.
import { CostComponent } from '../../controls/CostComponent.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { CartRow } from '../../tables/maps.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { CARS, doneOf, escortParts, startCart } from './DragonVillaExpress.ts';
import { PAGE, showTitle } from './place.ts';

const ACROSS = 2;
const VALLEY = 6077;
export const CROSS_ESCORTS = 506083;
const TITLE = 406;
const GOOD = 1;

const CrossServerExpressSkin = skin(PAGE, {
  ...escortParts,
  btn_ysp: button('', { x: 760, y: 16, width: 64, height: 64, up: 'spell-book', grid: 0 }),
  txt_ysp: label('驭兽谱', { x: 742, y: 82, width: 100, align: 'center', size: 14 }),
});
export class CrossServerExpress extends skinned(UIBase, CrossServerExpressSkin) {
  private cost!: CostComponent;
  private readonly carts: CartRow[] = [];

  private get inValley(): boolean {
    return gd.map.curMapId === VALLEY;
  }
  protected override myCreated(): void {
    super.myCreated();
    const rows = Object.values(cm.biaoche).flatMap((row) => (row?.type === ACROSS ? [row] : []));
    this.carts.push(...rows.sort((a, b) => a.biaolv - b.biaolv));
    this.cost = new CostComponent(this.grp_cost);
    this.btn_go.x = (PAGE.width - this.btn_go.width) / 2;
    this.grp_cost.x = this.btn_go.x;
    this.cars.change.on(() => this.showCar());
    this.btn_go.on(TP, () => this.go());
    this.btn_ysp.on(TP, () => void uim.show(UIType.beastManual));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.yabiao);
    net.EscortModel.ins().ask(ACROSS);
    showTitle(this.img_title, TITLE);
    this.cars.selectedValue = GOOD;
    this.showCar();
    this.showCounts();
    this.showManual();
  }
  override update(id: Note): void {
    if (id === 'escortsLeft') this.showCounts();
    if (id === 'escortManual') this.showManual();
  }
  private showCar(): void {
    const chosen = this.cars.selectedValue;
    this.rewards.items = BoxUtil.getItemOrBox(this.carts[chosen]?.reward);
    this.rewards.x = (PAGE.width - this.rewards.contentWidth) / 2;
    // Each row says what the next better cart costs.
    this.cost.setCost(this.carts[chosen - 1]?.cost);
    this.btn_go.label = this.inValley ? `接取${CARS[chosen]}` : '立即前往';
  }
  private showCounts(): void {
    const { emsNumKf, emsMaxNumKf, kfRobCount } = gd.yabiao;
    const [, robberies = 0] = splitNum(cm.global[GlobalId.cartRobberies]?.value, '#');
    this.txt_count.markup = `今日押镖次数:${doneOf(emsNumKf, emsMaxNumKf)}　　今日劫镖次数:${doneOf(kfRobCount, robberies)}`;
  }
  private showManual(): void {
    const { isYspActive: active } = gd.yabiao;
    const ready = !active && Logic.checkCostItems(cm.yushoupu[1]?.cost);
    this.btn_ysp.visible = this.txt_ysp.visible = active || ready;
    this.updateHint(this.btn_ysp, ready, 18, 4);
  }
  private go(): void {
    if (!this.inValley) {
      Logic.setOut(Logic.deliverToFindNpc(CROSS_ESCORTS));
      return;
    }
    const cart = this.carts[this.cars.selectedValue];
    if (cart && this.cost.satisfied(true)) startCart(cart.id, ACROSS);
  }
}
