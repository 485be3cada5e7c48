// Privilege cards.
import { gd } from '../globals.ts';
import { Vip } from '../net/modules/vip.ts';
import { control } from './control.ts';

export const vipControl = control(Vip, {
  225001: (cards) => gd.player.initTQData(cards),
  225003: (card) => gd.player.changeTQData(card),
});
