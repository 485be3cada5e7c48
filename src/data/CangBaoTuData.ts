import type { MonsterRow } from '../tables/monsters.ts';
import type { Entity } from '../world/Entity.ts';
import { DataBase } from './DataBase.ts';

export class CangBaoTuData extends DataBase<'cangbaotu'> {
  /** The treasure map in use, and the places dug with it. */
  bookItemid?: number | undefined;
  bookDugIndexs: number[] = [];
  /** Maps that can still be dug today. */
  cbtLeftCount = 0;

  /** Whether something can be gathered: 1 and −2 say so. */
  checkCanPick(_config: MonsterRow, _monster: Entity): number {
    return 1;
  }
  /** The player has left the map: nothing is being dug up. */
  clear(): void {
    this.bookItemid = undefined;
    this.bookDugIndexs = [];
  }
}
