// A slot for a war skill, with the book that it holds.
import { itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import type { JuexueVo } from '../../data/JuexueData.ts';
import { assign } from '../../engine/assign.ts';
import { cm } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Logic } from '../../utils/Logic.ts';

/** Whoever shows the books answers to taps itself. */
export const OWN_TAPS = 44;
const SIZE = 76;
const JuexueIconSkin = skin(
  { width: SIZE, height: 100 },
  {
    bg: image('y_h5h_img20', { width: SIZE, height: SIZE }),
    img: itemCell({ x: 8, y: 8 }),
    img_sel: image('com_selectImg3', { x: 7, y: 7, width: 62, height: 62, visible: false }),
    img_lock: image('padlock', { x: 50, y: 46, width: 24, height: 24, visible: false }),
    txt_name: label('', { x: -24, y: 76, width: SIZE + 48, align: 'center', size: 13 }),
  },
);
export class JuexueIcon extends skinned(Renderer<JuexueVo>, JuexueIconSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.touchEnabled = true;
  }
  get sel(): boolean {
    return this.img_sel.visible;
  }
  set sel(on: boolean) {
    this.img_sel.visible = on;
  }
  protected override dataChanged(): void {
    const { id, isLock, bool } = this.data;
    this.img.visible = id > 0;
    if (id) this.img.data = { itemId: id, count: 1, from: OWN_TAPS };
    this.bg.alpha = bool ? 1 : 0.4;
    this.img_lock.visible = isLock;
    const { text, color } = itemName(id);
    assign(this.txt_name, { text, color });
  }
  /** The first closed slot says what opens it. */
  showConditions(): void {
    assign(this.txt_name, { text: Logic.getDiscontentCondition(cm.wushuslot[this.data.pos]?.condition), color: 'quiet' });
  }
}
export const skillSlot = partOf(JuexueIcon);
