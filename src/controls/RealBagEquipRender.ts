// The cell of bag and warehouse: what lies in it can be dragged elsewhere.
import { BagEquipRender } from './BagEquipRender.ts';

export class RealBagEquipRender extends BagEquipRender {
  /** Shows the icon again after a drag. */
  clearMouseUp(): void {}
}
