// Matches across servers.
import { DaKuafuType } from '../data/HonourBattleData.ts';
import { gd } from '../globals.ts';
import { Gamepvp } from '../net/modules/gamepvp.ts';
import { UIType } from '../ui/uiTypes.ts';
import { showResult } from '../ui/wayBack.ts';
import { control } from './control.ts';

export const matchControl = control(Gamepvp, {
  126002: (state) => gd.honourbattle.updateMatchState(state),
  126005: (account) => gd.honourbattle.updateAccount(account.type, account),
  126007: ({ type, rankBean }) => gd.honourbattle.updateRanks(type, rankBean),
  126008: (score) => gd.honourbattle.updateScoreInfo(score),
  126009: (result) => gd.honourbattle.resultRank(result),
  126010(open) {
    gd.honourbattle.isopen = open;
    gd.honourbattle.sendNotif('crossBattleOpen');
  },
  126016: (result) => showResult(UIType.battleResult, result),
  126018: (account) => gd.honourbattle.updateAccount(DaKuafuType.wzzb, account),
  126021: (fight) => gd.honourbattle.updateWzzbFightInfo(fight),
  126025: ({ rankBean }) => gd.honourbattle.updateRanks(DaKuafuType.wzzb, rankBean),
  126027: (teams) => gd.honourbattle.updateAllTeamInfo(teams),
  126038: (offer) => gd.honourbattle.updateAllBuffPanelInfo(offer),
  126040: (buff) => gd.honourbattle.setrandombuff(buff),
});
