// What the player owns, shown while a full window hides the main screen.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { ItemCol } from '../tables/items.ts';
import { UIBase } from '../ui/UIBase.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';

/** Gold and diamonds. */
const COINS = [1, 2];
const ITEMS = 8;
const WIDE = 128;
const LARGEST = { width: 880, height: 528 };

export class MoneyBar extends UIBase {
  private readonly counts = COINS.map((_, i) => assign(new Label(), { x: i * WIDE + 36, height: 28, valign: 'middle', size: 15 }));

  protected override createChildren(): void {
    this.addChild(assign(new Image(), { source: 'glass', grid: 8, width: COINS.length * WIDE, height: 28 }));
    for (const [i, id] of COINS.entries())
      this.addChild(
        assign(new Image(), {
          source: ResUrl.url(cm.item[id]?.[ItemCol.icon] ?? '', ITEMS),
          x: i * WIDE + 6,
          y: 2,
          width: 24,
          height: 24,
        }),
      );
    this.addChild(...this.counts);
  }
  protected override refr(): void {
    this.bindSubject(gd.bag);
    this.update('currencies');
  }
  override update(id: Note): void {
    if (id === 'currencies')
      for (const [i, count] of this.counts.entries()) count.text = Html.numToWan(gd.bag.getCount(COINS[i] as number, { merge: true }));
  }
  /** At the left end of the title of the largest window. */
  override onResize(width: number, height: number): void {
    const scale = Logic.fullScale();
    this.position.set(((width - LARGEST.width * scale) >> 1) + 20, ((height - LARGEST.height * scale) >> 1) + 12);
  }
}
