// The groups that can be recycled by themselves, a dozen together, each with its switch.
import { cm, gd, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { checkBox, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { RecyclePop } from './RecyclePop.ts';

export type Switch = readonly [group: number, on: boolean];

const ButtonSkin = skin({ width: 180, height: 34 }, { check: checkBox('', { width: 180, height: 34 }) });
export class RecycleBtnRender extends skinned(Renderer<Switch>, ButtonSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.check.change.on(() => {
      // The server's answer ticks it.
      this.check.selected = this.data[1];
      uim.getUI<RecyclePop>(UIType.recycling)?.clickRender(this.data[0]);
    });
  }
  protected override dataChanged(): void {
    const [group, on] = this.data;
    this.check.label = cm.huishou[group]?.name ?? '';
    this.check.selected = on;
    this.check.alpha = gd.bag.recycleCfg[group]?.size ? 1 : 0.6;
  }
}

const RowSkin = skin({ width: 372, height: 34 }, { buttons: list(RecycleBtnRender, { columns: 2, gapX: 8, gapY: 4, virtual: false }) });
export class RecyclePopRender extends skinned(Renderer<readonly Switch[]>, RowSkin) {
  protected override dataChanged(): void {
    this.buttons.items = this.data;
    this.height = this.buttons.contentHeight;
  }
}
