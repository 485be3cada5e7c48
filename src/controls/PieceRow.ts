// A row to choose an item from a list: its cell, its name, and a line that says what matters there.
import { Renderer } from '../kit/renderer.ts';
import { image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Capability } from '../shell/Capability.ts';
import { updateHint } from '../ui/marks.ts';
import type { Cell } from './BagEquipRender.ts';
import { itemCell } from './cells.ts';
import { itemName } from './itemName.ts';

export type PieceChoice = { cell: Cell /** In place of the item's. */; name?: string /** Marked up. */; note?: string; hint?: boolean };

export const PIECE_ROW = { width: 232, height: 68 };
const PieceRowSkin = skin(PIECE_ROW, {
  bg: image('cell', { ...PIECE_ROW, grid: 8 }),
  cell: itemCell({ x: 4, y: 4 }),
  txt_name: label('', { x: 74, y: 11, width: 150, height: 24, valign: 'middle' }),
  txt_note: label('', { x: 74, y: 36, width: 150, size: 14, color: 0x958d76 }),
});
export class PieceRow extends skinned(Renderer<PieceChoice>, PieceRowSkin) {
  protected override createChildren(): void {
    super.createChildren();
    // A finger that chooses the row shall not open a tooltip over it.
    if (Capability.mobileUI) this.cell.touchEnabled = false;
  }
  protected override dataChanged(): void {
    const { cell, name, note, hint = false } = this.data ?? {};
    this.cell.data = cell;
    Object.assign(this.txt_name, itemName(cell?.itemId), name !== undefined && { text: name });
    this.txt_note.markup = note;
    updateHint(this, hint, -4, 8);
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}
