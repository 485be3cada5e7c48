// The cell of an awakening slot: its level, a dot when it can be strengthened, and its sign while nothing is worn there.
import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import { gd } from '../../globals.ts';
import { updateHint } from '../../ui/marks.ts';

/** Slots that are drawn larger, about their middle. */
const LARGE = [106, 108];

export class AwakeRender extends EquipItemRender {
  protected override readonly framed = true;

  protected override dataChanged(): void {
    super.dataChanged();
    const { index = 0, heroType = 1, isNull = false } = this.data ?? {};
    const isLarge = LARGE.includes(index);
    this.scale.set(isLarge ? 1.2 : 1);
    this.pivot.set(isLarge ? 5 : 0);
    const level = isNull ? 0 : gd.awake.levelOf(index, heroType);
    this.write('level', level ? `+${level}` : '', { x: 12, y: 41, width: 45, align: 'right', color: 'good' });
    if (isNull) this.draw('icon', `awake_${index}`);
    updateHint(this, !isNull && gd.awake.checkQh(index, heroType));
  }
}
