// Marks on the map of the canyon.
import { gd } from '../globals.ts';
import { CanyonHegemony } from '../net/modules/canyonHegemony.ts';
import { control } from './control.ts';

export const canyonControl = control(CanyonHegemony, {
  211015(sites) {
    gd.honourbattle.updateAllStrongHoldInfo(sites);
    gd.arpgInst.sendNotif('mapMarkers');
  },
});
