// Washing: the rolled attributes of a piece are thrown anew, and the player keeps the better ones.
import { ForgeXiLianTargetRender } from '../../controls/pieces/ForgeXiLianTargetRender.ts';
import { pieceSkin } from '../../controls/pieces/PiecePage.skin.ts';
import { PiecePage } from '../../controls/pieces/PiecePage.ts';
import type { Piece } from '../../controls/pieces/PieceRow.ts';
import { washReady } from '../../data/angler/forge.ts';
import { ForgeData } from '../../data/ForgeData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { RANGES } from '../../utils/attributeRanges.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { type Pair, packPairs } from '../../utils/packed.ts';

const MAIN = 10;
type Bean = Piece['jiPinBean'];

/** One rolled attribute or both ends of a range; in a new roll it tells whether it is better. */
type Line = { pairs: readonly Pair[]; old?: number | undefined };
const sumOf = (pairs: readonly Pair[] = []) => pairs.reduce((sum, [, value]) => sum + value, 0);
class ForgeXiLianAttrRender extends skinned(Renderer<Line>, skin({ width: 190, height: 30 }, { txt_attr: label('', { width: 190 }) })) {
  protected override dataChanged(): void {
    const { pairs, old } = this.data;
    const value = sumOf(pairs);
    const mark = old === undefined || old === value ? '' : value > old ? Html.str(' ↑', 'good') : Html.str(' ↓', 'bad');
    this.txt_attr.markup = CommonUtils.getAttr(packPairs(pairs, '|')) + mark;
  }
}
/** By the first attribute of each line. An upper end that came alone begins at 0, since only the lower one is written. */
function linesOf(bean: Bean): Map<number, readonly Pair[]> {
  const values = new Map((bean?.attributeType ?? []).map((id, at): Pair => [id, bean?.attributeValue[at] ?? 0]));
  const pair = (id: number): Pair => [id, values.get(id) ?? 0];
  const lines = [...values.keys()].map((id): Pair[] => {
    const [low, high] = RANGES.find((range) => range.includes(id)) ?? [id, 0];
    return values.has(high) ? [pair(low), pair(high)] : [pair(low)];
  });
  return new Map(lines.map((line) => [line[0]?.[0] ?? 0, line]));
}

/** Worn pieces call for their first washing. */
class WashRow extends ForgeXiLianTargetRender {
  protected override ready(): boolean {
    return !!this.data.index && washReady(this.data);
  }
}
const LINES = { y: 156, gap: 0, virtual: false, empty: '' };
const ForgePopXiLianSkin = pieceSkin(WashRow, '洗 炼', {
  list_now: list(ForgeXiLianAttrRender, { x: 52, ...LINES }),
  list_new: list(ForgeXiLianAttrRender, { x: 396, ...LINES }),
  btn_save: button('保 存', { x: 392, y: 396, width: 140, height: 44 }),
});

export class ForgePopXiLian extends skinned(PiecePage, ForgePopXiLianSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.txt_next.text = '新属性';
    this.upBtn.on(TP, () => this.onTouchAbort());
    this.btn_save.on(TP, () => this.onTouchSave());
    this.btn_question.on(TP, () => this.showRules(TextId.washing));
  }
  protected override refr(): void {
    super.refr();
    this.showHint();
  }
  private showHint(): void {
    this.updateHint(this.btn_radio0, byRole(this.heroType, gd.angler.forgeXiLianHint, gd.angler.forgeXiLianHintHero));
  }
  protected override firstPage(): number {
    return gd.forge.getXiLianPriorityPage(this.heroType);
  }
  protected override fits(piece: Piece): boolean {
    return gd.forge.isXiLianAble(piece) && (piece.index ?? 0) <= MAIN;
  }
  private get waiting(): Bean {
    const { unsavedXiLian } = gd.forge;
    return unsavedXiLian && this.chosen?.lid?.equals(unsavedXiLian.lid) ? unsavedXiLian.jiPinBean : undefined;
  }
  protected override updaAttr(): void {
    const { chosen, waiting } = this;
    this.compare('', '');
    const now = linesOf(chosen?.jiPinBean);
    this.list_now.items = [...now.values()].map((pairs) => ({ pairs }));
    this.list_new.items = [...linesOf(waiting)].map(([id, pairs]) => ({ pairs, old: sumOf(now.get(id)) }));
    this.txt_no0.visible = !!chosen && !now.size;
    assign(this.txt_no, { text: '洗炼后在此选择', visible: !!chosen && !waiting });
    this.img_arrow.visible = !!waiting;
    this.btn_save.enabled = !!waiting;
    this.updateUIEff(this.btn_save, waiting ? UIEffect.BUTTON_EFF_RED : null);
    this.upBtn.enabled = !!chosen;
    this.updaCost();
  }
  private updaCost(): void {
    const cost = cm.xilian[this.chosen?.itemId ?? 0]?.purifyCost;
    this.addUseConsumption(cost ? { cost, addbol: true } : null, 222, 340);
  }

  private onTouchSave(): void {
    const { unsavedXiLian } = gd.forge;
    if (unsavedXiLian) net.EquipModel.ins().saveWashing(unsavedXiLian.lid, this.heroType);
  }
  private onTouchAbort(): void {
    const { chosen, radioSelect, heroType } = this;
    const { lid, index = 0 } = chosen ?? {};
    if (!lid) return;
    const slot = radioSelect === ForgeData.PAGE_EQUIPPED ? index : 0;
    gd.forge.ensureNoUnsavedBestAttr((go) => go && net.EquipModel.ins().wash(radioSelect, lid, slot, heroType));
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === 'washed' || id === 'washingKept') this.updateInfo();
    if (id === 'washingKept' && payload) this.playResult(true, ['qStarSuccessEff', '']);
    if (id === 'bag') {
      this.updaCost();
      this.updateRows();
    }
    if (id === 'dots') this.showHint();
  }
}
