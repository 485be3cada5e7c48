// Escorts on the own server: a simple cart or a good one, and for a price the way is done at once.
import { CostComponent } from '../../controls/CostComponent.ts';
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net } from '../../globals.ts';
import { button, group, image, label, radio, radioGroup, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ChallengeRow } from '../../tables/maps.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { onNextMap } from '../../ui/wayBack.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { PAGE, showTitle, title } from './place.ts';

const ROW = 404;
const VALLEY = 5279;
const HERE = 1;
const [SIMPLE, GOOD] = [0, 1];

export const CARS = ['低级镖车', '高级镖车'];
const car = (value: number, x: number) =>
  radio(CARS[value] ?? '', value, { x, y: 84, width: 190, height: 60, up: `cart-${value}`, down: `cart-${value}-on` });
/** What both kinds of escorts show. */
export const escortParts = {
  bg: image('cell', { ...PAGE, grid: 8 }),
  img_title: image('', title),
  cars: radioGroup({}, { btn_car0: car(SIMPLE, 214), btn_car1: car(GOOD, 444) }),
  txt_rewards: label('押镖奖励', { y: 166, width: PAGE.width, align: 'center', size: 16, color: 'heading' }),
  rewards: rewardList({ y: 192 }),
  txt_count: label('', { y: 270, width: PAGE.width, align: 'center', size: 16 }),
  grp_cost: group({ x: 220, y: 310 }, {}),
  btn_go: button('立即前往', { main: true, x: 234, y: 348, width: 150, height: 44 }),
};
const DragonVillaExpressSkin = skin(PAGE, {
  ...escortParts,
  grp_finish: group({ x: 450, y: 310 }, {}),
  btn_finish: button('立即完成', { x: 464, y: 348, width: 150, height: 44 }),
});
/** How many of those allowed for today are done, red when none is left. */
export const doneOf = (done: number, most: number): string => Html.met(`${done}/${most}`, done < most);
/** Outside the hours of double rewards one is asked first. */
export function startCart(carId: number, type: number): void {
  const start = () => {
    gd.yabiao.requestStart(carId, type);
    Logic.hideAllPopup();
  };
  const answered = (answer: string) => answer.startsWith('AGREE') && start();
  if (gd.yabiao.isDoubleEms()) start();
  else alertDlgManager.showAlertById(QuestionId.escortNotDouble, answered, [gd.yabiao.doubleHours], false, cm.biaoche[carId]?.cost);
}
export class DragonVillaExpress extends skinned(UIBase, DragonVillaExpressSkin) {
  private cost!: CostComponent;
  private finish!: CostComponent;

  private get row(): ChallengeRow | undefined {
    return (this.opd.data as ChallengeRow | undefined) ?? cm.bossTiaoZhan[ROW];
  }
  private get inValley(): boolean {
    return gd.map.curMapId === VALLEY;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.cost = new CostComponent(this.grp_cost);
    this.finish = new CostComponent(this.grp_finish, { named: true });
    this.cars.change.on(() => this.showCar());
    this.btn_go.on(TP, () => this.go());
    this.btn_finish.on(TP, () => this.complete());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.yabiao);
    net.EscortModel.ins().ask(HERE);
    showTitle(this.img_title, this.row?.type);
    const offers = gd.serv.openDay >= Number(cm.global[GlobalId.escortFinishDay]?.value);
    this.btn_finish.visible = this.grp_finish.visible = offers;
    this.btn_go.x = offers ? 234 : 349;
    this.cars.selectedValue = GOOD;
    this.showCar();
    this.showCount();
  }
  override update(id: Note): void {
    if (id === 'escortsLeft') this.showCount();
  }
  private showCar(): void {
    const chosen = this.cars.selectedValue;
    const { cost = '', reward } = cm.biaoche[chosen] ?? {};
    this.rewards.items = BoxUtil.getItemOrBox(reward);
    this.rewards.x = (PAGE.width - this.rewards.contentWidth) / 2;
    this.cost.setCost(cost);
    this.finish.setCost([cm.global[GlobalId.escortFinishPrice]?.value, cost].filter(Boolean).join('&'));
    this.btn_go.label = this.inValley ? `接取${CARS[chosen]}` : '立即前往';
  }
  private showCount(): void {
    this.txt_count.markup = `今日押镖次数：${doneOf(gd.yabiao.emsNum, gd.yabiao.emsMaxNum)}`;
  }
  private go(): void {
    if (!this.inValley) this.walk();
    else if (this.cost.satisfied(true)) startCart(this.cars.selectedValue, HERE);
  }
  /** On arrival it goes with the chosen cart, if that can be paid; whoever leaves the valley can choose again. */
  private walk(): void {
    if (!Logic.setOut(Logic.deliverToFindNpc(Number(this.row?.deliver)))) return;
    gd.yabiao.chosenCar = this.cost.satisfied() ? this.cars.selectedValue : undefined;
    onNextMap(() => onNextMap(() => delete gd.yabiao.chosenCar));
  }
  private complete(): void {
    if (!this.inValley) {
      this.walk();
      return;
    }
    if (!this.cost.satisfied(true)) return;
    const escorts = net.EscortModel.ins();
    if (this.cars.selectedValue === GOOD) escorts.chooseCart(0, 0, 1);
    escorts.start();
  }
}
