// Divine weapons.
import { gd } from '../globals.ts';
import { Shenwu } from '../net/modules/shenwu.ts';
import { control } from './control.ts';

export const shenWuControl = control(Shenwu, {
  188002: (worked) => gd.bag.sendNotif('weaponForged', worked),
  188004: (worked) => gd.bag.sendNotif('weaponMerged', worked),
  188006: (worked) => gd.bag.sendNotif('weaponInfused', worked),
  188008: (worked) => gd.bag.sendNotif('weaponComposed', worked),
});
