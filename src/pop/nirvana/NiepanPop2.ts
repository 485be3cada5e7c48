// Nirvana: the slot of a worn piece rises level by level, and keeps that when the piece is replaced.
import { ALTAR, pieceSkin } from '../../controls/pieces/PiecePage.skin.ts';
import { PiecePage } from '../../controls/pieces/PiecePage.ts';
import { type Piece, PieceRow } from '../../controls/pieces/PieceRow.ts';
import { NIRVANA, type NirvanaKind, nirvanaKind } from '../../data/angler/crafts.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { label, list } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import { QStarRender } from '../forge/ForgePop_qh.skin.ts';

const MOST_STARS = 9;

const roleOf = (role: number) => byRole(role, gd.player, gd.hero);
/** Whether the kind's dot is lit for the role. */
export const nirvanaHint = (kind: number, role: number): boolean =>
  gd.angler[NIRVANA[kind as NirvanaKind]?.hints[role === 2 ? 1 : 0] ?? 'forgeNirvana'] === 1;

class NiepanReinForceRender extends PieceRow {
  protected override note(): string {
    const level = gd.niepan.levelOf(this.data.index ?? 0, this.data.heroType ?? 1);
    return level ? `炼魂 ${level}级` : '未炼魂';
  }
  protected override ready(): boolean {
    return roleOf(this.data.heroType ?? 1).checkArmNiepanUp({ index: this.data.index ?? 0 });
  }
}
const wide = { width: ALTAR.width, align: 'center' } as const;
const NiepanPop2Skin = pieceSkin(NiepanReinForceRender, '装备炼魂', {
  starList: list(QStarRender, { y: 48, columns: MOST_STARS, gapX: 2, virtual: false }),
  txt_gailv: label('', { ...wide, y: 84, size: 14, color: 'heading' }),
  text_tip: label('装备炼魂可无损传承', { ...wide, y: 314, size: 14, color: 'quiet' }),
});

export class NiepanPop2 extends skinned(PiecePage, NiepanPop2Skin) {
  private get kind(): number {
    return this.opd.num(0) || 1;
  }
  protected override myCreated(): void {
    super.myCreated();
    // Only what is worn has a slot that can rise.
    this.btn_radio1.visible = false;
    this.btn_radio0.width = 268;
    this.upBtn.on(TP, () => {
      if (this.chosen) net.NiepanModel.ins().refine(this.heroType, this.chosen.index);
    });
    this.btn_question.on(TP, () => this.showRules(TextId.soulRefining));
    this.owns(() => {
      assign(gd.bag, { NiepanBuyGailvSelectNum: 0, NiepanBuyGailvLock: 0, NiepanSelectItem: [], NiepanBuyGailv: false });
      uim.hide(UIType.rules);
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.niepan);
    this.showHint();
  }
  override btnChangeHero(): void {
    this.onSelected(1);
    this.showHint();
  }
  protected override firstPage(): number {
    return 1;
  }
  protected override fits({ index = 0 }: Piece): boolean {
    return !!cm.niepanopen[index] && nirvanaKind(index) === this.kind;
  }
  protected override updaAttr(): void {
    const { chosen, heroType } = this;
    const slot = chosen?.index ?? 0;
    const level = gd.niepan.levelOf(slot, heroType);
    const [now, next] = [cm.niepan[slot]?.[level], cm.niepan[slot]?.[level + 1]];
    this.compare(now?.attribute, next?.attribute);
    this.starList.items = Array.from({ length: Math.min(level, MOST_STARS) }, (_, i) => `star_${Math.floor(i / 3)}`);
    this.starList.x = (ALTAR.width - this.starList.width) >> 1;
    this.txt_gailv.markup = now?.text;
    const condition = byRole(heroType, next?.condition, next?.condition1);
    this.txt_chance.text = next ? Logic.getConditionListShow(String(condition ?? '')) : chosen ? '当前炼魂已达上限' : '';
    this.upBtn.enabled = !!next && !!condition && roleOf(heroType).checkArmNiepanUp({ index: slot });
    this.updateUIEff(this.upBtn, this.upBtn.enabled ? UIEffect.BUTTON_EFF_RED : null);
    const cost = byRole(heroType, next?.itemid, next?.heroCost);
    this.addUseConsumption(cost ? { cost, addbol: true } : null, 222, 348);
  }
  private showHint(): void {
    this.updateHint(this.btn_radio0, nirvanaHint(this.kind, this.heroType), -4, 4);
  }
  override update(id: Note): void {
    super.update(id);
    if (id === 'bag') {
      this.updaAttr();
      this.updateRows();
      gd.angler.checkForgeNirvanaAngler();
    } else if (id === 'nirvanaSlot') {
      this.updateInfo();
      this.playResult(true, ['soulSucEff', '']);
    } else if (id === 'dots') this.showHint();
  }
}
