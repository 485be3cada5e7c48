// Attribute pills.
import { gd } from '../globals.ts';
import { Shuxingdan } from '../net/modules/shuxingdan.ts';
import { control } from './control.ts';

export const shuXingDanControl = control(Shuxingdan, {
  117002: (change) => gd.shuxingdan.updateDanInfo(change),
  117003: (all) => gd.shuxingdan.getDanInfo(all),
});
