// The guild fight over one prize: whoever carries it is marked.
import type { Note } from '../../data/notifications.ts';
import { emIns, gd } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ARPGInstanceBase } from '../ARPGInstanceBase.ts';
import type { Player } from '../Player.ts';

export class ARPGGangFightingWNFCMap extends ARPGInstanceBase {
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id !== 'prizeHolder') return;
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
