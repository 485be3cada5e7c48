// The rows of taking apart: a group of things, a thing that can be taken apart, a group that goes by itself.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { cm } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol, type ResolveRow } from '../../tables/items.ts';
import { GroupButtonSkin } from './CompoundBtnRender.ts';

export type ResolveGroup = { arrInfo: readonly ResolveRow[]; bol: boolean; nowtype: number };

export class ResolveBtnItemRender extends skinned(Renderer<readonly [ResolveGroup]>, GroupButtonSkin) {
  protected override dataChanged(): void {
    const [first] = this.data[0].arrInfo;
    this.txt.text = first?.name ?? cm.item[first?.itemid ?? 0]?.[ItemCol.typeText] ?? '';
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}
export class ResolveItem extends BagEquipRender {
  protected override readonly framed = true;
}
