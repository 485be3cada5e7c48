// A star arm is built into a piece of the same slot: first the piece is chosen, then the arm, then both become one.
import { CostComponent } from '../../controls/CostComponent.ts';
import { itemName } from '../../controls/itemName.ts';
import { ownPiece } from '../../controls/worn.ts';
import { starArmSlots } from '../../data/angler/forge.ts';
import { ForgeData } from '../../data/ForgeData.ts';
import { Extra } from '../../data/items/records.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect } from '../../ui/marks.ts';
import { byRole } from '../../utils/byRole.ts';
import { BAG_CHANGED, DOTS_CHANGED, PieceListPage } from './PiecePage.ts';
import type { Piece } from './PieceRow.ts';
import { StarArmBuildSkin } from './starArms.skin.ts';

export const ARM_RULES = 1155;
const STAR_ARM = 999;
const BUILT = 674;
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
const LOOKED_AT = [...range(1, 10), ...range(41, 44), ...range(408, 413)];
/** Worn pieces that are looked at, in this order. */
export const ARM_SLOTS = [...LOOKED_AT, 421, 406];
const slotOf = ({ config, itemId }: Piece) => (config ?? cm.item[itemId ?? 0])?.[ItemCol.slot] ?? 0;
export const wornArms = (role: number, fits: (piece: Piece) => boolean): Piece[] => {
  const { equipInfo } = byRole(role, gd.player, gd.hero);
  return ARM_SLOTS.filter((slot) => equipInfo[slot] && fits(equipInfo[slot])).map((slot) => ownPiece(slot, role));
};
/** A piece of the bag with what is built into it. */
export const bagArm = (one: Piece): Piece => {
  const { extraType, extraValue } = one;
  const built = { starArm: gd.bag.getStarArmId(extraType, extraValue), mohun: gd.bag.getMohunId(extraType, extraValue) };
  return Object.assign(gd.forge.cloneEquip(one), built);
};

export class StarArmBuild extends skinned(PieceListPage, StarArmBuildSkin) {
  static readonly REQ_BASIC = 1;
  static readonly REQ_SPECIAL = 2;
  static readonly REQ_BUILT = 3;
  protected override readonly choosesFirst = false;
  private _requireType = StarArmBuild.REQ_BASIC;
  private _costComponent: CostComponent | null = null;
  private base: Piece | undefined;
  private spec: Piece | undefined;

  protected override myCreated(): void {
    super.myCreated();
    loopEffect(this.grp_eff, 'forge_formation', true);
    this._costComponent = new CostComponent(this.gp_cost);
    this.item_built.TPShowTipsFlag = true;
    this.btn_act.on(TP, () => this.build());
    this.item_base.on(TP, () => this.setRequirement(StarArmBuild.REQ_BASIC));
    this.item_spec.on(TP, () => this.base && this.setRequirement(StarArmBuild.REQ_SPECIAL));
    this.btn_question.on(TP, () => this.showRules(ARM_RULES));
  }
  protected override refr(): void {
    super.refr();
    this.setRequirement(StarArmBuild.REQ_BASIC);
  }
  override btnChangeHero(): void {
    this.setRequirement(StarArmBuild.REQ_BASIC);
  }
  /** Steps to the choice of a piece, of an arm for it, or to what both will be. */
  private setRequirement(step: number): void {
    this._requireType = step;
    if (step < StarArmBuild.REQ_BUILT) this.spec = undefined;
    if (step < StarArmBuild.REQ_SPECIAL) this.base = undefined;
    this.onSelected(step === StarArmBuild.REQ_SPECIAL ? ForgeData.PAGE_INVENTORY : this.firstPage());
  }
  protected override fits(piece: Piece): boolean {
    if (this._requireType === StarArmBuild.REQ_BASIC) return gd.forge.isStarBuildBase(piece as never);
    const isArm = cm.item[piece.itemId ?? 0]?.[ItemCol.subKind] === STAR_ARM;
    return isArm && slotOf(piece) === slotOf(this.base ?? {});
  }
  protected override piecesOf(page: number): Piece[] {
    const isWorn = page === ForgeData.PAGE_EQUIPPED;
    if (this._requireType === StarArmBuild.REQ_BUILT) return isWorn === !!this.base?.index ? [this.createBuildEquip()] : [];
    const served = this._requireType === StarArmBuild.REQ_BASIC ? starArmSlots() : new Set();
    const pieces = isWorn ? wornArms(this.heroType, (one) => this.fits(one)) : gd.bag.equipList.filter((one) => this.fits(one)).map(bagArm);
    for (const piece of pieces) if (!isWorn || LOOKED_AT.includes(piece.index ?? 0)) piece.showRed = served.has(slotOf(piece));
    return pieces.sort((a, b) => Number(b.showRed ?? false) - Number(a.showRed ?? false));
  }
  private createBuildEquip(): Piece {
    const built = gd.forge.cloneEquip(this.base ?? {});
    const star = gd.forge.getStarConfBySpec(this.spec?.itemId);
    if (!star) return built;
    const { extraType = [], extraValue = [] } = built;
    return Object.assign(built, {
      starArm: star.id,
      extraType: [...extraType, Extra.starArm],
      extraValue: [...extraValue, star.id],
      showRed: false,
    });
  }

  protected override choose(): void {
    const { chosen, _requireType: step } = this;
    if (!chosen || step === StarArmBuild.REQ_BUILT) return;
    if (step === StarArmBuild.REQ_BASIC) this.base = chosen;
    else this.spec = chosen;
    this.setRequirement(step + 1);
  }
  protected override updaAttr(): void {
    const { base, spec } = this;
    const built = this._requireType === StarArmBuild.REQ_BUILT ? this.createBuildEquip() : undefined;
    this.item_base.data = base ?? { isNull: true };
    this.item_spec.data = spec ?? { isNull: true };
    this.item_built.data = built ?? { isNull: true };
    const { text, color } = itemName(built?.itemId);
    const star = gd.forge.getStarConfBySpec(spec?.itemId);
    Object.assign(this.txt_name, { text: built ? text + (star?.name ?? '') : '', color });
    this.txt_tip.text = built ? '融合后装备获得星武的属性和名号' : base ? '请选择同部位的星武' : '请选择要融合的装备';
    const isPaid = !!this._costComponent?.setCost(star?.cost);
    this.gp_cost.visible = !!built;
    this.btn_act.enabled = !!built;
    this.updateUIEff(this.btn_act, built && isPaid ? UIEffect.BUTTON_EFF_RED : null);
    this.updateHint(this.btn_radio0, byRole(this.heroType, gd.angler.starArmBuild, gd.angler.herostarArmBuild));
    this.updateHint(this.btn_radio1, gd.angler.bagstarArmBuild);
  }
  private build(): void {
    const { base, spec, heroType } = this;
    if (base && spec) net.StarequipsModel.ins().send1(base.lid ?? Long.Zero, heroType, spec.lid ?? Long.Zero, slotOf(spec));
  }
  override update(id: number, payload?: unknown): void {
    if (id === BUILT && (payload as { result: boolean }).result) {
      this.playResult(true, ['qStarSuccessEff', ''], -28);
      this.setRequirement(StarArmBuild.REQ_BASIC);
    } else if (id === BAG_CHANGED || id === DOTS_CHANGED) this.updaAttr();
  }
}
