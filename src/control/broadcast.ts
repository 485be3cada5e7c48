// Announcements that are written out, for what no table foresees.
import { gd } from '../globals.ts';
import { Broadcast } from '../net/modules/broadcast.ts';
import { control } from './control.ts';

export const broadcastControl = control(Broadcast, { 43023: (announcement) => gd.chat.onRecivedAnnouce2(announcement) });
