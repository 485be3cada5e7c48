// What the player has of some currencies, side by side: `purse: purse({ x: 20 })`, then `this.purse.items = [2, 20]`, anew when the bag tells of currencies.
import { gd } from '../globals.ts';
import type { Image } from '../kit/image.ts';
import type { List } from '../kit/list.ts';
import { Renderer } from '../kit/renderer.ts';
import { image, label, list, type Props, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { costIcon } from './costIcon.ts';

const CoinSkin = skin(
  { width: 136, height: 32 },
  {
    bg: image('cell', { width: 136, height: 32, grid: 8 }),
    txt_money: label('', { x: 34, width: 98, height: 32, valign: 'middle' }),
  },
);
/** The currency by its item id. */
class Coin extends skinned(Renderer<number>, CoinSkin) {
  private coin: Image | null = null;

  protected override dataChanged(): void {
    this.coin?.dispose();
    this.coin = this.addChild(costIcon(this.data));
    this.coin.position.set(8, 6);
    this.txt_money.text = gd.bag.getCount(this.data, { merge: true });
  }
}
export const purse = (props: Props<List<number>> = {}) => list(Coin, { columns: Number.POSITIVE_INFINITY, gap: 8, ...props });
