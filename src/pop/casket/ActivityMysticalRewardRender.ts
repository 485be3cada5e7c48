// One box of the casket's board: closed, or with what was in it, or with the way up.
import { itemCell } from '../../controls/cells.ts';
import { flyItem } from '../../controls/flyItems.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { Awaited } from '../../ui/Awaited.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { turnOver } from '../../ui/turnOver.ts';
import { prizesOf } from './casket.ts';

/** Its place on the board, and the activity. */
export type Slot = { slot: number; activityId: number };

const SIZE = 66;
const ActivityMysticalRewardRenderSkin = skin(
  { width: SIZE, height: SIZE },
  {
    // Turns about its middle.
    grp: group(
      { x: SIZE / 2, width: SIZE, height: SIZE },
      { cell: itemCell({ x: -30, y: 3 }), img_closed: image('casket_box', { x: -SIZE / 2, width: SIZE, height: SIZE }) },
    ),
  },
);
export class ActivityMysticalRewardRender extends skinned(Renderer<Slot>, ActivityMysticalRewardRenderSkin) {
  /** A refused box stays closed, and none turns over in its place. */
  private readonly opening = new Awaited(this, () => this.settle());
  private get bean() {
    return gd.activity.casket.Mysticallist[this.data.slot];
  }
  protected override createChildren(): void {
    super.createChildren();
    assign(this as ActivityMysticalRewardRender, { touchEnabled: true, cursor: 'pointer' });
    this.on(TP, () => {
      if (!this.bean) this.ask();
      else if (this.bean.special) this.leadOn();
    });
  }
  protected override dataChanged(): void {
    const { bean } = this;
    const { normal, special } = prizesOf(this.data.activityId);
    const isPrize = ({ id }: { id: number }) => id === bean?.cfgId;
    const prize = bean && !bean.special ? (normal.find(isPrize) ?? special.find(isPrize)) : undefined;
    this.img_closed.visible = !bean;
    this.cell.visible = !!bean && !bean.special;
    this.cell.data = prize ?? null;
    loopEffect(this.grp, 'MysticalRewardEff', !!bean?.special, -SIZE / 2);
  }
  /** The way up was found already: what is left here may not be worth it. */
  private ask(): void {
    const { casket } = gd.activity;
    if (casket.MysticalState) askOnce({ ask: QuestionId.openMoreCaskets, flag: [casket, 'MysticalClickShow'] }, () => this.open());
    else this.open();
  }
  /** Both answers open it; the question is only how quickly. */
  private open(): void {
    const { activity } = gd;
    const { slot, activityId } = this.data;
    const go = () => {
      this.opening.begin();
      net.ActivityModel.ins().openCasketBox(activityId, activity.casket.Mystics, slot);
    };
    activity.casket.Mystiindex = slot;
    if (!activity.casket.MysticalRewardShow) {
      go();
      return;
    }
    const answered = (answer: string) => {
      if (answer.startsWith('CLOSE')) {
        activity.casket.Mystiindex = -1;
        return;
      }
      activity.casket.Mysticalose = answer.startsWith('AGREE');
      if (answer.endsWith('_SELECT')) activity.casket.MysticalRewardShow = false;
      go();
    };
    alertDlgManager.showAlertById(QuestionId.openCasketsQuickly, answered, undefined, true);
  }
  private leadOn(): void {
    const { activity } = gd;
    const go = () => {
      activity.casket.Mystiindex = -1;
      net.ActivityModel.ins().climbCasket(this.data.activityId);
    };
    askOnce({ ask: QuestionId.nextCasketFloor, flag: [activity.casket, 'MysticalInteShow'] }, go);
  }
  /** Another box may have been tapped meanwhile: its answer is still to come. */
  private settle(): void {
    const { casket } = gd.activity;
    if (casket.Mystiindex === this.data.slot) casket.Mystiindex = -1;
  }
  /** What was just opened flies into the bag. */
  reveal(quickly: boolean): void {
    this.opening.end();
    const show = () => {
      this.dataChanged();
      if (this.cell.visible) flyItem(this.cell, this.cell.data?.itemId ?? 0);
      this.settle();
    };
    if (quickly) show();
    else turnOver(this.grp, show);
  }
}
