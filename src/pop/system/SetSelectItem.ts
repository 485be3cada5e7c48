// A setting that is on or off, with its text; the page that lists it handles the taps.
import { SettingId } from '../../data/settings.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { normalTips } from '../../ui/normalTips.ts';

export type Switch = { id: number; str?: string };

const SIZE = { width: 200, height: 36 };
const HomeHideItemSkin = skin(SIZE, {
  img_select: image('hide_unselect', { y: 6, width: 24, height: 24 }),
  txt: label('', { x: 32, height: SIZE.height, valign: 'middle' }),
});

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
    // On the desktop, where the pointer can rest on it.
    normalTips(this, cm.lang[TextId.leftOnTheGround]?.text ?? str);
  }
}
