// What the settings page asks about the player's own data and platform.
import { gd } from '../globals.ts';
import { Platform } from '../net/modules/platform.ts';
import { Privacy } from '../net/modules/privacy.ts';
import { control } from './control.ts';

export const privacyControl = control(Privacy, { 205002: (usage) => gd.player.sendNotif(1006, usage) });
export const serviceControl = control(Platform, { 44030: (shown) => gd.player.sendNotif(270, shown !== 0) });
