// The world boss across servers.
import { clock, gd, uim } from '../globals.ts';
import { Worldrank } from '../net/modules/worldrank.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { control } from './control.ts';

/** The last blow is seen before the result. */
const LAST_BLOW = 1000;

export const worldBossControl = control(Worldrank, {
  206002: (ranking) => gd.arpgInst.setworldBossRank(ranking),
  206003(hurt) {
    gd.arpgInst.nowWorldBossAllDamage = hurt.toNumber();
    gd.player.sendNotif('worldBossDamage');
  },
  206004: (result) => void clock.after(LAST_BLOW, () => uim.show(UIType.worldBossResult, new UIData(result))),
  206005: (state) => gd.arpgInst.setworldBossInfo(state),
});
