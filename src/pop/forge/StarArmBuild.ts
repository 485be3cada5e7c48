// A star arm is built into a piece of the same slot.
import { BuildPage, type BuiltIn } from '../../controls/pieces/BuildPage.ts';
import type { Piece } from '../../controls/pieces/PieceRow.ts';
import { LOOKED_AT, slotOf, wornArms } from '../../controls/pieces/wornArms.ts';
import { starArmSlots } from '../../data/angler/forge.ts';
import { Extra } from '../../data/items/records.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd, net } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol, STAR_ARM } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { byRole } from '../../utils/byRole.ts';

export class StarArmBuild extends BuildPage {
  protected readonly rules = TextId.starArms;
  protected readonly words = {
    base: '请选择要融合的装备',
    spec: '请选择同部位的星武',
    built: '融合后装备获得星武的属性和名号',
    noBase: '没有可以融合的装备',
    noSpec: '没有可以融合的星武',
  };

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
    net.StarequipsModel.ins().fuse(base.lid ?? Long.Zero, this.heroType, spec.lid ?? Long.Zero, slotOf(spec));
  }
  protected override showHints(): void {
    this.updateHint(this.btn_radio0, byRole(this.heroType, gd.angler.starArmBuild, gd.angler.herostarArmBuild));
    this.updateHint(this.btn_radio1, gd.angler.bagstarArmBuild);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === 'starArmBuilt') this.ended((payload as { result: boolean }).result);
  }
}
