// The tooltip of equipment. What lies in the bag is shown beside what is worn in its place.
import { tipsManager } from '../globals.ts';
import { ItemCol } from '../tables/items.ts';
import { UISceneEffectAnimation } from '../world/animation/UISceneEffectAnimation.ts';
import { wornInstead } from './comparison.ts';
import { ItemTips } from './ItemTips.ts';
import { From, type Piece } from './piece.ts';
import { requirements } from './requirements.ts';
import { EQUIPMENT } from './sections.ts';

const WORN: Record<number, string> = { 2: '已穿戴', 3: '英雄穿戴' };
const COMPARED: readonly number[] = [From.bag, From.compare];

/** Kinds that have a badge; a star arm lends its own to the piece that it is fused into. */
const BADGES: readonly (number | undefined)[] = [980, 981, 982, 984, 985, 999];
const STAR_ARM = 999;

export class ArmTipsSimple extends ItemTips {
  protected readonly sections = EQUIPMENT;
  private readonly effect = new UISceneEffectAnimation();
  protected about(piece: Piece): string {
    return requirements(piece);
  }
  protected override nameOf({ row, star, enchant, strength }: Piece): string {
    return [enchant?.name, row[ItemCol.name], star?.name, strength > 0 && `+${strength}`].filter(Boolean).join('');
  }
  protected override draw(piece: Piece): void {
    this.hasWear.text = WORN[piece.from];
    super.draw(piece);
    const kind = piece.star ? STAR_ARM : piece.row[ItemCol.subKind];
    this.img_gro.source = BADGES.includes(kind) ? `tips_g_${kind}` : '';
    this.showTipsEff(piece.star?.effect ?? (kind === STAR_ARM ? Number(piece.row[ItemCol.useParam]) : 0));
    const worn = COMPARED.includes(piece.from) ? wornInstead(piece) : undefined;
    // A copy without its list: there is nothing to do with it here.
    if (worn) tipsManager.showTips(0, { ...worn, from: undefined }, worn.heroType === 2 ? From.hero : From.player, 0, 0, 2);
  }
  /** An effect of the scene over the panel. */
  showTipsEff(effect: number): void {
    if (!effect) return;
    this.effect.init(this, effect, 100);
    this.effect.x = this.width / 2;
    this.effect.y = this.height / 2;
  }
  protected override clear(): void {
    super.clear();
    this.effect.dispose();
  }
}
/** Fashion weapons and clothes. */
export class ArmSQTipsSimple extends ArmTipsSimple {}
