// A page with every item cell, for the tests of the cells and for the eye.
import type { Cell } from '../src/controls/BagEquipRender.ts';
import { BagEquipRender40, BagEquipRender48, itemCell, rewardList } from '../src/controls/cells.ts';
import { EquipItemRender } from '../src/controls/EquipItemRender.ts';
import { RealBagEquipRender } from '../src/controls/RealBagEquipRender.ts';
import { ownPiece } from '../src/controls/worn.ts';
import type { EquipGridData } from '../src/data/items/EquipGridData.ts';
import { GridFactory } from '../src/data/items/GridFactory.ts';
import { cm, gd } from '../src/globals.ts';
import { image, label, list, partOf, skin } from '../src/kit/skin.ts';
import { skinned } from '../src/kit/skinned.ts';
import { TipBase } from '../src/ui/TipBase.ts';
import { tapRule } from '../src/ui/tapRule.ts';
import { UIBase } from '../src/ui/UIBase.ts';

const CellsPageSkin = skin(
  { width: 848, height: 460 },
  {
    bag: list(RealBagEquipRender, { columns: 8, gap: 8 }),
    worn: list(EquipItemRender, { x: 580, columns: 4, gap: 8 }),
    rewards: rewardList({ y: 380 }),
    cell: itemCell({ x: 580, y: 380 }),
    cell48: partOf(BagEquipRender48)({ x: 660, y: 380 }),
    cell40: partOf(BagEquipRender40)({ x: 720, y: 380 }),
  },
);
const TipSkin = skin(
  { width: 300, height: 200 },
  { bg: image('panel', { width: 300, height: 200, grid: 48 }), txt: label('', { x: 20, y: 20 }) },
);
export class SampleTip extends skinned(TipBase<{ text: string }>, TipSkin) {
  protected override dataChanged(): void {
    this.txt.text = this.data?.text;
  }
}

export class CellsPage extends skinned(UIBase, CellsPageSkin) {
  /** What taps on worn pieces have done. */
  readonly done: string[] = [];
  protected override myCreated(): void {
    const tapped = tapRule<EquipGridData>(
      this,
      (piece) => this.done.push(`look ${piece.index}`),
      (piece) => this.done.push(`take off ${piece.index}`),
    );
    this.worn.itemTap.on((piece) => tapped(piece as EquipGridData));
  }
  protected override refr(): void {
    const things = [...gd.bag.equipList, ...gd.bag.itemList].slice(0, 36);
    const owned = things.map((record) => GridFactory.getEquipGrid(record, 2));
    this.bag.items = [...owned, { isNull: true }, { bagSuo: true }, { handItem: true }];
    this.worn.items = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 401, 402].map((slot) => ownPiece(slot, this.heroType));
    const some = Object.keys(cm.item).slice(0, 7);
    const [first, ...more] = some.map((id): Cell => ({ itemId: Number(id), count: 123456 }));
    more[1] = { ...more[1], showRect: true };
    more[2] = { ...more[2], selected: true, param: '穿' };
    this.rewards.items = more;
    for (const cell of [this.cell, this.cell48, this.cell40]) cell.data = first;
  }
}
