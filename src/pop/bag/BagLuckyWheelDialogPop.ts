// The lucky wheel: a turn for each of its tickets.
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { ChanceDialog } from './ChanceDialog.ts';

export class BagLuckyWheelDialogPop extends ChanceDialog {
  protected readonly again = '再转一次';

  protected get showsEffect(): boolean {
    return gd.bag.bagLuckyWheelShowEff;
  }
  protected set showsEffect(on: boolean) {
    gd.bag.bagLuckyWheelShowEff = on;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_open.label = '转 动';
    // A touch beside the wheel closes it, but not while it turns.
    this.bgRect?.on(TP, () => this.spins || this.closeUI());
  }
}
