// With what the gallery opens the windows of crafts.
import { Long } from '../../src/net/Long.ts';
import { gemId } from '../tables/gems.ts';

export const opened = {
  608: [undefined, gemId(20, 4), 159, 0, 1],
  610: [{ oldlid: Long.Zero, newlid: Long.Zero, selindex: 1, heroType: 1 }],
  750: [{ 93415: 12, 1: 1500 }],
};
