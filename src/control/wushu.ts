// Books of war skills.
import { gd } from '../globals.ts';
import { Wushu } from '../net/modules/wushu.ts';
import { control } from './control.ts';

export const juexueControl = control(Wushu, {
  80002(all) {
    gd.juexue.setInfo(all);
    gd.angler.checkJuexueAngler();
  },
  80005: (result) => gd.juexue.resultInfo(result),
  80007: (slot) => gd.juexue.updateLock(slot),
  80008(practised) {
    gd.juexue.updateInfo(practised);
    gd.angler.checkJuexueAngler();
  },
  80010: (page) => gd.juexue.updateApply(page),
});
