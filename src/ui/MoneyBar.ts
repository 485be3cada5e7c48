// What the player owns, shown on the title of a full window, which hides the main screen.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { Capability } from '../shell/Capability.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { ItemCol } from '../tables/items.ts';
import { Html } from '../utils/Html.ts';
import { UIBase } from './UIBase.ts';

/** Gold and diamonds. */
const COINS = [1, 2];
const ITEMS = 8;
const WIDE = 128;

/** Whether full windows show it on their title, so that they needn't repeat it. */
export const onTitle = (coin: number): boolean => Capability.mobileUI && COINS.includes(coin);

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
  /** At the left end of the window's title. */
  override onResize(): void {
    this.position.set(20, 12);
  }
}
