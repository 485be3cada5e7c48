// Compounds of items.
import { gd } from '../globals.ts';
import { Compound } from '../net/modules/compound.ts';
import { control } from './control.ts';

export const compoundControl = control(Compound, {
  31004(made) {
    gd.bag.sendNotif('compounded', made);
    gd.angler.checkForgeCompoundAngler(true);
  },
});
