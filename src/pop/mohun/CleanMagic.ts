// An enchant is taken out of a piece of the bag again.
import { CostComponent } from '../../controls/CostComponent.ts';
import { ForgeData } from '../../data/ForgeData.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { bagArm } from '../forge/BuildPage.ts';
import { BAG_CHANGED, PieceListPage } from '../forge/PiecePage.ts';
import type { Piece } from '../forge/PieceRow.ts';
import { StarArmDisassembleSkin as CleanMagicSkin } from '../forge/starArms.skin.ts';
import { ENCHANT_RULES } from './AddMagic.ts';

const CLEANED = 677;
const SURE = 198;

export class CleanMagic extends skinned(PieceListPage, CleanMagicSkin) {
  protected override readonly choosesFirst = false;
  private _costComponent: CostComponent | null = null;

  protected override myCreated(): void {
    super.myCreated();
    loopEffect(this.grp_eff, 'forge_formation', true);
    this._costComponent = new CostComponent(this.gp_cost);
    this.txt_spec.text = '附魔';
    this.btn_act.label = '分 离';
    // Only what lies in the bag can be cleaned.
    this.btn_radio0.visible = false;
    Object.assign(this.btn_radio1, { x: 0, width: 268 });
    this.btn_act.on(TP, () => this.clean());
    this.btn_question.on(TP, () => this.showRules(ENCHANT_RULES));
  }
  protected override firstPage(): number {
    return ForgeData.PAGE_INVENTORY;
  }
  protected override fits(piece: Piece): boolean {
    return gd.forge.isMohunEquip(piece as never);
  }
  protected override piecesOf(): Piece[] {
    return gd.bag.equipList.filter((one) => this.fits(one)).map(bagArm);
  }
  protected override updaAttr(): void {
    const { chosen } = this;
    const row = cm.mohun[chosen?.mohun ?? 0];
    this.item_origin.data = chosen ?? { isNull: true };
    this.item_base.data = chosen ? { itemId: chosen.itemId } : { isNull: true };
    this.item_spec.data = row ? { itemId: row.id } : { isNull: true };
    this.txt_tip.text = chosen ? '分离后附魔道具回到背包' : '请选择要分离附魔的装备';
    this._costComponent?.setCost(row?.cleanCost);
    this.gp_cost.visible = !!row;
  }
  private clean(): void {
    const { chosen } = this;
    if (!chosen) ncm.err('请选择要分离附魔的装备');
    else if (!this._costComponent?.satisfied()) ncm.err('材料不足');
    else
      alertDlgManager.showAlertById(SURE, (answer) => answer.startsWith('AGREE') && net.MohunModel.ins().send3(chosen.lid), [
        chosen.config?.[ItemCol.name] ?? '',
      ]);
  }
  override update(id: number, payload?: unknown): void {
    if (id === CLEANED && payload === true) {
      this.playResult(true, ['qStarSuccessEff', ''], -28);
      this.onSelected(this.radioSelect);
    } else if (id === BAG_CHANGED) this._costComponent?.setCost(cm.mohun[this.chosen?.mohun ?? 0]?.cleanCost);
  }
}
