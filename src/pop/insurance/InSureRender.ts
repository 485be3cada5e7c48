// The cell of a piece that can be insured; a tap chooses it.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';

export class InSureRender extends BagEquipRender {
  protected override readonly framed = true;
}
