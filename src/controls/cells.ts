// Item cells of other sizes and grounds.
import { partOf } from '../kit/skin.ts';
import { BagEquipRender } from './BagEquipRender.ts';

export class BagEquipRender50 extends BagEquipRender {
  protected override readonly shrink = 50 / 60;
}
export class BagEquipRender48 extends BagEquipRender {
  protected override readonly shrink = 0.75;
}
export class BagEquipRender42 extends BagEquipRender {
  protected override readonly shrink = 0.7;
}
export class BagEquipRender40 extends BagEquipRender {
  protected override readonly shrink = 40 / 60;
}
/** For a part of a skin: `cell0: itemCell({ x: 80 })`. */
export const itemCell = partOf(BagEquipRender);
