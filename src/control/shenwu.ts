// Divine weapons.
import { gd } from '../globals.ts';
import { Shenwu } from '../net/modules/shenwu.ts';
import { control } from './control.ts';

export const shenWuControl = control(Shenwu, {
  188002: (worked) => gd.bag.sendNotif(938, worked),
  188004: (worked) => gd.bag.sendNotif(939, worked),
  188006: (worked) => gd.bag.sendNotif(940, worked),
  188008: (worked) => gd.bag.sendNotif(941, worked),
});
