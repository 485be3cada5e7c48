// A divine weapon goes over into an ordinary piece of the same slot.
import { BuildPage, type BuiltIn } from '../../controls/pieces/BuildPage.ts';
import type { Piece } from '../../controls/pieces/PieceRow.ts';
import { slotOf, wornArms } from '../../controls/pieces/wornArms.ts';
import { Extra } from '../../data/items/records.ts';
import type { Note } from '../../data/notifications.ts';
import { alertDlgManager, cm, gd, ncm, net } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { Logic } from '../../utils/Logic.ts';
import { inMainSlot, isWeapon, weaponIn } from './ShenbingPages.ts';

const MAIN = Array.from({ length: 10 }, (_, i) => i + 1);

export class Shenbing_fl extends BuildPage {
  protected readonly rules = TextId.enchants;
  protected readonly words = {
    base: '请选择要附灵的装备',
    spec: '请选择同部位的神兵',
    built: '附灵后装备获得神兵的属性和特效',
    noBase: '没有可以附灵的装备',
    noSpec: '没有可以附灵的神兵',
  };

  protected override myCreated(): void {
    super.myCreated();
    this.btn_act.label = '附 灵';
    this.txt_spec.text = '神兵';
  }
  protected isBase(piece: Piece): boolean {
    return inMainSlot(piece) && !isWeapon(piece) && gd.forge.isShenbingFlBase(piece);
  }
  protected isSpec(piece: Piece): boolean {
    return isWeapon(piece) && slotOf(piece) === slotOf(this.base ?? {});
  }
  protected worn(fits: (piece: Piece) => boolean): Piece[] {
    return wornArms(1, fits, MAIN);
  }
  protected get builtIn(): BuiltIn | undefined {
    if (!this.spec) return undefined;
    const { box, degree, special } = weaponIn(this.spec);
    return {
      extras: { [Extra.divineBox]: box, [Extra.divineShare]: degree, [Extra.divineSpecial]: special },
      mark: { shenbingBox: box, shenbingPercent: degree, shenbingTeshu: special },
      cost: cm.global[GlobalId.divineWeaponPrice]?.value,
      name: (piece) => piece,
    };
  }
  protected request(base: Piece, spec: Piece): void {
    const send = () => {
      if (Logic.checkCostItems(this.builtIn?.cost)) net.ShenwuModel.ins().infuse(base.lid ?? Long.Zero, spec.lid ?? Long.Zero);
      else ncm.err('材料不足');
    };
    if (weaponIn(base).box) alertDlgManager.showAlertById(QuestionId.replaceDivineWeapon, (answer) => answer === 'AGREE' && send());
    else send();
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === 'weaponMerged') this.ended(payload === true);
  }
}
