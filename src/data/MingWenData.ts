// Inscriptions: which of the bag are chosen for recycling, and what they do in the holes of a piece.
import { cm, gd } from '../globals.ts';
import { ItemCol } from '../tables/items.ts';
import { byRole } from '../utils/byRole.ts';
import type { BagData } from './BagData.ts';
import { DataBase } from './DataBase.ts';
import type { GridData } from './items/GridData.ts';

export const INSCRIPTION = 228;
/** Is recycled like an inscription, but is none. */
export const SHARD = 2101010;
export const HOLES = ['mingwen1', 'mingwen2', 'mingwen3'] as const;
type Engraved = Pick<GridData, 'mingWenListBean'>;

export class MingWenData extends DataBase<'mingwen'> {
  /** What is chosen in the inscriptions' recycle window, by the decimal text of its instance. */
  recycleListArr: Record<string, BagData['MingwenList'][number]> = {};
  /** A better chance for taking out an inscription is bought, so many times; while it is locked a tap beside it does not clear it. */
  ChaiJieBuyGailv = 0;
  ChaiJieBuyGailvSelectNum = 0;
  ChaiJieBuyGailvLock = false;

  recycleIn({ lid }: Pick<GridData, 'lid'>): void {
    const chosen = gd.bag.MingwenList.find((one) => lid?.equals(one.lid));
    const isKnown = chosen && (cm.item[chosen.mingWenId]?.[ItemCol.useType] === INSCRIPTION || chosen.mingWenId === SHARD);
    if (isKnown) this.recycleListArr[chosen.lid.toString()] = chosen;
    this.sendNotif('inscriptionsToRecycle', true);
  }
  recycleOut({ lid }: Pick<GridData, 'lid'>): void {
    delete this.recycleListArr[String(lid)];
    this.sendNotif('inscriptionsToRecycle', true);
  }
  /** How many inscriptions a piece carries. */
  checkHaveMingWen(piece: Engraved): number {
    return HOLES.filter((hole) => piece.mingWenListBean?.[hole]?.mingWenId).length;
  }
  /** Of equal inscriptions that a role wears only the first works: the answer is the slot where that one is, 0 when it works here. */
  checkActiveEffect(role: number, mingWenId: number, hole: number, setTime = Number.POSITIVE_INFINITY, slot = 0): number {
    const { equipInfo } = byRole(role, gd.player, gd.hero);
    const earlier = Object.values(equipInfo).find((piece) =>
      HOLES.some((name, at) => {
        const other = piece.mingWenListBean?.[name];
        if (other?.mingWenId !== mingWenId || (piece.index === slot && at + 1 === hole)) return false;
        return other.setTime.toNumber() < setTime;
      }),
    );
    return earlier?.index ?? 0;
  }
  /** Whether an inscription of the bag can be set into a piece. */
  checkXiangQianHint({ mingWenListBean }: Engraved): boolean {
    const hasFree = HOLES.some((hole) => mingWenListBean?.[hole] && !mingWenListBean[hole]?.mingWenId);
    return hasFree && gd.bag.MingwenList.some(({ mingWenId }) => cm.item[mingWenId]?.[ItemCol.useType] === INSCRIPTION);
  }
}
