// The new talent tree.
import { gd } from '../globals.ts';
import { Newtianfu } from '../net/modules/newtianfu.ts';
import { control } from './control.ts';

export const newTianfuControl = control(Newtianfu, {
  91002: (result) => gd.newTianfu.upgrateResult(result),
  91003: (all) => gd.newTianfu.updateInfo(all),
});
