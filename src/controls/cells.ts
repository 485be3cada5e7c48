// Item cells of other sizes, and both as parts of skins.
import type { List } from '../kit/list.ts';
import { list, type Props, partOf } from '../kit/skin.ts';
import { loopEffect } from '../ui/loopEffect.ts';
import { BagEquipRender, type Cell } from './BagEquipRender.ts';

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

/** Framed while its list has chosen it. */
export class FramedCell extends BagEquipRender {
  protected override readonly framed = true;
}
/** A tap only chooses it: the resting pointer shows the tooltip. */
export class ChoiceCell extends FramedCell {
  protected override doMobileTouch(): void {}
}

/** It glows: what an investment brings. */
export class TouziitemRender extends BagEquipRender {
  protected override dataChanged(): void {
    super.dataChanged();
    loopEffect(this, 'qiandaoSelEff1', !!this.data, -8, -8);
  }
}

/** A single cell: `cell0: itemCell({ x: 80 })`, and in the window `this.cell0.data = …`. */
export const itemCell = partOf(BagEquipRender);
/** A row of cells: `rewards: rewardList({ y: 300 })`, and in the window `this.rewards.items = …`. */
export const rewardList = (props: Props<List<Cell>> = {}) => list(BagEquipRender, { columns: Number.POSITIVE_INFINITY, gap: 8, ...props });
