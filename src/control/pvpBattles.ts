// Battles of players across servers.
import { clock, gd, uim } from '../globals.ts';
import { Gamepvp } from '../net/modules/gamepvp.ts';
import { Holdpoint } from '../net/modules/holdpoint.ts';
import { Stronghold } from '../net/modules/stronghold.ts';
import { Worldrank } from '../net/modules/worldrank.ts';
import { UIData } from '../ui/UIData.ts';
import { control } from './control.ts';

const BOSS_RESULT = 677;
/** The last blow is seen before the result. */
const LAST_BLOW = 1000;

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
export const worldBossControl = control(Worldrank, {
  206002: (ranking) => gd.arpgInst.setworldBossRank(ranking),
  206003(hurt) {
    gd.arpgInst.nowWorldBossAllDamage = hurt.toNumber();
    gd.player.sendNotif(959);
  },
  206004: (result) => void clock.after(LAST_BLOW, () => uim.show(BOSS_RESULT, new UIData(result))),
  206005: (state) => gd.arpgInst.setworldBossInfo(state),
});
