// A group of things that leave the bag by themselves once it is ticked, by its number in `cm.huishou`.
import { cm, gd, net } from '../globals.ts';
import { Renderer } from '../kit/renderer.ts';
import { checkBox, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';

const SIZE = { width: 200, height: 36 };
export class GroupSwitch extends skinned(Renderer<number>, skin(SIZE, { check: checkBox('', SIZE) })) {
  protected override createChildren(): void {
    super.createChildren();
    this.check.change.on((on) => {
      // The server's answer ticks it.
      this.check.selected = !on;
      net.BagModel.ins().switchRecycling(this.data, on);
    });
  }
  protected override dataChanged(): void {
    this.check.label = cm.huishou[this.data]?.name ?? '';
    this.check.selected = this.data in gd.bag.recycleLog;
  }
}
