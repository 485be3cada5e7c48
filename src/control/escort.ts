// Escorts.
import { gd } from '../globals.ts';
import { Escort } from '../net/modules/escort.ts';
import { control } from './control.ts';

export const escortControl = control(Escort, {
  105002: (escort) => gd.yabiao.updateEms(escort),
  105003: (result) => gd.yabiao.getEmsResult(result),
  105010: (count) => gd.yabiao.updateRobCount(count),
});
