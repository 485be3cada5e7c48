// Things that were taken apart.
import { gd } from '../globals.ts';
import { Decompose } from '../net/modules/decompose.ts';
import { control } from './control.ts';

export const decomposeControl = control(Decompose, { 217002: () => gd.bag.sendNotif('decomposed') });
