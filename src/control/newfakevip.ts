// Goals that give VIP levels.
import { gd } from '../globals.ts';
import { Newfakevip } from '../net/modules/newfakevip.ts';
import { control } from './control.ts';

export const starGoalControl = control(Newfakevip, {
  92002: (all) => gd.newFakeVipData.initData(all),
  92004: (change) => gd.newFakeVipData.changeRewardState(change),
  92005: (change) => gd.newFakeVipData.changeGoalInfo(change),
  92006: (seal) => gd.newFakeVipData.updateShenBingLockInfo(seal),
});
