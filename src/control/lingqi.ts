// Spirit weapons, woken one after the other.
import { gd } from '../globals.ts';
import { Lingqi } from '../net/modules/lingqi.ts';
import { control } from './control.ts';

export const lingQiControl = control(Lingqi, {
  230002: (all) => gd.lingqi.setInfo(all),
  230003: (change) => gd.lingqi.activated(change),
});
