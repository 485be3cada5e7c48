// Star arms.
import { gd } from '../globals.ts';
import { Starequips } from '../net/modules/starequips.ts';
import { control } from './control.ts';

export const starArmControl = control(Starequips, {
  119002: (result) => {
    gd.forge.sendNotif('starArmBuilt', result);
    gd.angler.checkStarArmBuild();
  },
  119004: (result) => {
    gd.forge.sendNotif('starArmRemoved', result);
    gd.angler.checkStarArmBuild();
  },
});
