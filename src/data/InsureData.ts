// Insured pieces: they are not dropped when their owner dies, and nobody gives them away by mistake.
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Insureequip } from '../net/modules/insureequip.ts';
import { DataBase } from './DataBase.ts';

/** The insurance of artifacts; any other is the common one. */
const ARTIFACTS = 2;

export class InsureData extends DataBase<'insure'> {
  /** How often a piece is insured, by the decimal text of its instance: the common way, and as an artifact. */
  insureEquip: Record<string, number> = {};
  insureEquip2: Record<string, number> = {};
  /** Ask before a piece is insured, and before that is taken back. */
  tips = true;
  tips1 = true;

  isInsureEquip(lid: Long): boolean {
    const key = lid.toString();
    return key in this.insureEquip || key in this.insureEquip2;
  }
  /** Pieces that are insured now, or no longer; some may be known already. */
  setInsure({ isInsure, equipBean }: Payload<typeof Insureequip, 116002>): void {
    let isNews = false;
    for (const piece of equipBean) {
      if (!piece) continue;
      const kind = piece.insureType === ARTIFACTS ? this.insureEquip2 : this.insureEquip;
      const [key, count] = [piece.iId.toString(), isInsure ? piece.count : 0];
      isNews ||= (kind[key] ?? 0) !== count;
      if (count) kind[key] = count;
      else delete kind[key];
    }
    if (isNews) this.sendNotif('pieceInsured');
  }
  removeInsure({ iId }: Payload<typeof Insureequip, 116004>): void {
    delete this.insureEquip[iId.toString()];
    delete this.insureEquip2[iId.toString()];
    this.sendNotif('insuranceRemoved');
  }
}
