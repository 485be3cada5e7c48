// Missed rewards.
import { gd } from '../globals.ts';
import { Rewardfind } from '../net/modules/rewardfind.ts';
import { control } from './control.ts';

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
