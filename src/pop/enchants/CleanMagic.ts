// An enchant is taken out of a piece of the bag again.
import { bagArm } from '../../controls/pieces/BuildPage.ts';
import type { Piece } from '../../controls/pieces/PieceRow.ts';
import { SplitPage } from '../../controls/pieces/SplitPage.ts';
import { ForgeData } from '../../data/ForgeData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { alertDlgManager, cm, gd, net } from '../../globals.ts';
import { ItemCol } from '../../tables/items.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';

export class CleanMagic extends SplitPage {
  protected readonly rules = TextId.enchants;
  protected readonly words = { choose: '请选择要分离附魔的装备', chosen: '分离后附魔道具回到背包' };

  protected override myCreated(): void {
    super.myCreated();
    this.txt_spec.text = '附魔';
    this.btn_act.label = '分 离';
    this.lists.empty = '没有附魔过的装备';
    // Only what lies in the bag can be cleaned.
    this.btn_radio0.visible = false;
    assign(this.btn_radio1, { x: 0, width: 268 });
  }
  protected override firstPage(): number {
    return ForgeData.PAGE_INVENTORY;
  }
  protected override fits(piece: Piece): boolean {
    return gd.forge.isMohunEquip(piece);
  }
  protected override piecesOf(): Piece[] {
    return gd.bag.equipList.filter((one) => this.fits(one)).map(bagArm);
  }
  protected builtInto({ mohun = 0 }: Piece) {
    const row = cm.mohun[mohun];
    return row && { itemId: row.id, cost: row.cleanCost };
  }
  protected request({ lid, config }: Piece): void {
    const answered = (answer: string) => answer.startsWith('AGREE') && net.MohunModel.ins().disenchant(lid);
    alertDlgManager.showAlertById(QuestionId.removeEnchant, answered, [config?.[ItemCol.name] ?? '']);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === 'enchantRemoved' && payload === true) this.done();
  }
}
