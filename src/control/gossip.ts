// The eight trigrams.
import { gd } from '../globals.ts';
import { Gossip } from '../net/modules/gossip.ts';
import { control } from './control.ts';

export const gossipControl = control(Gossip, {
  231001: (worn) => gd.player.initGossipsEquip(worn),
  231002: (worn) => gd.player.changeGossipsEquip(worn),
});
