// Smelting of wing equipment.
import { gd } from '../globals.ts';
import { Ronglian } from '../net/modules/ronglian.ts';
import { control } from './control.ts';

export const rongLianControl = control(Ronglian, {
  147001: (all) => {
    gd.ronglian.setInfo(all);
    gd.angler.checkWingEquipUp();
  },
  147003: (change) => {
    gd.ronglian.updateInfo(change);
    gd.angler.checkWingEquipUp();
  },
});
