// The target at the upper edge: a bar for beasts, another one for players and heroes.
import { skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import type { Entity } from '../../world/Entity.ts';
import { EntityType } from '../../world/types.ts';
import { place } from '../places.ts';
import { BossBloodView } from './BossBloodView.ts';
import { PlayerBloodView } from './PlayerBloodView.ts';
import type { TargetBar } from './TargetBar.ts';

export class BloodMainView extends skinned(UIBase, skin({ width: 320, height: 100 }, {})) {
  ui: TargetBar | null = null;

  protected override refr(): void {
    this.setinfo(this.opd.data as Entity | undefined);
  }
  /** Another target, or none. */
  setinfo(entity?: Entity): void {
    const Bar = entity?.entityType === EntityType.MONSTER ? BossBloodView : PlayerBloodView;
    if (this.ui && (!entity?.gameObject || !(this.ui instanceof Bar))) {
      this.ui.preDis();
      this.ui = null;
    }
    if (!entity?.gameObject) return;
    if (!this.ui) {
      this.ui = this.addChild(new Bar());
      this.ui.show(new UIData(entity));
    }
    // Also a new one, which would be seen empty until its own first drawing.
    this.ui.setselect(entity);
  }
  setHeadiInfo(): void {
    this.ui?.setHeadiInfo();
  }
  override onResize(): void {
    this.position.copyFrom(place('target'));
  }
}
