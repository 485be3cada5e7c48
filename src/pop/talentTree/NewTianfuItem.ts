// A node of the talent tree: what it raises, and its name. A tap plans it; held, or with the mouse on it, it explains itself.
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { clock, gd, tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import type { TianfuXinRow } from '../../tables/cards.ts';
import { pairs } from '../../utils/packed.ts';

const SIZE = 64;
const HOLD = 900;
const NewTianfuItemSkin = skin(
  { width: SIZE, height: SIZE },
  {
    face: group(
      { width: SIZE, height: SIZE },
      {
        bg: image('y_h5h_img20', { width: SIZE, height: SIZE }),
        img_icon: image('', { x: 10, y: 10, width: SIZE - 20, height: SIZE - 20 }),
      },
    ),
    txt_name: label('', { x: -SIZE / 2, y: SIZE, width: 2 * SIZE, align: 'center', stroke: 4 }),
  },
);
export class NewTianfuItem extends skinned(Renderer<TianfuXinRow>, NewTianfuItemSkin) {
  private lit = false;
  private holding = 0;
  private explained = false;

  protected override createChildren(): void {
    super.createChildren();
    this.pivot.set(SIZE / 2);
    this.touchEnabled = true;
    this.touchChildren = false;
    const explain = (x: number, y: number) => gd.newTianfu.sendNotif('treeTalentHeld', [this.data, x, y]);
    const release = () => clock.clear(this.holding);
    this.owns(release);
    this.on(TP, () => {
      if (!this.explained) gd.newTianfu.sendNotif('treeTalentTapped', this.data);
    });
    if (!Capability.mobileUI) {
      this.on('pointerover', ({ global }) => explain(global.x, global.y)).on('pointerout', () => tipsManager.closeTip());
      return;
    }
    this.on('pointerdown', ({ global: { x, y } }) => {
      this.explained = false;
      release();
      this.holding = clock.after(HOLD, () => {
        this.explained = true;
        explain(x, y);
      });
    });
    this.on('pointerup', release).on('pointerupoutside', release);
  }
  /** Awake or planned. */
  get isLit(): boolean {
    return this.lit;
  }
  set isLit(on: boolean) {
    this.lit = on;
    this.face.filters = on ? null : [grey()];
  }
  protected override dataChanged(): void {
    const { attribute, name } = this.data;
    const [[raised] = [0]] = pairs(attribute, '|');
    this.img_icon.source = `icon_tianfu_${raised}`;
    this.txt_name.text = name;
  }
}
