// Inscriptions.
import { gd } from '../globals.ts';
import { Mingwen } from '../net/modules/mingwen.ts';
import { control } from './control.ts';

export const mingWenControl = control(Mingwen, {
  220004: (worked) => gd.mingwen.sendNotif('inscriptionTakenOut', worked),
  220006: (inscription) => gd.mingwen.sendNotif('stoneCut', inscription),
});
