// Holy places.
import { gd } from '../globals.ts';
import { Holyland } from '../net/modules/holyland.ts';
import { control } from './control.ts';

export const holylandControl = control(Holyland, {
  164001(places) {
    gd.boss.setHolyLandInfo(places);
    gd.angler.checkHolyLandHint();
  },
  164006(place) {
    gd.boss.updateHolyLandList(place);
    gd.angler.checkHolyLandHint();
  },
});
