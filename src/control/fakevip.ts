// The hub of goals that give VIP levels.
import { gd } from '../globals.ts';
import { Fakevip } from '../net/modules/fakevip.ts';
import { control } from './control.ts';

export const goalVipControl = control(Fakevip, {
  218002: (levels) => gd.goalVipData.initData(levels),
  218004: (change) => gd.goalVipData.changeRewardState(change),
  218005: (change) => gd.goalVipData.changeGoalInfo(change),
});
