// The fight in the starting town.
import { present } from '../data/present.ts';
import { gd, ncm } from '../globals.ts';
import { Ostel } from '../net/modules/ostel.ts';
import { control } from './control.ts';

export const ostelControl = control(Ostel, {
  234001(ranks) {
    gd.arpgInst.ostelRankData = present(ranks);
    gd.arpgInst.sendNotif('townFightRanking');
  },
  234002: (end) => ncm.showOstelTime(end),
});
