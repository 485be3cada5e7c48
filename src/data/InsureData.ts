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
  /** Pieces that are insured now, or no longer. */
  setInsure({ isInsure, equipBean }: Payload<typeof Insureequip, 116002>): void {
    for (const piece of equipBean) {
      if (!piece) continue;
      const kind = piece.insureType === ARTIFACTS ? this.insureEquip2 : this.insureEquip;
      if (isInsure && piece.count) kind[piece.iId.toString()] = piece.count;
      else delete kind[piece.iId.toString()];
    }
    this.sendNotif('pieceInsured');
  }
  removeInsure({ iId }: Payload<typeof Insureequip, 116004>): void {
    delete this.insureEquip[iId.toString()];
    delete this.insureEquip2[iId.toString()];
    this.sendNotif('insuranceRemoved');
  }
}
