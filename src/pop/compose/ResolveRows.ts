// The rows of taking apart: a group of things, a thing that can be taken apart, a group that goes by itself.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { checkBox, skin } from '../../kit/skin.ts';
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
  protected override selectedChanged(): void {
    this.show('select', this.selected);
  }
}

const SettingSkin = skin({ width: 300, height: 34 }, { check: checkBox('', { width: 300, height: 34 }) });
/** A group that is taken apart as soon as it is picked up. */
export class ResolveSetRenger extends skinned(Renderer<number>, SettingSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.check.change.on((on) => {
      // The server's answer ticks it.
      this.check.selected = !on;
      net.BagModel.ins().send36(this.data, on);
    });
  }
  protected override dataChanged(): void {
    this.check.label = cm.huishou[this.data]?.name ?? '';
    this.check.selected = this.data in gd.bag.recycleLog;
  }
}
