// How often a day bosses leave something to the player, by group.
import { gd } from '../globals.ts';
import { Bossdrop } from '../net/modules/bossdrop.ts';
import { control } from './control.ts';

export const bossdropControl = control(Bossdrop, {
  30003: (all) => gd.boss.setAllBossDropCount(all),
  30004: (one) => gd.boss.updateBossDropCount(one),
  30005: (all) => gd.boss.setAllBossAddDropCount(all),
  30006: (one) => gd.boss.updateAllBossAddDropCount(one),
});
