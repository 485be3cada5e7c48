// Welfare: signing in, codes, what was missed, trials, mining, and the ladders of goals.
import { gd, uim } from '../globals.ts';
import { Dailyactive } from '../net/modules/dailyactive.ts';
import { Fakevip } from '../net/modules/fakevip.ts';
import { Junxian } from '../net/modules/junxian.ts';
import { Loginaward } from '../net/modules/loginaward.ts';
import { Mining } from '../net/modules/mining.ts';
import { Newfakevip } from '../net/modules/newfakevip.ts';
import { Rewardfind } from '../net/modules/rewardfind.ts';
import { User } from '../net/modules/user.ts';
import { Welfare } from '../net/modules/welfare.ts';
import { UIData } from '../ui/UIData.ts';
import { control } from './control.ts';

const REWARDS = 700;

export const welfareControl = control(Welfare, {
  27001(calendar) {
    gd.fuli.setAllQiandaoInfo(calendar);
    gd.angler.checkFuliQDAngler();
    gd.angler.checkOperHint();
  },
  27004: (result) => gd.fuli.sendNotif(213, result),
  27006(online) {
    gd.fuli.changeOnlineInf(online);
    gd.angler.checkFuliOnline();
  },
  27009: (state) => gd.player.changeBindSJState(state),
});
export const loginAwardControl = control(Loginaward, {
  2002(days) {
    gd.fuli.setLoginInfo(days);
    gd.angler.checkFuliDLAngler();
  },
});
export const invitationControl = control(User, {
  1025: (code) => gd.fuli.changeInviteCode(code),
  1027: (needed) => gd.fuli.changeNeedInviteCode(needed),
  1039: (answer) => gd.player.sendNotif(188, answer),
});
export const retrievalControl = control(Rewardfind, {
  109001(all) {
    gd.fuli.initFindData(all);
    gd.angler.checkFuliRetrieve();
  },
  109003(changed) {
    gd.fuli.changeFindData(changed);
    gd.angler.checkFuliRetrieve();
  },
});
export const trialControl = control(Dailyactive, {
  56001: (all) => gd.lilian.initOfficialData(all),
  56003: (drawn) => gd.lilian.rewardsDrawn(drawn),
});
export const rankControl = control(Junxian, {
  59002(rank) {
    gd.lilian.updateJueXian(rank);
    gd.angler.checkJunXianAngler();
  },
  59003(rank) {
    gd.lilian.setJunXianInfo(rank);
    gd.angler.checkJunXianAngler();
  },
});
export const miningControl = control(Mining, {
  207002: (mine) => gd.mining.setMiningInfo(mine),
  207005: (bought) => gd.mining.setBuyInfo(bought),
  207007: (rewards) => void uim.show(REWARDS, new UIData(rewards, [2])),
});
export const goalVipControl = control(Fakevip, {
  218002: (levels) => gd.goalVipData.initData(levels),
  218004: (change) => gd.goalVipData.changeRewardState(change),
  218005: (change) => gd.goalVipData.changeGoalInfo(change),
});
export const starGoalControl = control(Newfakevip, {
  92002: (all) => gd.newFakeVipData.initData(all),
  92004: (change) => gd.newFakeVipData.changeRewardState(change),
  92005: (change) => gd.newFakeVipData.changeGoalInfo(change),
  92006: (seal) => gd.newFakeVipData.updateShenBingLockInfo(seal),
});
