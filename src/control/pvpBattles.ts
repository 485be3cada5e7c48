// Battles of players across servers.
import { DaKuafuType } from '../data/HonourBattleData.ts';
import { clock, gd, uim } from '../globals.ts';
import { Gamepvp } from '../net/modules/gamepvp.ts';
import { Holdpoint } from '../net/modules/holdpoint.ts';
import { Stronghold } from '../net/modules/stronghold.ts';
import { Worldrank } from '../net/modules/worldrank.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { control } from './control.ts';

const BOSS_RESULT = 677;
/** The last blow is seen before the result. */
const LAST_BLOW = 1000;

export const matchControl = control(Gamepvp, {
  126002: (state) => gd.honourbattle.updateMatchState(state),
  126005: (account) => gd.honourbattle.updateAccount(account.type, account),
  126007: ({ type, rankBean }) => gd.honourbattle.updateRanks(type, rankBean),
  126008: (score) => gd.honourbattle.updateScoreInfo(score),
  126009: (result) => gd.honourbattle.resultRank(result),
  126010(open) {
    gd.honourbattle.isopen = open;
    gd.honourbattle.sendNotif(755);
  },
  126016: (result) => void uim.show(UIType.battleResult, new UIData(result)),
  126018: (account) => gd.honourbattle.updateAccount(DaKuafuType.wzzb, account),
  126021: (fight) => gd.honourbattle.updateWzzbFightInfo(fight),
  126025: ({ rankBean }) => gd.honourbattle.updateRanks(DaKuafuType.wzzb, rankBean),
  126027: (teams) => gd.honourbattle.updateAllTeamInfo(teams),
  126038: (offer) => gd.honourbattle.updateAllBuffPanelInfo(offer),
  126040: (buff) => gd.honourbattle.setrandombuff(buff),
});
export const strongholdControl = control(Stronghold, {
  144001: (sites) => gd.honourbattle.updateAllStrongHoldInfo(sites),
  144006: (ranking) => gd.honourbattle.updateQzjdRankInfo(ranking),
  144008: (account) => gd.honourbattle.updateAccount(DaKuafuType.qdjd, account),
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
