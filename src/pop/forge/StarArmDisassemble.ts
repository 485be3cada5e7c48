// A star arm is taken out of a piece again.
import { bagArm } from '../../controls/pieces/BuildPage.ts';
import type { Piece } from '../../controls/pieces/PieceRow.ts';
import { SplitPage } from '../../controls/pieces/SplitPage.ts';
import { wornArms } from '../../controls/pieces/wornArms.ts';
import { ForgeData } from '../../data/ForgeData.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd, net } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';

export class StarArmDisassemble extends SplitPage {
  protected readonly rules = TextId.starArms;
  protected readonly words = { choose: '请选择要拆分的装备', chosen: '拆分后星武回到背包' };

  protected override fits(piece: Piece): boolean {
    return gd.forge.isStarDisassemble(piece);
  }
  protected override piecesOf(page: number): Piece[] {
    const fits = (piece: Piece) => this.fits(piece);
    return page === ForgeData.PAGE_EQUIPPED ? wornArms(this.heroType, fits) : gd.bag.equipList.filter(fits).map(bagArm);
  }
  protected builtInto({ starArm = 0 }: Piece) {
    const star = cm.star[starArm];
    return star && { itemId: star.itemid, cost: star.splitCost };
  }
  protected request({ lid = Long.Zero, config }: Piece): void {
    net.StarequipsModel.ins().split(lid, config?.[ItemCol.slot] ?? 0, this.heroType);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === 'starArmRemoved' && (payload as { result: boolean }).result) this.done();
  }
}
