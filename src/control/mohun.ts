// Transfer of demon souls.
import { gd } from '../globals.ts';
import { Mohun } from '../net/modules/mohun.ts';
import { control } from './control.ts';

export const mohunControl = control(Mohun, {
  186002: ({ result }) => gd.forge.sendNotif('enchantBuilt', result),
  186004: (result) => gd.forge.sendNotif('enchantRemoved', result),
});
