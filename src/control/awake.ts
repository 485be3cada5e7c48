// Awakening of the role or the hero: its own pieces, and the level of each of their slots.
import { gd } from '../globals.ts';
import { Awake } from '../net/modules/awake.ts';
import { control } from './control.ts';

export const awakeControl = control(Awake, {
  210001: (all) => {
    gd.awake.setAwakeInfo(all);
    gd.angler.updateAwakeHint();
  },
  210002: (change) => {
    gd.awake.changeAwakeInfo(change);
    gd.angler.updateAwakeHint();
  },
  210003: (change) => {
    gd.awake.changeAwakeLevel(change);
    gd.angler.updateAwakeHint();
  },
});
