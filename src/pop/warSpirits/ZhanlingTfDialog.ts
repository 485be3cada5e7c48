// The talent of a war spirit: what it does now and on its next level.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Html } from '../../utils/Html.ts';
import { type Spirit, standingOf } from './spirit.ts';

const ICON = 9;
const WIDTH = 400;
const ZhanlingTfDialogSkin = popSkin(
  { title: '战灵天赋', width: WIDTH, height: 480 },
  {
    bg_icon: image('cell-on', { x: WIDTH / 2 - 42, y: 64, width: 84, height: 84, grid: 8 }),
    img_icon: image('', { x: WIDTH / 2 - 32, y: 74, width: 64, height: 64 }),
    txt_name: label('', { y: 160, width: WIDTH, align: 'center', size: 20, bold: true, color: 'heading' }),
    txt_info: label('', { x: 36, y: 204, width: WIDTH - 72, lineHeight: 28 }),
    btn_levelup: button('升级', { x: WIDTH / 2 - 75, y: 420, width: 150, height: 40 }),
    img_tfhint: image('hint', { x: WIDTH / 2 + 66, y: 414, width: 16, height: 16 }),
  },
);
export class ZhanlingTfDialog extends skinned(PopUpBase, ZhanlingTfDialogSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_levelup.on(TP, () => {
      const [id, role] = this.spirit;
      net.ZhanlingModel.ins().raiseTalent(role, id);
    });
  }
  private get spirit(): Spirit {
    return this.opd.data as Spirit;
  }
  protected override refr(): void {
    this.bindSubject(gd.angler, gd.zhanling);
    this.updateInfo();
  }
  override update(id: Note): void {
    if (id === 'spiritTalent' || id === 'dots') this.updateInfo();
  }
  private updateInfo(): void {
    const { talentRow: now, nextTalent: next, learns } = standingOf(this.spirit);
    const caption = (text: string) => Html.str(text, 'caption');
    const then = next ? caption('下级说明：') + next.txt : Html.str('已满级', 'good');
    this.img_icon.source = now ? ResUrl.url(now.icon, ICON) : '';
    this.txt_name.text = now?.name;
    this.txt_info.markup = `${caption('技能说明：')}${now?.txt ?? ''}<br>${then}`;
    this.btn_levelup.visible = !!next;
    this.img_tfhint.visible = learns;
    this.addUseConsumption(next && now?.cost ? { cost: now.cost, addbol: true } : null, 140, 390);
  }
}
