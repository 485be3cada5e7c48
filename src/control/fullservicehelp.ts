// The activity in which the whole server helps.
import { gd } from '../globals.ts';
import { Fullservicehelp } from '../net/modules/fullservicehelp.ts';
import { control } from './control.ts';

export const helpControl = control(Fullservicehelp, { 204001: (help) => gd.activity.updateAllSerHelp(help) });
