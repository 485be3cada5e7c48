// An item with a sign in its corner that says what it is for.
import { assign } from '../engine/assign.ts';
import { Image } from '../kit/image.ts';
import { BagEquipRender, type Cell } from './BagEquipRender.ts';

/** `sign` is a picture. */
export type SignedCell = Cell & { sign?: string };
export class BagEquipRenderJingHe extends BagEquipRender {
  private readonly corner = new Image();
  protected override dataChanged(): void {
    super.dataChanged();
    if (!this.corner.parent) this.addChild(assign(this.corner, { x: 3, y: 3, width: 30, height: 16 }));
    this.corner.source = (this.data as SignedCell | null)?.sign ?? '';
  }
}
