// The operator's notices.
import { TP } from '../../engine/touch.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { type Notice, qufu } from '../qufu.ts';
import { Veil } from '../tips.ts';

const RowSkin = skin(
  { width: 188, height: 48 },
  {
    bg: image('subtab', { width: 188, height: 48, grid: 8 }),
    txt: label('', { x: 8, width: 172, height: 48, align: 'center', valign: 'middle', size: 15 }),
  },
);
class NoticeRow extends skinned(Renderer<Notice>, RowSkin) {
  protected override dataChanged(): void {
    this.txt.text = this.data.title;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}
const NoticeViewSkin = skin(
  { width: 800, height: 480 },
  {
    bg: image('panel', { width: 800, height: 480, grid: 32 }),
    txt_head: label('公 告', { y: 20, width: 800, align: 'center', size: 22, bold: true, color: 'heading' }),
    btn_close: button('', { x: 748, y: 14, width: 36, height: 36, up: 'btn-close', grid: 0 }),
    scro_list: scroller({ x: 24, y: 68, width: 196, height: 328 }, { notices: list(NoticeRow, { gap: 6 }) }),
    kf_text: label('', { x: 244, y: 68, width: 528, size: 19, color: 0xffb066 }),
    scro_text: scroller({ x: 244, y: 108, width: 532, height: 288 }, { txt_content: label('', { width: 516, lineHeight: 26 }) }),
    btn_ok: button('我知道了', { main: true, x: 330, y: 416, width: 140, height: 40 }),
  },
);
export class NoticeView extends skinned(Veil, NoticeViewSkin) {
  protected override created(): void {
    for (const part of [this.btn_close, this.btn_ok]) part.on(TP, () => this.dispose());
    this.notices.items = qufu.notices;
    this.notices.itemTap.on((notice) => this.choose(notice));
    this.notices.selectedIndex = 0;
    const [first] = qufu.notices;
    this.choose(first ?? { title: '', desc: '暂无公告' });
  }
  private choose({ title, desc }: Notice): void {
    this.kf_text.text = title;
    this.txt_content.markup = desc;
    this.scro_text.scrollV = 0;
  }
}
