// The one-line banner that shows how long an instance still lasts.
import { Renderer } from '../kit/renderer.ts';
import { image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';

const WIDTH = 558;
const BannerSkin = skin(
  { width: WIDTH, height: 40 },
  {
    img1: image('com_txt_bgi1', { width: WIDTH, touchEnabled: false }),
    times: label('', { y: 9, width: WIDTH, style: 80, align: 'center', touchEnabled: false }),
  },
);

export class CommonInsTimeOut extends skinned(Renderer<string>, BannerSkin) {
  override dataChanged(): void {
    if (this.data) this.times.text = this.data;
  }
}
