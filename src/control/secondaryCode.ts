// The lock of the bag.
import { gd } from '../globals.ts';
import { SecondaryCode } from '../net/modules/secondaryCode.ts';
import { control } from './control.ts';

export const secondaryCodeControl = control(SecondaryCode, { 15002: (lock) => gd.secondaryCode.setLock(lock) });
