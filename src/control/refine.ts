// Tempering of worn pieces.
import { gd } from '../globals.ts';
import { Refine } from '../net/modules/refine.ts';
import { control } from './control.ts';

export const refineControl = control(Refine, {
  55001: (all) => {
    gd.forge.setRefineInfo(all);
    gd.angler.checkCuillian();
  },
  55003: (change) => {
    gd.forge.changeRefine(change);
    gd.angler.checkCuillian();
  },
});
