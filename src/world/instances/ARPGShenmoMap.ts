// While gods and demons are at war, whoever comes into view or back to life is coloured, titled and marked by camp.
import { inBattle } from '../../data/battlefields.ts';
import { alertDlgManager, emIns, gd } from '../../globals.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { ARPGInstanceBase } from '../ARPGInstanceBase.ts';
import type { Entity } from '../Entity.ts';
import type { PlayerObject } from '../GameObject.ts';
import type { Player } from '../Player.ts';
import { colorByCamp, markByCamp } from './camps.ts';

export class ARPGShenmoMap extends ARPGInstanceBase {
  override addPlayer(record: PlayerObject): Entity | undefined {
    const player = super.addPlayer(record) as Player | undefined;
    mark(player);
    return player;
  }
  override relive(record: Parameters<ARPGInstanceBase['relive']>[0]): void {
    super.relive(record);
    mark(emIns.getAllPlayer()[record.lid.toString()]);
  }
  /** Whoever leaves without an answer can't join from elsewhere. */
  override dispose(): void {
    super.dispose();
    if (!gd.arpgInst.resumes) alertDlgManager.withdraw(QuestionId.joinGodsWar);
  }
}

function mark(player: Player | undefined): void {
  if (!player || !inBattle()) return;
  colorByCamp(player);
  markByCamp(player);
}
