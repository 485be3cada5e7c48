// Everything that works on the own player, with what it does and how long it lasts.
import type { Note } from '../../data/notifications.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, partOf, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BuffInfoItem, leftText } from './BuffInfoItem.ts';
import { type Buff, ownBuffs } from './ownBuffs.ts';

const CHANGED = new Set<Note>([
  'level',
  'buffCame',
  'buffWent',
  'shownBuffCame',
  'shownBuffWent',
  'privilegeBuffs',
  'privilegeBuff',
  'privilegeCard',
  'privilegeCards',
]);
const SECOND = 1000;

const BuffRowSkin = skin(
  { width: 372, height: 56 },
  {
    bg: image('tip-plate', { width: 372, height: 56, grid: 8 }),
    cell: partOf(BuffInfoItem)({ x: 10, y: 11 }),
    txt_name: label('', { x: 56, y: 7, size: 15, color: 'heading' }),
    txt_left: label('', { x: 230, y: 8, width: 132, align: 'right', size: 13, color: 'good' }),
    txt_desc: label('', { x: 56, y: 30, width: 306, size: 13 }),
  },
);
class BuffRow extends skinned(Renderer<Buff>, BuffRowSkin) {
  protected override dataChanged(): void {
    this.cell.data = this.data;
    this.txt_name.text = this.data.name;
    this.txt_desc.markup = this.data.text;
    this.showLeft();
  }
  showLeft(): void {
    this.txt_left.text = leftText(this.data);
  }
}

const H5BuffInfoSkin = popSkin(
  { title: '增益状态', width: 420, height: 360 },
  { scro: scroller({ x: 24, y: 56, width: 372, height: 284 }, { buffs: list(BuffRow, { gap: 6, empty: '当前没有增益状态' }) }) },
);
export class H5BuffInfoDialog extends skinned(PopUpBase, H5BuffInfoSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.every(SECOND, () => {
      for (const index of this.buffs.items.source.keys()) (this.buffs.row(index) as BuffRow | undefined)?.showLeft();
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.player, gd.arpgInst, gd.operData);
    this.updateInfo();
  }
  override update(id: Note): void {
    if (CHANGED.has(id)) this.updateInfo();
  }
  private updateInfo(): void {
    this.buffs.items = ownBuffs();
  }
}
