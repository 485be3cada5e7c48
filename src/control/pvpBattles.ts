// Battles of players across servers.
import { gd } from '../globals.ts';
import { Gamepvp } from '../net/modules/gamepvp.ts';
import { Holdpoint } from '../net/modules/holdpoint.ts';
import { Stronghold } from '../net/modules/stronghold.ts';
import { control } from './control.ts';

export const matchControl = control(Gamepvp, {
  126021: (fight) => gd.honourbattle.updateWzzbFightInfo(fight),
  126027: (teams) => gd.honourbattle.updateAllTeamInfo(teams),
});
export const strongholdControl = control(Stronghold, {
  144006: (ranking) => gd.honourbattle.updateQzjdRankInfo(ranking),
  144010: (capture) => gd.honourbattle.startAddProcess(capture),
  144011: () => gd.honourbattle.closeAddProcess(),
  144012: () => gd.honourbattle.closeAddProcess(),
});
export const holdpointControl = control(Holdpoint, {
  148001: (end) => gd.honourbattle.updateAddProcessInSP(end),
  148002: () => gd.honourbattle.updateStopAddProcessInSP(),
});
