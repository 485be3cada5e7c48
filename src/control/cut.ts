// The hero's cutting level.
import { gd } from '../globals.ts';
import { Cut } from '../net/modules/cut.ts';
import { control } from './control.ts';

export const cutControl = control(Cut, {
  216001: (level) => gd.qiege.initLv(level),
  216005: (level) => gd.qiege.changeLv(level),
});
