// Tempering and refining of what the player wears, in the window of gems: its first list tempers the slot, its second refines the piece.
import { pieceSkin } from '../../controls/pieces/PiecePage.skin.ts';
import { PiecePage } from '../../controls/pieces/PiecePage.ts';
import { type Piece, PieceRow } from '../../controls/pieces/PieceRow.ts';
import { ownPiece } from '../../controls/worn.ts';
import { EquipGridData } from '../../data/items/EquipGridData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { button, checkBox, group, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { protection, temperingOf } from './tempering.ts';

const SUIT = 2;
const TEMPER = 1;
const placeOf = ({ index = 0 }: Piece) => EquipGridData.getClientIndexByServerIndex(index);

/** What refining the piece once more asks and gives. */
function refiningOf({ config, jingLianLevel: level = 0 }: Piece) {
  const rows = cm.jinglian[config?.[ItemCol.slot] ?? 0];
  const next = rows?.[level + 1];
  return { level, now: rows?.[level], next: next && { ...next, charm: '', isOpen: true, asks: '' } };
}
/** In the second list the piece counts, not its slot. */
type Listed = Piece & { refines?: boolean };

export class NewRein_posRender extends PieceRow {
  protected override note(): string {
    const { index = 0, refines } = this.data as Listed;
    const level = refines ? refiningOf(this.data).level : (gd.forge.refinesOf(1)[index]?.level ?? 0);
    return `${Logic.getPosName(index)}${level ? `　${Html.str(`${level}级`, 'good')}` : ''}`;
  }
  protected override ready(): boolean {
    if (!(this.data as Listed).refines) return gd.forge.checkRefineHint(placeOf(this.data), 1);
    const { next } = refiningOf(this.data);
    return !!next && Logic.checkCostItems(next.cost);
  }
}
const ForgePop_jl_posSkin = pieceSkin(NewRein_posRender, '淬 炼', {
  checkGro: group(
    { x: 148, y: 314, width: 300, height: 28, touchEnabled: true },
    { ckb_protect: checkBox(''), txt_protect: label('', { x: 32, y: 2, size: 14 }) },
  ),
  showsuit: button('淬炼套装', { x: 444, y: 408, width: 108 }),
});

export class ForgePop_jl_pos extends skinned(PiecePage, ForgePop_jl_posSkin) {
  private ifProtect = 0;
  private before = 0;

  protected override myCreated(): void {
    super.myCreated();
    assign(this.btn_radio0, { label: '部位淬炼' });
    assign(this.btn_radio1, { label: '装备精炼' });
    this.ckb_protect.touchEnabled = false;
    this.upBtn.on(TP, () => this.raise());
    this.btn_question.on(TP, () => this.showRules(TextId.refining));
    this.checkGro.on(TP, () => {
      this.ifProtect = 1 - this.ifProtect;
      this.ckb_protect.selected = this.ifProtect === 1;
    });
    this.showsuit.visible = uim.has(UIType.wardrobeAttributes);
    this.showsuit.on(TP, () => uim.show(UIType.wardrobeAttributes, new UIData({ type: SUIT })));
    this.owns(() => uim.hide(UIType.rules));
  }
  protected override firstPage(): number {
    return TEMPER;
  }
  protected override fits({ index = 0 }: Piece): boolean {
    return !!cm.refines[index];
  }
  /** Both lists hold what the player wears, as the character window shows it. */
  protected override piecesOf(page: number): Listed[] {
    const refines = page !== TEMPER;
    const worn = Object.values(gd.player.equipInfo).filter((piece) => (refines ? refiningOf(piece).next : this.fits(piece)));
    return worn.sort((a, b) => placeOf(a) - placeOf(b)).map(({ index = 0 }) => Object.assign(ownPiece(index, 1), { refines }));
  }
  private get tempers(): boolean {
    return this.radioSelect === TEMPER;
  }
  /** What the next level of the slot or of the piece asks and gives. */
  private get step() {
    const { chosen = {} } = this;
    return this.tempers ? temperingOf(chosen.index ?? 0, 1) : refiningOf(chosen);
  }

  protected override updaAttr(): void {
    const { level, now, next } = this.step;
    this.before = level;
    this.compare(now?.attribute, next?.attribute);
    this.upBtn.label = this.tempers ? '淬 炼' : '精 炼';
    this.upBtn.enabled = !!next;
    this.txt_now.text = `当前 +${level}`;
    this.txt_next.text = next ? `提升后 +${level + 1}` : '提升后';
    this.txt_chance.markup = next ? `成功率：${Html.str(`${(next.chance ?? 0) / 100}%`, 'heading')}` : '';
    this.checkGro.visible = !!next?.charm;
    if (next?.charm) this.txt_protect.markup = protection(next.charm);
    this.updaCost();
  }
  private updaCost(): void {
    const cost = this.step.next?.cost;
    this.addUseConsumption(cost ? { cost, addbol: true } : null, 222, 352);
    this.updateUIEff(this.upBtn, cost && Logic.checkCostItems(cost) ? UIEffect.BUTTON_EFF_RED : null);
  }
  private raise(): void {
    const { chosen, step } = this;
    if (step.next && !step.next.isOpen) {
      ncm.err(step.next.asks);
      return;
    }
    if (!chosen) return;
    const { index = 0, lid = Long.Zero } = chosen;
    if (this.tempers) net.RefineModel.ins().refine(1, index, step.next?.charm && this.ifProtect ? 1 : 0);
    else net.EquipModel.ins().refine(lid, this.radioSelect - 1, 0);
  }
  override update(id: Note): void {
    super.update(id);
    if (id === 'bag') {
      this.updaCost();
      this.updateRows();
    } else if (id === 'temperings') this.updateInfo();
    else if (id === 'tempered' || id === 'pieceRefined') {
      const { before } = this;
      this.updateInfo();
      this.playResult(this.step.level > before, ['clSuc_eff', 'clFail_eff']);
    }
  }
}
