// The battle for strongholds.
import { DaKuafuType } from '../data/HonourBattleData.ts';
import { gd } from '../globals.ts';
import { Stronghold } from '../net/modules/stronghold.ts';
import { control } from './control.ts';

export const strongholdControl = control(Stronghold, {
  144001: (sites) => gd.honourbattle.updateAllStrongHoldInfo(sites),
  144006: (ranking) => gd.honourbattle.updateQzjdRankInfo(ranking),
  144008: (account) => gd.honourbattle.updateAccount(DaKuafuType.qdjd, account),
  144010: (capture) => gd.honourbattle.startAddProcess(capture),
  144011: () => gd.honourbattle.closeAddProcess(),
  144012: () => gd.honourbattle.closeAddProcess(),
});
