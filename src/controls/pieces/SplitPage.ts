// What was built into a piece is taken out of it again.

import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { skinned } from '../../kit/skinned.ts';
import { ArmPage } from './ArmPage.ts';
import type { Piece } from './PieceRow.ts';
import { StarArmDisassembleSkin } from './starArms.skin.ts';

export abstract class SplitPage extends skinned(ArmPage, StarArmDisassembleSkin) {
  /** Without a chosen piece, and with one. */
  protected abstract readonly words: { choose: string; chosen: string };
  /** What comes out of the piece, and its price. */
  protected abstract builtInto(piece: Piece): { itemId: number; cost: string | undefined } | undefined;
  protected abstract request(piece: Piece): void;

  protected override myCreated(): void {
    super.myCreated();
    this.item_origin.TPShowTipsFlag = true;
    this.btn_act.on(TP, () => {
      if (this.chosen && this.price?.satisfied(true)) this.request(this.chosen);
    });
  }
  protected override updaAttr(): void {
    const { chosen, words } = this;
    const built = chosen && this.builtInto(chosen);
    this.item_origin.data = chosen ?? { isNull: true };
    this.item_base.data = chosen ? { itemId: chosen.itemId } : { isNull: true };
    this.item_spec.data = built ? { itemId: built.itemId } : { isNull: true };
    this.txt_tip.text = chosen ? words.chosen : words.choose;
    this.price?.setCost(built?.cost);
    this.gp_cost.visible = !!built;
    this.btn_act.enabled = !!chosen;
  }
  /** It is out. */
  protected done(): void {
    this.playResult(true, ['qStarSuccessEff', ''], -28);
    this.onSelected(this.radioSelect);
  }
  override update(id: Note, _payload?: unknown): void {
    super.update(id);
    if (id === 'bag') this.price?.setCost(this.chosen && this.builtInto(this.chosen)?.cost);
  }
}
