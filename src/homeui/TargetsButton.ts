// Opens and closes the list of those whom the player could strike.
import { TP } from '../engine/touch.ts';
import { mStage, uim } from '../globals.ts';
import { button, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIType } from '../ui/uiTypes.ts';

const SIZE = 44;
const TargetsButtonSkin = skin(
  { width: SIZE, height: SIZE },
  { btn_targets: button('', { width: SIZE, height: SIZE, up: 'btn_targets' }) },
);

export class TargetsButton extends skinned(UIBase, TargetsButtonSkin) {
  protected override myCreated(): void {
    this.btn_targets.on(TP, () => uim.showOrHide(UIType.targets));
  }
  /** Above the switch of automatic fighting. */
  override onResize(width: number, height: number): void {
    this.position.set(width - mStage.safeRight - 62, height - 396);
  }
}
