// Strengthening of the slots, which every piece worn there gains from.
import { gd } from '../globals.ts';
import { Strengthen } from '../net/modules/strengthen.ts';
import { control } from './control.ts';

export const strengthenControl = control(Strengthen, {
  12002: (all) => {
    gd.forge.setReinForceInfo(all);
    gd.angler.checkForgeReinForceAngler();
  },
  12004: (change) => {
    gd.forge.setReinForceChange(change);
    gd.angler.checkForgeReinForceAngler();
  },
});
