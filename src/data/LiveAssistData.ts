import type { Payload } from '../net/module.ts';
import type { Anchor } from '../net/modules/anchor.ts';
import { DataBase } from './DataBase.ts';

export class LiveAssistData extends DataBase<'liveassist'> {
  leftCountList: Payload<typeof Anchor, 208003>['leftCountList'] = [];
  rewardHistoryList: Payload<typeof Anchor, 208003>['rewardHistoryList'] = [];
  /** The player hosts a live stream. */
  isAnchor = false;
  tips = true;

  setLiveAssistInfo(msg: Payload<typeof Anchor, 208003>): void {
    this.leftCountList = msg.leftCountList;
    this.rewardHistoryList = msg.rewardHistoryList;
    this.sendNotif('liveAssistant');
  }
}
