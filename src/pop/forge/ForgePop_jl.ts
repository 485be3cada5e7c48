// Refining: the level of a piece itself, which it keeps wherever it is worn.
import { pieceSkin } from '../../controls/pieces/PiecePage.skin.ts';
import { PiecePage } from '../../controls/pieces/PiecePage.ts';
import { type Piece, PieceRow } from '../../controls/pieces/PieceRow.ts';
import { refineReady } from '../../data/angler/forge.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const rowsOf = ({ config }: Piece) => cm.jinglian[config?.[ItemCol.slot] ?? 0];

class RefineRow extends PieceRow {
  protected override note(): string {
    const { jingLianLevel } = this.data;
    return jingLianLevel ? Html.str(`精炼+${jingLianLevel}`, 'good') : '未精炼';
  }
  protected override ready(): boolean {
    return refineReady(this.data);
  }
}
const ForgePop_jlSkin = pieceSkin(RefineRow, '精 炼', { btn_temper: button('部位淬炼', { x: 444, y: 408, width: 108 }) });

export class ForgePop_jl extends skinned(PiecePage, ForgePop_jlSkin) {
  private before = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.upBtn.on(TP, () => {
      const { lid = Long.Zero } = this.chosen ?? {};
      if (this.chosen) net.EquipModel.ins().refine(lid, this.radioSelect - 1, 0);
    });
    this.btn_temper.on(TP, () => uim.show(UIType.tempering, new UIData(undefined, undefined, this.heroType)));
    this.btn_question.on(TP, () => this.showRules(TextId.refining));
  }
  protected override refr(): void {
    super.refr();
    this.showHint();
  }
  private showHint(): void {
    this.updateHint(this.btn_radio0, byRole(this.heroType, gd.angler.forgeRefine, gd.angler.forgeRefineHero) === 1);
    this.updateHint(this.btn_temper, gd.angler.equip_cl === 1 || gd.angler.Heroequip_cl === 1);
  }
  protected override fits({ itemId }: Piece): boolean {
    return !!cm.jinglian[cm.item[itemId ?? 0]?.[ItemCol.slot] ?? 0];
  }
  protected override updaAttr(): void {
    const level = this.chosen?.jingLianLevel ?? 0;
    const rows = this.chosen && rowsOf(this.chosen);
    const next = rows?.[level + 1];
    this.before = level;
    this.compare(rows?.[level]?.attribute, next?.attribute);
    this.txt_now.text = level ? `当前 +${level}` : '当前';
    this.txt_next.text = next ? `提升后 +${level + 1}` : '提升后';
    this.txt_chance.markup = next ? `成功率：${Html.str(`${next.chance / 100}%`, 'heading')}` : '';
    this.upBtn.enabled = !!next;
    this.updaCost();
  }
  private updaCost(): void {
    const next = this.chosen && rowsOf(this.chosen)?.[(this.chosen.jingLianLevel ?? 0) + 1];
    this.addUseConsumption(next && { cost: next.cost, addbol: true }, 222, 340);
    this.updateUIEff(this.upBtn, next && Logic.checkCostItems(next.cost) ? UIEffect.BUTTON_EFF_RED : null);
  }
  override update(id: Note): void {
    super.update(id);
    if (id === 'bag') {
      this.updaCost();
      this.updateRows();
    } else if (id === 'pieceRefined') {
      const { before } = this;
      this.updateInfo();
      this.playResult((this.chosen?.jingLianLevel ?? 0) > before, ['clSuc_eff', 'clFail_eff']);
    } else if (id === 'dots') this.showHint();
  }
}
