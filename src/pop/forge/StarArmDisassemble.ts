// A star arm is taken out of a piece again.
import { CostComponent } from '../../controls/CostComponent.ts';
import { ForgeData } from '../../data/ForgeData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { bagArm } from './BuildPage.ts';
import { PieceListPage } from './PiecePage.ts';
import type { Piece } from './PieceRow.ts';
import { ARM_RULES, wornArms } from './StarArmBuild.ts';
import { StarArmDisassembleSkin } from './starArms.skin.ts';

const TAKEN_OUT = 675;
const BAG_CHANGED = 12;

export class StarArmDisassemble extends skinned(PieceListPage, StarArmDisassembleSkin) {
  protected override readonly choosesFirst = false;
  private _costComponent: CostComponent | null = null;

  protected override myCreated(): void {
    super.myCreated();
    loopEffect(this.grp_eff, 'forge_formation', true);
    this._costComponent = new CostComponent(this.gp_cost);
    this.item_origin.TPShowTipsFlag = true;
    this.btn_act.on(TP, () => this.onTouchDisassemble());
    this.btn_question.on(TP, () => this.showRules(ARM_RULES));
  }
  protected override fits(piece: Piece): boolean {
    return gd.forge.isStarDisassemble(piece);
  }
  protected override piecesOf(page: number): Piece[] {
    const fits = (piece: Piece) => this.fits(piece);
    return page === ForgeData.PAGE_EQUIPPED ? wornArms(this.heroType, fits) : gd.bag.equipList.filter(fits).map(bagArm);
  }
  protected override updaAttr(): void {
    const { chosen } = this;
    const star = cm.star[chosen?.starArm ?? 0];
    this.item_origin.data = chosen ?? { isNull: true };
    this.item_base.data = chosen ? { itemId: chosen.itemId } : { isNull: true };
    this.item_spec.data = star ? { itemId: star.itemid } : { isNull: true };
    this.txt_tip.text = chosen ? '拆分后星武回到背包' : '请选择要拆分的装备';
    this._costComponent?.setCost(star?.splitCost);
    this.gp_cost.visible = !!star;
  }
  private onTouchDisassemble(): void {
    const { chosen, heroType } = this;
    if (!chosen) ncm.err('请放入要拆分的装备');
    else if (this._costComponent?.satisfied())
      net.StarequipsModel.ins().send3(chosen.lid ?? Long.Zero, chosen.config?.[ItemCol.slot] ?? 0, heroType);
    else ncm.err('材料不足');
  }
  override update(id: number, payload?: unknown): void {
    if (id === TAKEN_OUT && (payload as { result: boolean }).result) {
      this.playResult(true, ['qStarSuccessEff', ''], -28);
      this.onSelected(this.radioSelect);
    } else if (id === BAG_CHANGED) this._costComponent?.setCost(cm.star[this.chosen?.starArm ?? 0]?.splitCost);
  }
}
