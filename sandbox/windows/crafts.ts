// With what the gallery opens the windows of crafts.
import { Long } from '../../src/net/Long.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import { gemId } from '../tables/gems.ts';
import * as mingwen from '../tables/mingwen/inscriptions.ts';
import * as shields from '../tables/shieldCompound/shields.ts';

export const opened = {
  [UIType.gemUpgrade]: [undefined, gemId(20, 4), 159, 0, 1],
  [UIType.inheritance]: [{ oldlid: Long.Zero, newlid: Long.Zero, selindex: 1, heroType: 1 }],
  [UIType.atlas]: [{ param: 2 }],
  [UIType.temperedBody]: [undefined, 1],
  [UIType.shieldPicker]: [shields.rows[1], 1],
  [UIType.inscriptionChance]: [mingwen.rows[3201]],
  [UIType.devourResult]: [{ 93415: 12, 1: 1500 }],
};
