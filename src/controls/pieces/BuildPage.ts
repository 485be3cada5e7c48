// One piece is built into another: first the piece is chosen, then what goes into it, then both become one.
import { ForgeData } from '../../data/ForgeData.ts';
import { askToLose } from '../../data/items/improved.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIEffect } from '../../ui/marks.ts';
import { itemName } from '../itemName.ts';
import { ArmPage } from './ArmPage.ts';
import { WORN } from './PiecePage.ts';
import type { Piece } from './PieceRow.ts';
import { StarArmBuildSkin } from './starArms.skin.ts';

/** What goes into the piece: the extra values and marks that it leaves there, its price, and the name that the piece gets by it. */
export type BuiltIn = {
  extras: Readonly<Record<number, number>>;
  mark: Partial<Piece>;
  cost: string | undefined;
  name(piece: string): string;
};

/** A piece of the bag with what is built into it. */
export const bagArm = (one: Piece): Piece => {
  const { extraType, extraValue } = one;
  const built = { starArm: gd.bag.getStarArmId(extraType, extraValue), mohun: gd.bag.getMohunId(extraType, extraValue) };
  return assign(gd.forge.cloneEquip(one), built);
};

export abstract class BuildPage extends skinned(ArmPage, StarArmBuildSkin) {
  static readonly REQ_BASIC = 1;
  static readonly REQ_SPECIAL = 2;
  static readonly REQ_BUILT = 3;
  private _requireType = BuildPage.REQ_BASIC;
  protected base: Piece | undefined;
  protected spec: Piece | undefined;

  /** What to choose next, what comes of it, and that there is nothing to choose. */
  protected abstract readonly words: { base: string; spec: string; built: string; noBase: string; noSpec: string };
  protected abstract isBase(piece: Piece): boolean;
  /** It goes into the chosen piece. */
  protected abstract isSpec(piece: Piece): boolean;
  protected abstract worn(fits: (piece: Piece) => boolean): Piece[];
  /** What the bag offers to build in. */
  protected stored(fits: (piece: Piece) => boolean): Piece[] {
    return gd.bag.equipList.filter(fits).map(bagArm);
  }
  /** Pieces for which the bag has something. */
  protected isServed(_piece: Piece): boolean {
    return false;
  }
  protected abstract get builtIn(): BuiltIn | undefined;
  protected abstract request(base: Piece, spec: Piece): void;
  protected showHints(): void {}

  protected override myCreated(): void {
    super.myCreated();
    this.item_built.TPShowTipsFlag = true;
    this.btn_act.on(TP, () => {
      const { base, spec } = this;
      if (!base || !spec || !this.price?.satisfied(true)) return;
      // What it is made for goes over, what the forge gave it does not.
      askToLose({ ...spec, extraType: [], extraValue: [] }, this.btn_act.label.replace(' ', ''), () => this.request(base, spec));
    });
    this.item_base.on(TP, () => this.setRequirement(BuildPage.REQ_BASIC));
    this.item_spec.on(TP, () => this.base && this.setRequirement(BuildPage.REQ_SPECIAL));
  }
  protected override refr(): void {
    super.refr();
    this.setRequirement(BuildPage.REQ_BASIC);
  }
  override btnChangeHero(): void {
    this.setRequirement(BuildPage.REQ_BASIC);
  }
  /** Steps to the choice of a piece, of what goes into it, or to what both will be. */
  private setRequirement(step: number): void {
    this._requireType = step;
    if (step < BuildPage.REQ_BUILT) this.spec = undefined;
    if (step < BuildPage.REQ_SPECIAL) this.base = undefined;
    this.lists.empty = step === BuildPage.REQ_SPECIAL ? this.words.noSpec : this.words.noBase;
    this.onSelected(step === BuildPage.REQ_SPECIAL ? ForgeData.PAGE_INVENTORY : this.firstPage());
  }
  protected override fits(piece: Piece): boolean {
    return this._requireType === BuildPage.REQ_BASIC ? this.isBase(piece) : this.isSpec(piece);
  }
  protected override piecesOf(page: number): Piece[] {
    const isWorn = page === ForgeData.PAGE_EQUIPPED;
    if (this._requireType === BuildPage.REQ_BUILT) return isWorn === !!this.base?.index ? [this.createBuildEquip()] : [];
    const fits = (piece: Piece) => this.fits(piece);
    const pieces = isWorn ? this.worn(fits) : this.stored(fits);
    for (const piece of pieces) piece.showRed = this._requireType === BuildPage.REQ_BASIC && this.isServed(piece);
    return pieces.sort((a, b) => Number(b.showRed ?? false) - Number(a.showRed ?? false));
  }
  private createBuildEquip(): Piece {
    const built = gd.forge.cloneEquip(this.base ?? {});
    const { builtIn } = this;
    if (!builtIn) return built;
    const { extraType = [], extraValue = [] } = built;
    const own = Object.fromEntries(extraType.map((kind, i) => [kind, extraValue[i] ?? 0]));
    const all = Object.entries({ ...own, ...builtIn.extras });
    return Object.assign(built, builtIn.mark, {
      extraType: all.map(([kind]) => Number(kind)),
      extraValue: all.map(([, value]) => value),
      showRed: false,
    });
  }

  protected override choose(): void {
    const { chosen, _requireType: step } = this;
    if (!chosen || step === BuildPage.REQ_BUILT) return;
    if (step === BuildPage.REQ_BASIC) this.base = chosen;
    else this.spec = chosen;
    this.setRequirement(step + 1);
  }
  protected override updaAttr(): void {
    const { base, spec, builtIn, words } = this;
    const built = this._requireType === BuildPage.REQ_BUILT ? this.createBuildEquip() : undefined;
    this.item_base.data = base ?? { isNull: true };
    this.item_spec.data = spec ?? { isNull: true };
    this.item_built.data = built ?? { isNull: true };
    // The frame stands on what is asked for.
    for (const [at, cell] of [this.item_base, this.item_spec, this.item_built].entries())
      cell.select.visible = at + 1 === this._requireType;
    const { text, color } = itemName(built?.itemId);
    assign(this.txt_name, { text: built ? (builtIn?.name(text) ?? text) : '', color });
    this.txt_tip.text = built ? words.built : base ? words.spec : words.base;
    const isPaid = !!this.price?.setCost(builtIn?.cost);
    this.gp_cost.visible = !!built;
    this.btn_act.enabled = !!built;
    this.updateUIEff(this.btn_act, built && isPaid ? UIEffect.BUTTON_EFF_RED : null);
    this.showHints();
  }
  /** Both have become one, or stayed two. */
  protected ended(worked: boolean): void {
    this.playResult(worked, ['qStarSuccessEff', 'failureEff'], -28);
    if (worked) this.setRequirement(BuildPage.REQ_BASIC);
  }
  override update(id: Note, _payload?: unknown): void {
    super.update(id);
    // The piece that was chosen has been taken off.
    if (WORN.has(id) && this.base?.index && !this.worn(({ lid }) => !!lid && !!this.base?.lid?.equals(lid)).length)
      this.setRequirement(BuildPage.REQ_BASIC);
    if (id === 'bag') this.updateInfo();
    else if (id === 'dots') this.updaAttr();
  }
}
