// What the halo of a formation or of footprints gives, and the item that brought it.
import { itemCell } from '../../controls/cells.ts';
import { cm, gd } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { careerPart, splitNum } from '../../utils/packed.ts';

const [WIDTH, HEIGHT] = [340, 320];
const LightRingCaoSkin = popSkin(
  { title: '光 环', width: WIDTH, height: HEIGHT },
  {
    img_name: image('', { x: (WIDTH - 200) / 2, y: 56, width: 200, height: 36 }),
    cell: itemCell({ x: (WIDTH - 60) / 2, y: 100 }),
    txt_attr: label('', { x: 90, y: 176, width: 200, lineHeight: 26 }),
    btn: button('已激活', { x: (WIDTH - 130) / 2, y: HEIGHT - 58, width: 130, height: 40, enabled: false }),
  },
);
export class LightRingCaoDialog extends skinned(PopUpBase, LightRingCaoSkin) {
  protected override refr(): void {
    super.refr();
    const { from = 1, herotype = 1 } = (this.opd.data ?? {}) as { from?: number; herotype?: number };
    const row = (from === 1 ? cm.hhzf : cm.hhzj)[herotype];
    this.img_name.source = from === 1 ? 'ring_hl' : 'foot_hl';
    const { career } = byRole(herotype, gd.player, gd.hero);
    this.txt_attr.markup = CommonUtils.getAttr(careerPart(row?.attribute, career), { isHero: herotype === 2 });
    this.cell.data = { itemId: splitNum(row?.cost, '#')[0] ?? 0, count: 1 };
  }
}
