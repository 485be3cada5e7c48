// Records of growth.
import { gd } from '../globals.ts';
import { Growup } from '../net/modules/growup.ts';
import { control } from './control.ts';

export const growupControl = control(Growup, {
  45001: (all) => gd.fame.putgrowup(all),
  45002: (change) => gd.fame.growupchange(change),
});
