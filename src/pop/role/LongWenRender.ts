// The cell of a dragon pattern: a lock shows as long as nothing is worn there.
import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import { assign } from '../../engine/assign.ts';
import { Image } from '../../kit/image.ts';

export class LongWenRender extends EquipItemRender {
  private readonly lock = assign(new Image(), { source: 'bg_longwen_log', x: 18, y: 16, width: 24, height: 28 });

  protected override createChildren(): void {
    super.createChildren();
    this.addChild(this.lock);
  }
  protected override dataChanged(): void {
    super.dataChanged();
    this.lock.visible = !this.data || this.data.isNull === true;
  }
}
