// Compounds of items.
import { gd } from '../globals.ts';
import { Compound } from '../net/modules/compound.ts';
import { tellFailure } from '../ui/tellFailure.ts';
import { control } from './control.ts';

export const compoundControl = control(Compound, {
  31004(made) {
    gd.bag.sendNotif('compounded', made);
    if (made <= 0) tellFailure('合成失败');
    gd.angler.checkForgeCompoundAngler(true);
  },
});
