// A star arm is built into a piece of the same slot.
import { ownPiece } from '../../controls/worn.ts';
import { starArmSlots } from '../../data/angler/forge.ts';
import { Extra } from '../../data/items/records.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd, net } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { byRole } from '../../utils/byRole.ts';
import { BuildPage, type BuiltIn } from './BuildPage.ts';
import type { Piece } from './PieceRow.ts';

export const ARM_RULES = 1155;
const STAR_ARM = 999;
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
const LOOKED_AT = [...range(1, 10), ...range(41, 44), ...range(408, 413)];
/** Worn pieces that are looked at, in this order. */
export const ARM_SLOTS = [...LOOKED_AT, 421, 406];
export const slotOf = ({ config, itemId }: Piece) => (config ?? cm.item[itemId ?? 0])?.[ItemCol.slot] ?? 0;
export const wornArms = (role: number, fits: (piece: Piece) => boolean, slots: readonly number[] = ARM_SLOTS): Piece[] => {
  const { equipInfo } = byRole(role, gd.player, gd.hero);
  return slots.filter((slot) => equipInfo[slot] && fits(equipInfo[slot])).map((slot) => ownPiece(slot, role));
};

export class StarArmBuild extends BuildPage {
  protected readonly rules = ARM_RULES;
  protected readonly words = { base: '请选择要融合的装备', spec: '请选择同部位的星武', built: '融合后装备获得星武的属性和名号' };

  protected isBase(piece: Piece): boolean {
    return gd.forge.isStarBuildBase(piece);
  }
  protected isSpec(piece: Piece): boolean {
    return cm.item[piece.itemId ?? 0]?.[ItemCol.subKind] === STAR_ARM && slotOf(piece) === slotOf(this.base ?? {});
  }
  protected worn(fits: (piece: Piece) => boolean): Piece[] {
    return wornArms(this.heroType, fits);
  }
  protected override isServed(piece: Piece): boolean {
    return (!piece.index || LOOKED_AT.includes(piece.index)) && starArmSlots().has(slotOf(piece));
  }
  protected get builtIn(): BuiltIn | undefined {
    const star = gd.forge.getStarConfBySpec(this.spec?.itemId);
    return (
      star && { extras: { [Extra.starArm]: star.id }, mark: { starArm: star.id }, cost: star.cost, name: (piece) => piece + star.name }
    );
  }
  protected request(base: Piece, spec: Piece): void {
    net.StarequipsModel.ins().send1(base.lid ?? Long.Zero, this.heroType, spec.lid ?? Long.Zero, slotOf(spec));
  }
  protected override showHints(): void {
    this.updateHint(this.btn_radio0, byRole(this.heroType, gd.angler.starArmBuild, gd.angler.herostarArmBuild));
    this.updateHint(this.btn_radio1, gd.angler.bagstarArmBuild);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === 'starArmBuilt' && (payload as { result: boolean }).result) this.done();
  }
}
