// The wheel on the middle floor: eight prizes, each won once, each spin dearer than the last.

import { CostComponent } from '../../controls/CostComponent.ts';
import { itemCell } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { ease } from '../../engine/ease.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, ncm, net } from '../../globals.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Lang } from '../../utils/Lang.ts';
import { splitNum } from '../../utils/packed.ts';

const PRICED = 2;
const COUNT = 8;
const TURN = 360 / COUNT;
const ROUNDS = 3;
const BLINK = 100;

const MIDDLE = { x: 230, y: 230 };
const RADIUS = 160;
const HALF = 30;
const cell = (at: number) => {
  const angle = (at * TURN * Math.PI) / 180;
  return itemCell({ x: MIDDLE.x + RADIUS * Math.sin(angle) - HALF, y: MIDDLE.y - RADIUS * Math.cos(angle) - HALF });
};
const LingLongTaCircleSkin = skin(
  { width: 848, height: 460 },
  {
    img_wheel: image('wheel-ground', { width: 460, height: 460 }),
    ...{ cell0: cell(0), cell1: cell(1), cell2: cell(2), cell3: cell(3), cell4: cell(4), cell5: cell(5), cell6: cell(6), cell7: cell(7) },
    // Both turn about the middle.
    grp_frame: group(MIDDLE, { img_frame: image('com_selectImg3', { x: -HALF - 3, y: -RADIUS - HALF - 3, width: 66, height: 66 }) }),
    img_pointer: image('wheel-arrow', { ...MIDDLE, width: 110, height: 110 }),
    bg: image('cell', { x: 480, width: 368, height: 460, grid: 8 }),
    txt_desc: label('', { x: 504, y: 28, width: 320, height: 290, lineHeight: 28 }),
    grp_cost: group({ x: 592, y: 346 }, {}),
    btn_start: button('抽 奖', { main: true, x: 584, y: 386, width: 160, height: 48, size: 18 }),
  },
);
export class LingLongTaCircle extends skinned(UIBase, LingLongTaCircleSkin) {
  private isTurning = false;
  /** Lets out what the wheel has brought. */
  private tell = () => {};
  private cost: CostComponent | null = null;

  protected override myCreated(): void {
    super.myCreated();
    this.img_pointer.pivot.set(55);
    this.cost = new CostComponent(this.grp_cost);
    this.txt_desc.markup = Lang.getId(TextId.towerWheel);
    this.btn_start.on(TP, () => this.start());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.arpgInst);
    this.showWheel();
    net.DuplicateModel.ins().askWheel();
  }
  override update(id: Note): void {
    const circle = gd.arpgInst.lltCircle;
    if (id !== 'diceCircle' || !circle) return;
    if (circle.isRotate) {
      circle.isRotate = false;
      this.spin(circle.curIndex - 1);
    } else if (!this.isTurning) this.showWheel();
  }
  private start(): void {
    const circle = gd.arpgInst.lltCircle;
    if (this.isTurning || !circle) return;
    if (circle.count >= COUNT) ncm.err('当前奖励已领完，请继续前往下一层');
    else if (this.cost?.satisfied(true)) net.DuplicateModel.ins().spinWheel();
  }
  private showWheel(): void {
    const circle = gd.arpgInst.lltCircle;
    if (!circle) return;
    const price = splitNum(String(cm.global[GlobalId.wheelPrices]?.value ?? ''), '#')[circle.count];
    if (circle.count < COUNT) this.cost?.setCost(`${PRICED}#${price ?? 0}`);
    const cells = [this.cell0, this.cell1, this.cell2, this.cell3, this.cell4, this.cell5, this.cell6, this.cell7];
    const prizes = [...circle.dialList].sort((a, b) => a.index - b.index);
    for (const [i, { itemId, count, state }] of prizes.entries()) {
      const one = cells[i];
      if (one) one.data = { itemId, count, taken: state !== 0 };
    }
  }
  /** Where the arrow points; the frame jumps from prize to prize. */
  get arrow(): number {
    return this.img_pointer.rotation;
  }
  set arrow(degrees: number) {
    this.img_pointer.rotation = degrees;
    this.grp_frame.rotation = Math.round(degrees / TURN) * TURN;
  }
  /** The arrow stops anywhere beside its prize, and the frame blinks. */
  private spin(place: number): void {
    this.isTurning = true;
    this.tell = this.owns(ncm.keepBack());
    this.arrow %= 360;
    clock
      .tween<{ arrow: number }>(this)
      .to({ arrow: ROUNDS * 360 + TURN * (place + Math.random() - 0.5) }, (3 + place / COUNT) * 1000, ease.cubicInOut)
      .call(() => this.blink(6));
  }
  private blink(left: number): void {
    this.grp_frame.visible = left % 2 === 0;
    if (left) {
      this.after(BLINK, () => this.blink(left - 1));
      return;
    }
    this.isTurning = false;
    this.tell();
    this.showWheel();
  }
}
