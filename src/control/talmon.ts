// The castle siege, on the own server and across servers.
import { gd } from '../globals.ts';
import { CrossTalmor } from '../net/modules/crossTalmor.ts';
import { Talmon } from '../net/modules/talmon.ts';
import { control } from './control.ts';

export const talmonControl = control(Talmon, {
  40006: (ranks) => gd.union.getVoskCurRankInfo(ranks),
  40007(score) {
    gd.inst.voskScore = score;
    gd.inst.sendNotif('siegeScore');
  },
  40009: (castle) => gd.union.getWarlordUnion(castle),
  40010: (stands) => {
    gd.union.diaoxDieCoolTime = stands;
    gd.union.sendNotif('siegeRanking');
  },
  40016: (lines) => gd.union.setTalmonHistoryInfo(lines),
});
export const crossTalmorControl = control(CrossTalmor, { 214002: (castle) => gd.union.setCrossCastle(castle) });
