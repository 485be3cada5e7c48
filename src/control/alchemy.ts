// Alchemy.
import { gd } from '../globals.ts';
import { Alchemy } from '../net/modules/alchemy.ts';
import { control } from './control.ts';

export const liandanControl = control(Alchemy, {
  203002: (all) => gd.liandan.getLiandanInfo(all),
  203004: (change) => gd.liandan.updateNingdan(change),
  203006: (change) => gd.liandan.updateRonghe(change),
});
