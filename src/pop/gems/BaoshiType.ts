// A kind of gems that unfolds to what the bag has of it.
import { Folding, foldingSkin } from '../../controls/Folding.ts';
import { type Piece, PieceRow, ROW } from '../../controls/pieces/PieceRow.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { assign } from '../../engine/assign.ts';
import { cm, gd } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';

const NAMES: Record<number, string> = { 20: '攻击灵石', 21: '物防灵石', 22: '魔防灵石', 23: '暴伤灵石', 24: '混沌灵石' };

/** The list sorts taps out itself. */
const FROM = 10;
class BaoshiTypeRender extends PieceRow {
  protected override note(): string {
    return CommonUtils.getAttr(this.data.config?.[ItemCol.attributes], { isHero: this.data.heroType === 2 });
  }
}
export class BaoshiType extends skinned(Folding<number, Piece>, foldingSkin(BaoshiTypeRender, ROW.width)) {
  protected override createChildren(): void {
    super.createChildren();
    this.rows.itemTap.on(({ itemId = 0, lid = Long.Zero }) => gd.baoshi.sendNotif('gemChosen', { id: itemId, lid }));
  }
  protected override headTapped(): void {
    if (this.open) this.open = false;
    else gd.baoshi.sendNotif('gemKindOpened', this.data);
  }
  protected override dataChanged(): void {
    this.header.label = NAMES[this.data] ?? '';
  }
  /** Opens with what the bag has now for player (1) or hero (2), or closes. */
  unfold(on: boolean, heroType: number): void {
    const gems = on ? gd.bag.itemList.filter(({ itemId }) => cm.item[itemId]?.[ItemCol.subKind] === this.data) : [];
    this.rows.items = gems.map(({ itemId, lid, count }) =>
      assign(GridFactory.createItemGridVo(itemId, lid, count), { from: FROM, heroType }),
    );
    this.open = on;
  }
}
