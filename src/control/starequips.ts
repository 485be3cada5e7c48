// Star arms.
import { gd } from '../globals.ts';
import { Starequips } from '../net/modules/starequips.ts';
import { control } from './control.ts';

export const starArmControl = control(Starequips, {
  119002: (result) => {
    gd.forge.sendNotif(674, result);
    gd.angler.checkStarArmBuild();
  },
  119004: (result) => {
    gd.forge.sendNotif(675, result);
    gd.angler.checkStarArmBuild();
  },
});
