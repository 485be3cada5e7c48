// Who holds the offices of all camps, and how strong they are.
import type { OfficeHolder } from '../../data/GuozhanData.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Html } from '../../utils/Html.ts';
import { campName } from './campName.ts';

const ROW = { width: 600, height: 46 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const OfficerRowSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_flag: image('', { x: 10, y: 3, width: 36, height: 40 }),
  txt_camp: label('', { x: 54, width: 60, ...middle }),
  txt_office: label('', { x: 124, width: 90, color: 'heading', ...middle }),
  txt_name: label('', { x: 224, width: 150, ...middle }),
  txt_lv: label('', { x: 384, width: 80, align: 'center', ...middle }),
  txt_power: label('', { x: 474, width: 112, align: 'right', color: 'heading', ...middle }),
});
class OfficerRow extends skinned(Renderer<OfficeHolder>, OfficerRowSkin) {
  protected override dataChanged(): void {
    const { ca, po, na, lv, power } = this.data;
    this.img_flag.source = `gz_f${ca}`;
    this.txt_camp.text = campName(ca);
    this.txt_office.text = cm.guanzhi[po]?.name;
    this.txt_name.text = na;
    this.txt_name.color = ca === gd.guozhan.zhengyinNum ? 'good' : 'white';
    this.txt_lv.text = `${lv}级`;
    this.txt_power.text = Html.numToWan(power.toNumber());
  }
}
const head = (x: number, text: string, more = {}) => label(text, { x, size: 14, color: 'caption', ...more });
export class OfficersPop extends skinned(
  PopUpBase,
  popSkin(
    { title: '七国战将', width: 640, height: 480 },
    {
      heads: group(
        { x: 20, y: 54 },
        {
          head0: head(54, '国家'),
          head1: head(124, '官职'),
          head2: head(224, '名字'),
          head3: head(384, '等级', { width: 80, align: 'center' }),
          head4: head(474, '战力', { width: 112, align: 'right' }),
        },
      ),
      scro: scroller({ x: 20, y: 80, ...ROW, height: 382 }, { officers: list(OfficerRow, { gap: 4, empty: '暂无官员' }) }),
    },
  ),
) {
  protected override myCreated(): void {
    super.myCreated();
    this.asksAgain(() => net.CountryModel.ins().askOfficers());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.guozhan);
    net.CountryModel.ins().askOfficers();
  }
  override update(id: Note): void {
    if (id === 'warOfficers') this.officers.items = gd.guozhan.officers;
  }
}
