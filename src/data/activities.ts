import { page } from '../host/page.ts';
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
type Envelope = { isSuc: boolean; redEnvelopId: number };
/** Red envelopes: the last one that was tried, those that the player has got, and the one that she looks at. */
export class HongbaoData extends DataBase<'hongbao'> {
  hongbaoInfo?: Envelope;
  hongbaoDic: { [id: number]: true | undefined } = {};
  hongbaoid = 0;

  checkHongbaoInfo(id: number): void {
    this.hongbaoid = id;
  }
  upinfo(envelope: Envelope): void {
    this.hongbaoInfo = envelope;
    if (envelope.isSuc) this.hongbaoDic[envelope.redEnvelopId] = true;
  }
}
export class OperData extends DataBase<'operData'> {
  /** The level of the platform's own membership. */
  operLv = 0;
  /** The buff of the platform's privileges, 0 for none. */
  operBuffId = 0;

  /** The page runs in the platform's own box client, which shows buttons of its own. */
  checkIsHeZi(): boolean {
    return !!page.inBox;
  }
}
export class QuestionData extends DataBase<'question'> {}
export class SuperPromoteData extends DataBase<'superPromote'> {}
export class LimitSurpriseData extends DataBase<'surprise'> {}
