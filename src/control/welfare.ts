// Codes and daily sign-in.
import { gd } from '../globals.ts';
import { Welfare } from '../net/modules/welfare.ts';
import { control } from './control.ts';

export const welfareControl = control(Welfare, {
  27001(calendar) {
    gd.fuli.setAllQiandaoInfo(calendar);
    gd.angler.checkFuliQDAngler();
    gd.angler.checkOperHint();
  },
  27004: (result) => gd.fuli.sendNotif('codeResult', result),
  27006(online) {
    gd.fuli.changeOnlineInf(online);
    gd.angler.checkFuliOnline();
  },
  27009: (state) => gd.player.changeBindSJState(state),
});
