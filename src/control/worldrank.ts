// The world boss across servers.
import { gd } from '../globals.ts';
import { Worldrank } from '../net/modules/worldrank.ts';
import { UIType } from '../ui/uiTypes.ts';
import { showResult } from '../ui/wayBack.ts';
import { control } from './control.ts';

export const worldBossControl = control(Worldrank, {
  206002: (ranking) => gd.arpgInst.setworldBossRank(ranking),
  206003(hurt) {
    gd.arpgInst.nowWorldBossAllDamage = hurt.toNumber();
    gd.player.sendNotif('worldBossDamage');
  },
  206004: (result) => showResult(UIType.worldBossResult, result),
  206005: (state) => gd.arpgInst.setworldBossInfo(state),
});
