// The protection of minors.
import { gameEventCenter, gd, uim } from '../globals.ts';
import { Fcm } from '../net/modules/fcm.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { control } from './control.ts';

/** The activity button of the rules, and the events that show and remove one. */
const BUTTON = 9;
const [SHOW, REMOVE] = [6, 7];

export const fcmControl = control(Fcm, {
  34001(protectedNow) {
    gd.fcm.statue = protectedNow;
    gd.fcm.sendNotif('minorsProtected');
    gameEventCenter.dispatcher(protectedNow ? REMOVE : SHOW, BUTTON);
  },
  34003(code) {
    gd.fcm.settime(code);
    gd.fcm.sendNotif('minorsProtected');
  },
  34004(open) {
    gd.fcm.fcmOpen = open !== 0;
    gd.fcm.sendNotif('minorsProtected');
  },
  34005: (state) => gd.fcm.changeBindIdentityState(state),
  34006(isAdult) {
    gd.fcm.isAdult = isAdult;
  },
  34007: () => void uim.show(UIType.identity),
  34008: () => void uim.show(UIType.identity, new UIData({ canClose: true })),
});
