// The battle in which a place is held.
import { gd } from '../globals.ts';
import { Holdpoint } from '../net/modules/holdpoint.ts';
import { control } from './control.ts';

export const holdpointControl = control(Holdpoint, {
  148001: (end) => gd.honourbattle.updateAddProcessInSP(end),
  148002: () => gd.honourbattle.updateStopAddProcessInSP(),
});
