// A name and what it means, at a given point of the stage.
import { mStage } from '../globals.ts';
import { image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Capability } from '../shell/Capability.ts';
import { UIBase } from '../ui/UIBase.ts';

export const monsterTalentTipsSkin = skin(
  { width: 260, height: 60 },
  { bg: image('panel', { width: 260, height: 60, grid: 16 }), txt_name: label('', { x: 16, y: 14, width: 228, size: 14, lineHeight: 22 }) },
);
type Told = { pox: number; poy: number; info: { name: string; desc: string } };

export class monsterTalentTips extends skinned(UIBase, monsterTalentTipsSkin) {
  private get told(): Told | undefined {
    return this.opd.data as Told | undefined;
  }
  protected override myCreated(): void {
    super.myCreated();
    if (Capability.mobileUI) this.owns(mStage.on('pointerup', () => this.closeUI()));
  }
  protected override refr(): void {
    super.refr();
    const { told, txt_name, bg } = this;
    if (!told) {
      this.closeUI();
      return;
    }
    txt_name.markup = `${told.info.name}\n${told.info.desc}`;
    this.height = bg.height = Math.ceil(txt_name.textHeight) + 2 * txt_name.y;
    this.onResize();
  }
  override onResize(): void {
    if (this.told) this.position.set(this.told.pox + 10, this.told.poy - 20);
  }
}
