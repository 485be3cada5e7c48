// Marrow washing.
import { gd } from '../globals.ts';
import { Xisui } from '../net/modules/xisui.ts';
import { control } from './control.ts';

export const xisuiControl = control(Xisui, { 195002: (washed) => gd.player.updataxisui(washed) });
