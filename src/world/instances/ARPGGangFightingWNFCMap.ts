// The guild fight over one prize: whoever carries it is marked.
import { emIns, gd } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ARPGInstanceBase } from '../ARPGInstanceBase.ts';
import type { Player } from '../Player.ts';

const NEW_OWNER = 950;

export class ARPGGangFightingWNFCMap extends ARPGInstanceBase {
  override update(id: number, payload?: unknown): void {
    super.update(id, payload);
    if (id !== NEW_OWNER) return;
    const before = gd.arpgInst.gangFightingWNFCOwner;
    gd.arpgInst.gangFightingWNFCOwner = payload as Long;
    for (const owner of [before, payload as Long]) {
      const player = owner && emIns.getAllPlayer()[owner.toString()];
      (player as Player | undefined)?.checkDuplicateEntityEff();
    }
  }
  override dispose(): void {
    super.dispose();
    delete gd.arpgInst.gangFightingWNFCOwner;
    gd.arpgInst.gangFightingWNFCPosUIFlag = false;
  }
}
