// Enchanting: a special item goes into a piece, which gets its attributes and carries its name in front.
import { BuildPage, type BuiltIn, bagArm } from '../../controls/pieces/BuildPage.ts';
import type { Piece } from '../../controls/pieces/PieceRow.ts';
import { slotOf, wornArms } from '../../controls/pieces/wornArms.ts';
import { Extra } from '../../data/items/records.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd, net } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import { TextId } from '../../tables/names/texts.ts';

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
const SLOTS = [...range(1, 10), ...range(49, 54)];

export class AddMagic extends BuildPage {
  protected readonly rules = TextId.enchants;
  protected readonly words = {
    base: '请选择要附魔的装备',
    spec: '请选择附魔道具',
    built: '附魔后装备获得附魔属性',
    noBase: '没有可以附魔的装备',
    noSpec: '没有可以附魔的道具',
  };

  protected override myCreated(): void {
    super.myCreated();
    this.txt_spec.text = '附魔';
    this.btn_act.label = '附 魔';
  }
  protected isBase(piece: Piece): boolean {
    return gd.forge.isAddMagicBase(piece);
  }
  protected isSpec(piece: Piece): boolean {
    return this.isSpecEquip(piece);
  }
  /** Whether it fits the chosen piece. */
  isSpecEquip(piece: Piece | undefined): boolean {
    const row = cm.mohun[piece?.itemId ?? 0];
    return !!row && row.subType === slotOf(this.base ?? {});
  }
  protected worn(fits: (piece: Piece) => boolean): Piece[] {
    return wornArms(this.heroType, fits, SLOTS);
  }
  /** Enchants need not be equipment themselves. */
  protected override stored(fits: (piece: Piece) => boolean): Piece[] {
    return Object.values(gd.bag.bagDic).filter(fits).map(bagArm);
  }
  protected get builtIn(): BuiltIn | undefined {
    const row = cm.mohun[this.spec?.itemId ?? 0];
    return row && { extras: { [Extra.enchant]: row.id }, mark: { mohun: row.id }, cost: row.cost, name: (piece) => row.name + piece };
  }
  protected request(base: Piece, spec: Piece): void {
    net.MohunModel.ins().enchant(this.heroType, base.lid ?? Long.Zero, spec.lid ?? Long.Zero);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === 'enchantBuilt') this.ended(payload === true);
  }
}
