// Rewards for the days on which one came.
import { gd } from '../globals.ts';
import { Loginaward } from '../net/modules/loginaward.ts';
import { control } from './control.ts';

export const loginAwardControl = control(Loginaward, {
  2002(days) {
    gd.fuli.setLoginInfo(days);
    gd.angler.checkFuliDLAngler();
  },
});
