// The title that waits on top of the tower.
import { sceneFigure } from '../../controls/SceneFigure.ts';
import { TP } from '../../engine/touch.ts';
import { cm } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';

const TITLE = 11136;
const PICTURE = 63;

const LingLongTaTitleSkin = popSkin(
  { title: '称号奖励', width: 420, height: 306 },
  {
    grp_effect: sceneFigure({ x: 210, y: 140 }),
    img_title: image(ResUrl.url(TITLE, PICTURE), { x: 111, y: 107, width: 198, height: 66 }),
    txt_how: label('登顶玲珑塔第100层即可获得', { x: 30, y: 212, width: 360, align: 'center', color: 'quiet' }),
    btn_go: button('前 往', { x: 140, y: 246, width: 140, height: 40 }),
  },
);
export class LingLongTaTitleAlert extends skinned(PopUpBase, LingLongTaTitleSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => this.closeUI());
  }
  protected override refr(): void {
    super.refr();
    const { specially = 0 } = cm.title[TITLE] ?? {};
    if (specially) this.grp_effect.stand(specially, 0, 0);
  }
}
