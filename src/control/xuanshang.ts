// Bounty bosses.
import { gd } from '../globals.ts';
import { Xuanshang } from '../net/modules/xuanshang.ts';
import { control } from './control.ts';

export const xuanshangControl = control(Xuanshang, {
  108001(bounties) {
    gd.xuanShang.setBounties(bounties);
    gd.angler.sendNotif('dots');
  },
  108004: (counts) => gd.xuanShang.setMapCounts(counts),
  108005: (times) => gd.xuanShang.setReliveTimes(times),
  108007: (totals) => gd.xuanShang.setTotals(totals),
  108009: (pins) => gd.xuanShang.setshoulingtop(pins),
  108012: (killed) => gd.xuanShang.setKilled(killed),
});
