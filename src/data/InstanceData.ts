import { net } from '../globals.ts';
import { DataBase } from './DataBase.ts';

export class InstanceData extends DataBase<'inst'> {
  /** How often the items with a limit were used. */
  itemUseMark: Record<number, number> = {};
  /** The player's part in the castle siege. */
  voskScore?: { personScore: number; hasReward: boolean };
  /** 2: nothing may interrupt the player. */
  operateBool = 0;

  /** Asks to be let onto a map. */
  sendReqEnterArpgMapMessaged(mapId: number): void {
    net.MapModel.ins().send31(mapId);
  }
}
