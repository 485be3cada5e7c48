// The cells of the gem page: an artifact's position, and a socket in it.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import { itemName } from '../../controls/itemName.ts';
import { assign } from '../../engine/assign.ts';
import { Image } from '../../kit/image.ts';
import { partOf } from '../../kit/skin.ts';

export class BaoshiSehnqi extends EquipItemRender {
  protected override readonly framed = true;

  protected override mayDrag(): boolean {
    return false;
  }
}

export class BaoshiRender extends BagEquipRender {
  protected override readonly framed = true;
  private lock: Image | null = null;

  /** Nothing can be set into it yet. */
  get locked(): boolean {
    return !!this.lock?.visible;
  }
  set locked(on: boolean) {
    this.lock ??= this.addChild(assign(new Image(), { source: 'padlock', x: 16, y: 16, width: 28, height: 28, alpha: 0.7 }));
    this.lock.visible = on;
  }
  protected override dataChanged(): void {
    super.dataChanged();
    const { text, color } = itemName(this.data?.itemId);
    this.write('name', text, { x: -30, y: 62, width: 120, align: 'center', size: 14 }, color);
  }
}
export const gemSocket = partOf(BaoshiRender);
