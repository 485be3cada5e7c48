// A group of the recycling: its name and what belongs to it.
import type { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { BagEquipRender48 } from '../../controls/cells.ts';
import { Renderer } from '../../kit/renderer.ts';
import { label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';

export type Kind = { name: string; items: readonly number[] };

const WIDTH = 500;
const TipsSkin = skin(
  { width: WIDTH, height: 80 },
  {
    txt_name: label('', { color: 'heading' }),
    items: list(BagEquipRender48, { y: 28, columns: 9, gap: 8, virtual: false }),
  },
);
export class RecycleTipsRender extends skinned(Renderer<Kind>, TipsSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = this.data.name;
    this.items.items = this.data.items.map((itemId): BagEquipRender['data'] => ({ itemId }));
    this.height = 28 + this.items.contentHeight;
  }
}
