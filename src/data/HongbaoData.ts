import { DataBase } from './DataBase.ts';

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
