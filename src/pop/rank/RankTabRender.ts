// A ranking that can be chosen.
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';

const SIZE = { width: 136, height: 46 };
const RankTabSkin = skin(SIZE, {
  bg: image('subtab', { ...SIZE, grid: 8 }),
  txt: label('', { ...SIZE, align: 'center', valign: 'middle', size: 17 }),
});
export class RankTabRender extends skinned(Renderer<string>, RankTabSkin) {
  protected override dataChanged(): void {
    this.txt.text = this.data;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}
