// Daily and weekly activeness.
import { gd } from '../globals.ts';
import { Dailyactive } from '../net/modules/dailyactive.ts';
import { control } from './control.ts';

export const trialControl = control(Dailyactive, {
  56001(all) {
    gd.lilian.initOfficialData(all);
    gd.angler.sendNotif('dots');
  },
  56003(drawn) {
    gd.lilian.rewardsDrawn(drawn);
    gd.angler.sendNotif('dots');
  },
});
