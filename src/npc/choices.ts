// What one can answer an NPC: a line of text, or a button.
import { Renderer } from '../kit/renderer.ts';
import { button, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { updateHint } from '../ui/marks.ts';
import { FilterUtil } from '../utils/FilterUtil.ts';
import { Html } from '../utils/Html.ts';

export type Choice = {
  text: string;
  act: () => void;
  /** Over a button, marked up. */
  caption?: string;
  /** Drawn grey; a tap still tells why. */
  off?: boolean;
  /** Something waits behind it. */
  hint?: boolean;
  /** What the player has come for. */
  main?: boolean;
};

const LinkSkin = skin(
  { width: 360, height: 32 },
  {
    bg: image('cell', { width: 360, height: 32, grid: 8, alpha: 0.6 }),
    txt1: label('', { x: 14, height: 32, valign: 'middle' }),
  },
);
export class NpcDialogItem extends skinned(Renderer<Choice>, LinkSkin) {
  protected override createChildren(): void {
    super.createChildren();
    const press = (alpha: number) => () => {
      this.alpha = alpha;
    };
    this.on('pointerdown', press(0.6)).on('pointerup', press(1)).on('pointerupoutside', press(1));
  }
  protected override dataChanged(): void {
    const { text, hint = false } = this.data;
    this.txt1.markup = Html.wrap(text, 'golden', true);
    updateHint(this.txt1, hint, 16);
  }
}

const CAPTION = 24;
const ButtonSkin = skin(
  { width: 174, height: 38 },
  {
    txt_caption: label('', { width: 174, height: CAPTION, align: 'center', valign: 'middle', style: 50, size: 14 }),
    btn_deliver: button('', { width: 174, height: 38 }),
  },
);
export class NpcButton extends skinned(Renderer<Choice>, ButtonSkin) {
  protected override dataChanged(): void {
    const { text, caption = '', off, main = false } = this.data;
    this.txt_caption.markup = caption;
    this.btn_deliver.y = caption ? CAPTION : 0;
    this.height = this.btn_deliver.y + this.btn_deliver.height;
    this.btn_deliver.label = text;
    this.btn_deliver.main = main;
    this.btn_deliver.filters = off ? [FilterUtil.FILTER_GRAY()] : null;
  }
}
