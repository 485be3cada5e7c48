// The paid divine outfit.
import { gd } from '../globals.ts';
import { Gmsz } from '../net/modules/gmsz.ts';
import { control } from './control.ts';

export const gmSzControl = control(Gmsz, {
  184001: (all) => gd.gmsz.setGMShenZhuang(all),
  184003: (change) => gd.gmsz.onGMSZUpgradeResult(change),
});
