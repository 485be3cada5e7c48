// The server's clock and calendar, heartbeats, and the end of the login's data.
import { activityRemindManager, clock, gd } from '../globals.ts';
import { User } from '../net/modules/user.ts';
import { control } from './control.ts';

/** What runs, what is sold and what waits may all be different now. */
function newDay(): void {
  gd.activity.turnHall();
  gd.activity.checkReqActivityData();
  gd.angler.checkAllAngler();
  gd.activity.sendNotif('activityButtons');
  gd.activity.sendNotif('newDay');
  gd.player.sendNotif('gatesChanged');
  activityRemindManager.settime();
}
export const userControl = control(User, {
  1006: (now) => gd.serv.answered(now.toNumber()),
  1007: (calendar) => {
    // After a lost connection it is told again, maybe on the next day.
    const isNewDay = gd.serv.enterComp && gd.serv.curZeroTime !== calendar.zeroTime.toNumber();
    gd.serv.servertime = calendar.now.toNumber() - clock.now;
    gd.serv.openDay = calendar.openDay;
    gd.serv.createDay = calendar.createDay;
    gd.serv.openTime = calendar.openTime.toNumber();
    gd.serv.hefuTime = calendar.mergeTime.toNumber();
    gd.serv.curZeroTime = calendar.zeroTime.toNumber();
    gd.serv.curWeekDay = calendar.weekDay;
    gd.serv.startHeartBeats();
    if (isNewDay) newDay();
  },
  1009: () => {
    gd.serv.enterComp = true;
    gd.serv.reconnecting = false;
    gd.angler.checkAllAngler();
  },
  1025: (code) => gd.fuli.changeInviteCode(code),
  1027: (needed) => gd.fuli.changeNeedInviteCode(needed),
  1039: (answer) => gd.player.sendNotif('superMemberAnswer', answer),
});
