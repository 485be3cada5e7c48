// The tooltip of equipment. What lies in the bag is shown beside what is worn in its place.
import { From } from '../controls/worn.ts';
import { assign } from '../engine/assign.ts';
import { tipsManager } from '../globals.ts';
import { Group } from '../kit/group.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { ItemCol, STAR_ARM } from '../tables/items.ts';
import { loopEffect } from '../ui/loopEffect.ts';
import { Logic } from '../utils/Logic.ts';
import { UISceneEffectAnimation } from '../world/animation/UISceneEffectAnimation.ts';
import { wornInstead } from './comparison.ts';
import { godCastOf, temperOf } from './enhancements.ts';
import { WIDTH } from './ItemTips.skin.ts';
import { ItemTips } from './ItemTips.ts';
import type { Piece } from './piece.ts';
import { requirements } from './requirements.ts';
import { CYAN, EQUIPMENT } from './sections.ts';
import { suitOf } from './suits.ts';

const WORN: Record<number, string> = { 2: '已穿戴', 3: '英雄穿戴' };
/** The suit's panel. */
const NARROWEST = 212;
const COMPARED: readonly number[] = [From.bag, From.compare];

/** Kinds that have a badge; a star arm lends its own to the piece that it is fused into. */
const BADGES: readonly (number | undefined)[] = [980, 981, 982, 984, 985, 999];

export class ArmTipsSimple extends ItemTips {
  protected readonly sections = EQUIPMENT;
  private suitGro!: Group;
  private readonly tips_bg2 = assign(new Image(), { source: 'card', grid: 16 });
  private readonly txt_suit = assign(new Label(), { x: 14, y: 14, size: 14, lineHeight: 21 });
  /** How far the slot is tempered. */
  private txt_cllv!: Label;
  private readonly effect = new UISceneEffectAnimation();
  protected about(piece: Piece): string {
    return requirements(piece);
  }
  protected override createChildren(): void {
    super.createChildren();
    this.suitGro = this.addChild(assign(new Group(), { x: WIDTH, visible: false, measurable: false }));
    this.suitGro.addChild(this.tips_bg2, this.txt_suit);
    this.txt_cllv = this.addChild(assign(new Label(), { x: 14, y: 86, width: 58, size: 13, align: 'right', color: CYAN }));
  }
  protected override nameOf(piece: Piece): string {
    const { row, star, enchant, strength } = piece;
    return [godCastOf(piece)?.prefix, enchant?.name, row[ItemCol.name], star?.name, strength > 0 && `+${strength}`]
      .filter(Boolean)
      .join('');
  }
  protected override draw(piece: Piece): void {
    this.hasWear.text = WORN[piece.from];
    super.draw(piece);
    const suit = suitOf(piece);
    // Pieces that are worn one over the other often share a suit: only the last of them tells it.
    if (suit) for (const tip of tipsManager.shown) if (tip instanceof ArmTipsSimple && tip.from === this.from) tip.drawSuit(undefined);
    this.drawSuit(suit);
    this.txt_cllv.text = temperOf(piece) ? `+${temperOf(piece)}` : '';
    this.animate(piece);
    const kind = piece.star ? STAR_ARM : piece.row[ItemCol.subKind];
    this.img_gro.source = BADGES.includes(kind) ? `tips_g_${kind}` : '';
    loopEffect(this.img_gro, 'tips/tipsGrouEff', BADGES.includes(kind), -60, -45);
    this.showTipsEff(piece.star?.effect ?? (kind === STAR_ARM ? Number(piece.row[ItemCol.useParam]) : 0));
    const worn = COMPARED.includes(piece.from) ? wornInstead(piece) : undefined;
    // A copy without its list: there is nothing to do with it here.
    if (worn) tipsManager.showTips(0, { ...worn, from: undefined }, worn.heroType === 2 ? From.hero : From.player, 0, 0, 2);
  }
  /** At the foot of the panel, there around the first button, and behind everything of a piece that anybody may wear. */
  private animate({ row, slot }: Piece): void {
    const isMember = Logic.isType430(slot);
    loopEffect(this.btnGro, 'huiyuan/huiyuan_txteff', isMember && this.btnGro.children.length > 0, -9, -9, 1.18, 1.06);
    loopEffect(this.titleimgGro1, 'tips/tipEff', !isMember, 12, -10);
    loopEffect(this.eff_s, 'grid_eff/wujiBgEff', !!row[ItemCol.extraAttributes], 2, -505);
    this.stretch(this.bg.height);
  }
  override stretch(height: number): void {
    super.stretch(height);
    this.titleimgGro1.y = this.eff_s.y = height;
    this.eff_s.crop((shape) => shape.rect(0, 4 - height, WIDTH, height - 8));
  }
  /** What goes with the piece, in a panel of its own. */
  private drawSuit(markup: string | undefined): void {
    const { suitGro, tips_bg2, txt_suit } = this;
    suitGro.visible = !!markup;
    txt_suit.markup = markup ?? '';
    tips_bg2.width = markup ? Math.max(NARROWEST, Math.ceil(txt_suit.textWidth) + 2 * txt_suit.x) : 0;
    tips_bg2.height = Math.ceil(txt_suit.textHeight) + 2 * txt_suit.y;
    this.width = WIDTH + tips_bg2.width;
    if (markup) this.height = Math.max(this.height, tips_bg2.height);
  }
  /** An effect of the scene over the panel, on its badge: there it lies on no text. */
  showTipsEff(effect: number): void {
    if (!effect) return;
    this.effect.init(this, effect, 100);
    const { x, y, width, height } = this.img_gro;
    this.effect.x = x + width / 2;
    this.effect.y = y + height;
  }
  protected override clear(): void {
    super.clear();
    this.effect.dispose();
  }
}
/** Fashion weapons and clothes. */
export class ArmSQTipsSimple extends ArmTipsSimple {}
