import { gd } from '../globals.ts';
import { ItemCol, Slot } from '../tables/items.ts';
import { byRole } from '../utils/byRole.ts';
import { DataBase } from './DataBase.ts';

/** The special fire stays in its slot and only grows. */
export class YihuoData extends DataBase<'yihuo'> {
  /** How far the role's special fire has grown, 0 without one. */
  getYiHuorank(role = 1): number {
    return byRole(role, gd.player, gd.hero).equipInfo[Slot.fire]?.config?.[ItemCol.rank] ?? 0;
  }
}
