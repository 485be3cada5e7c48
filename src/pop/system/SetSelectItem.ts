// A setting that is on or off, with its text; the page that lists it handles the taps.
import { SettingId } from '../../data/settings.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { normalTips } from '../../ui/normalTips.ts';

export type Switch = { id: number; str?: string };

const SIZE = { width: 200, height: 36 };
const HomeHideItemSkin = skin(SIZE, {
  img_select: image('hide_unselect', { y: 6, width: 24, height: 24 }),
  txt: label('', { x: 32, height: SIZE.height, valign: 'middle' }),
});
/** What leaving goods means is told on the desktop, where the pointer can rest on it. */
const HINT = 2580;

export class SetSelectItem extends skinned(Renderer<Switch>, HomeHideItemSkin) {
  private explained = false;

  protected override createChildren(): void {
    super.createChildren();
    this.cursor = 'pointer';
  }
  protected override dataChanged(): void {
    const { id, str = '' } = this.data;
    this.img_select.source = gd.player.getSetState(id) ? 'hide_select' : 'hide_unselect';
    this.txt.text = str;
    if (id !== SettingId.leaveFreeGoods || this.explained) return;
    this.explained = true;
    normalTips(this, cm.lang[HINT]?.text ?? str);
  }
}
