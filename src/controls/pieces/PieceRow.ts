// A piece of equipment in a list: its cell, its name in the colour of its quality, and a note of the page below.
import type { GridData } from '../../data/items/GridData.ts';
import { assign } from '../../engine/assign.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { updateHint } from '../../ui/marks.ts';
import { Logic } from '../../utils/Logic.ts';
import { itemCell } from '../cells.ts';
import { itemName } from '../itemName.ts';
import { runningText } from '../RunningText.ts';

export type Piece = Partial<GridData>;
export const ROW = { width: 262, height: 68 };

const PieceRowSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  cell: itemCell({ x: 4, y: 4 }),
  txt_name: runningText({ x: 74, y: 10, width: 176 }),
  txt_note: label('', { x: 74, y: 38, width: 176, size: 14, color: 'quiet' }),
});

export class PieceRow extends skinned(Renderer<Piece>, PieceRowSkin) {
  /** Before the name. */
  protected prefix(): string {
    return '';
  }
  /** Marked-up text: where the piece belongs, unless the page has more to say. */
  protected note(): string {
    return Logic.getPosName(this.data.index || (this.data.config?.[ItemCol.slot] ?? 0));
  }
  protected ready(): boolean {
    return !!this.data.showRed;
  }
  protected override dataChanged(): void {
    const { text, color } = itemName(this.data.itemId);
    this.cell.data = this.data;
    assign(this.txt_name, { text: this.prefix() + text, color });
    this.txt_note.markup = this.note();
    this.showHint();
  }
  /** The bag has changed: what it pays may be another. */
  showHint(): void {
    updateHint(this, this.ready(), -4, 8);
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}
