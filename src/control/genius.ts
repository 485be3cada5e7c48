// Talents.
import { gd } from '../globals.ts';
import { Genius } from '../net/modules/genius.ts';
import { control } from './control.ts';

export const tianFuControl = control(Genius, {
  124002: (change) => {
    gd.tianfuData.upgradeTianFu(change);
    gd.angler.checkTianFuAngle();
  },
  124003: (all) => {
    gd.tianfuData.updateTianFuData(all);
    gd.angler.checkTianFuAngle();
  },
  124005: (points) => {
    gd.tianfuData.updateTFDian(points);
    gd.angler.checkTianFuAngle();
  },
});
