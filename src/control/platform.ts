// Payment orders of the host platforms, sharing, permission to play.
import { gd } from '../globals.ts';
import { Platform } from '../net/modules/platform.ts';
import { control } from './control.ts';

export const serviceControl = control(Platform, { 44030: (shown) => gd.player.sendNotif('platformOption', shown !== 0) });
