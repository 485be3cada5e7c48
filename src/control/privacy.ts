// How often personal data was used.
import { gd } from '../globals.ts';
import { Privacy } from '../net/modules/privacy.ts';
import { control } from './control.ts';

export const privacyControl = control(Privacy, { 205002: (usage) => gd.player.sendNotif('personalDataUsed', usage) });
