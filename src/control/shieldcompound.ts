// Composing of shields.
import { gd } from '../globals.ts';
import { Shieldcompound } from '../net/modules/shieldcompound.ts';
import { control } from './control.ts';

export const shieldControl = control(Shieldcompound, {
  223002: (result) => gd.aegis.setAegisResult(result),
  223004: (count) => gd.aegis.setAegisSuccesstNum(count),
});
