// The tooltip of equipment. What lies in the bag is shown beside what is worn in its place.
import { tipsManager } from '../globals.ts';
import { ItemCol } from '../tables/items.ts';
import { wornInstead } from './comparison.ts';
import { ItemTips } from './ItemTips.ts';
import { From, type Piece } from './piece.ts';
import { requirements } from './requirements.ts';
import { EQUIPMENT } from './sections.ts';

const WORN: Record<number, string> = { 2: '已穿戴', 3: '英雄穿戴' };
const COMPARED: readonly number[] = [From.bag, From.compare];

export class ArmTipsSimple extends ItemTips {
  protected readonly sections = EQUIPMENT;
  protected about(piece: Piece): string {
    return requirements(piece);
  }
  protected override nameOf({ row, star, enchant, strength }: Piece): string {
    return [enchant?.name, row[ItemCol.name], star?.name, strength > 0 && `+${strength}`].filter(Boolean).join('');
  }
  protected override draw(piece: Piece): void {
    this.hasWear.text = WORN[piece.from];
    super.draw(piece);
    const worn = COMPARED.includes(piece.from) ? wornInstead(piece) : undefined;
    // A copy without its list: there is nothing to do with it here.
    if (worn) tipsManager.showTips(0, { ...worn, from: undefined }, worn.heroType === 2 ? From.hero : From.player, 0, 0, 2);
  }
}
/** Fashion weapons and clothes. */
export class ArmSQTipsSimple extends ArmTipsSimple {}
