// A row of pills: so many as its number, of which the condensed ones are drawn.
import { SceneFigure } from '../../controls/SceneFigure.ts';
import { assign } from '../../engine/assign.ts';
import { cm, gd } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { byRole } from '../../utils/byRole.ts';
import { careerPart } from '../../utils/packed.ts';

/** `picture` is an effect of the scene when it is a number. */
export type PillRow = { picture: string | number; lit: number; type: number; level: number; role: number };

const ITEM = 8;
const PITCH = 38;
const SIZE = 34;
const INNER = SIZE - 4;
const ROW = { width: 520, height: 46 };
const NingdanRenderSkin = skin(ROW, {
  grp_holes: group({ x: 6, y: 6 }, {}),
  grp_item: group({ x: 6, y: 6 }, {}),
  txt_info: label('', { x: 360, width: 160, height: ROW.height, valign: 'middle', size: 13, color: 'quiet' }),
  line: image('line', { y: ROW.height - 1, width: ROW.width, height: 1, alpha: 0.4 }),
});

export class NingdanRender extends skinned(Renderer<PillRow>, NingdanRenderSkin) {
  protected override dataChanged(): void {
    const { picture, lit, type, level, role } = this.data;
    const row = cm.liandan[type]?.[level];
    this.txt_info.text = careerPart(byRole(role, row?.txt, row?.txt1), byRole(role, gd.player, gd.hero).career);
    for (const part of [...this.grp_holes.children, ...this.grp_item.children] as Image[]) part.dispose();
    for (let at = 0; at <= this.itemIndex; at++) {
      this.grp_holes.addChild(assign(new Image(), { source: 'cell', grid: 8, x: PITCH * at, width: SIZE, height: SIZE, alpha: 0.6 }));
      if (at >= lit) continue;
      const x = PITCH * at + 2;
      if (typeof picture === 'number') this.grp_item.addChild(assign(new SceneFigure(), { x })).stand(picture, INNER / 2, SIZE / 2);
      else this.grp_item.addChild(assign(new Image(), { source: ResUrl.url(picture, ITEM), x, y: 2, width: INNER, height: INNER }));
    }
  }
}
