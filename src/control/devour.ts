// Devouring of items.
import { gd } from '../globals.ts';
import { Devour } from '../net/modules/devour.ts';
import { control } from './control.ts';

export const devourControl = control(Devour, {
  193002: (result) => gd.devourdata.InitDevourData(result),
  193005: (level) => gd.devourdata.InitDevourLevel(level),
});
