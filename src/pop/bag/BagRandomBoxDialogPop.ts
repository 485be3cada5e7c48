// A box that gives one of its prizes by chance; without the light boxes open by themselves, if the player wants.
import { assign } from '../../engine/assign.ts';
import { gd } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { Label } from '../../kit/label.ts';
import { CheckBox } from '../../kit/toggle.ts';
import { ChanceDialog } from './ChanceDialog.ts';

const AUTO = 300;

export class BagRandomBoxDialogPop extends ChanceDialog {
  protected readonly again = '开启下个';
  private checkboxAuto: CheckBox | null = null;

  protected get showsEffect(): boolean {
    return gd.bag.bagRandomBoxShowEff;
  }
  protected set showsEffect(on: boolean) {
    gd.bag.bagRandomBoxShowEff = on;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.checkbox.change.on(() => this.showAuto());
    this.every(AUTO, () => {
      if (this.checkboxAuto?.selected && !this.next()) this.checkboxAuto.selected = false;
    });
    if (!gameVars.isMARLO) return;
    const chances = this.addChild(assign(new Label(), { y: -20, width: this.width, align: 'center', style: 46, measurable: false }));
    chances.text = '此宝箱中所有道具等概率';
  }
  protected override refr(): void {
    super.refr();
    this.showAuto();
  }
  private showAuto(): void {
    const { checkbox } = this;
    if (checkbox.selected)
      this.checkboxAuto ??= this.addChild(assign(new CheckBox(), { x: checkbox.x, y: checkbox.y + 27, label: '自动开启' }));
    if (!this.checkboxAuto) return;
    this.checkboxAuto.visible = checkbox.selected;
    if (!checkbox.selected) this.checkboxAuto.selected = false;
  }
}
