// A slot that is cast, with the piece that is worn there, and what a level wakes.
import { type Piece, PieceRow } from '../../controls/pieces/PieceRow.ts';
import { TP } from '../../engine/touch.ts';
import { tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { normalTips } from '../../ui/normalTips.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

export type CastSlot = Piece & { type: number; level: number; named: string; rises: boolean };
export class CastRow extends PieceRow {
  private get slot(): CastSlot {
    return this.data as CastSlot;
  }
  protected override prefix(): string {
    return this.slot.named;
  }
  protected override note(): string {
    const { type, level } = this.slot;
    return `${Logic.getPosName(type)}　${Html.str(`${level}级`, level ? 'good' : 'quiet')}`;
  }
  protected override ready(): boolean {
    return this.slot.rises;
  }
}

export type CastSkill = { icon: string; text: string; tips: string; isOpen: boolean };
const ICONS = 56;
const TEXT_TIP = 5;
const FROM_SCREEN = 4;
const CastSkillSkin = skin(
  { width: 104, height: 90 },
  {
    bg: image('cell', { x: 26, width: 52, height: 52, grid: 8 }),
    icon: image('', { x: 30, y: 4, width: 44, height: 44, touchEnabled: true }),
    lab_lock: label('', { y: 58, width: 104, align: 'center', size: 13 }),
  },
);
export class CastSkillRender extends skinned(Renderer<CastSkill>, CastSkillSkin) {
  protected override createChildren(): void {
    super.createChildren();
    if (!Capability.mobileUI) return;
    this.icon.on(TP, (event) => {
      event.stopPropagation();
      tipsManager.showTips(TEXT_TIP, this.data.tips, FROM_SCREEN, event.global.x, event.global.y);
    });
  }
  protected override dataChanged(): void {
    const { icon, text, tips, isOpen } = this.data;
    this.icon.source = ResUrl.url(icon, ICONS);
    this.icon.alpha = isOpen ? 1 : 0.5;
    this.lab_lock.markup = Html.met(text, isOpen);
    normalTips(this.icon, tips);
  }
}
