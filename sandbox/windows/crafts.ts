// With what the gallery opens the windows of crafts.
import { Long } from '../../src/net/Long.ts';
import { gemId } from '../tables/gems.ts';
import * as mingwen from '../tables/mingwen/inscriptions.ts';
import * as shields from '../tables/shieldCompound/shields.ts';

export const opened = {
  608: [undefined, gemId(20, 4), 159, 0, 1],
  610: [{ oldlid: Long.Zero, newlid: Long.Zero, selindex: 1, heroType: 1 }],
  598: [{ param: 2 }],
  699: [undefined, 1],
  611: [shields.rows[1], 1],
  712: [mingwen.rows[3201]],
  750: [{ 93415: 12, 1: 1500 }],
};
