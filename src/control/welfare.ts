// Welfare.
import { gd } from '../globals.ts';
import { Welfare } from '../net/modules/welfare.ts';
import { control } from './control.ts';

export const welfareControl = control(Welfare, {
  27001(calendar) {
    gd.fuli.setAllQiandaoInfo(calendar);
    gd.angler.checkFuliQDAngler();
    gd.angler.checkOperHint();
  },
});
