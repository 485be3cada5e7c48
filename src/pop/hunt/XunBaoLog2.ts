// Who has found what in the treasure hunt: everybody, and the player.
import type { Note } from '../../data/notifications.ts';
import type { RecordMsg } from '../../data/XunBaoData.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';

const SECRET = 4;
const SIZE = { width: 330, height: 30 };

const LogSkin = skin(SIZE, { txt: label('', { ...SIZE, valign: 'middle', size: 15 }) });
class XunBaoLogItem2 extends skinned(Renderer<RecordMsg>, LogSkin) {
  protected override dataChanged(): void {
    this.txt.markup = this.data.desc;
  }
}
const side = (x: number) => image('cell', { x, width: 354, height: 418, grid: 8 });
const title = (text: string, x: number) => label(text, { x, y: 10, width: 354, align: 'center', color: 'heading' });
const rows = () => list(XunBaoLogItem2, { empty: '还没有寻宝记录' });
const XunBaoLog2Skin = skin(
  { width: 720, height: 418 },
  {
    bg0: side(0),
    bg1: side(366),
    cap0: title('全服记录', 0),
    cap1: title('我的记录', 366),
    scro0: scroller({ x: 14, y: 40, width: 334, height: 368 }, { list_all: rows() }),
    scro1: scroller({ x: 380, y: 40, width: 334, height: 368 }, { list_own: rows() }),
  },
);
export class XunBaoLog2 extends skinned(UIBase, XunBaoLog2Skin) {
  protected readonly changed: Note = 'secretRecords';
  protected get finds(): [all: RecordMsg[], own: RecordMsg[]] {
    return [gd.xunbao.mibaoRecords[SECRET] ?? [], gd.xunbao.mibaoMyRecords[SECRET] ?? []];
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xunbao);
    this.draw();
  }
  override update(id: Note): void {
    if (id === this.changed) this.draw();
  }
  private draw(): void {
    [this.list_all.items, this.list_own.items] = this.finds;
  }
}
