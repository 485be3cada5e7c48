import { net } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Talmon } from '../net/modules/talmon.ts';
import { DataBase } from './DataBase.ts';

export class InstanceData extends DataBase<'inst'> {
  /** How often the items with a limit were used. */
  itemUseMark: Record<number, number> = {};
  /** The player's part in the castle siege. */
  voskScore?: Payload<typeof Talmon, 40007>;
  /** 2: nothing may interrupt the player. */
  operateBool = 0;

  /** Asks to be let onto a map. */
  sendReqEnterArpgMapMessaged(mapId: number): void {
    net.MapModel.ins().enter(mapId);
  }
}
