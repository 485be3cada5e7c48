// The ways to get an item, as its window lists them.
import { cm, uim } from '../../globals.ts';
import type { IconLinkerRow, WayGeterRow } from '../../tables/items.ts';
import { splitNum } from '../packed.ts';
import { checkCondition, returnCondition } from './conditions.ts';

/** `condOK` 0: the way is shown but not open yet. `isShow`: among the first that the row wants shown at once. */
export type WayVo = IconLinkerRow & { condOK: 0 | 1; isShow: boolean };
/** Conditions of this type hide the way while they do not hold. */
const HIDES = 10;

/** Whether the window that the way leads to is there. */
export function checkWayIcon(row: Pick<IconLinkerRow, 'link'>): boolean {
  const [kind, uiType = 0] = splitNum(row.link, '#');
  return kind !== 1 || uim.has(uiType);
}
export const sortWayVo = (ways: readonly WayVo[]): WayVo[] => ways.toSorted((a, b) => b.recommend - a.recommend);
export const sortWayVo2 = (ways: readonly WayVo[]): WayVo[] => ways.toSorted((a, b) => b.condOK - a.condOK);

export function getWayVos(row: WayGeterRow | undefined): WayVo[] {
  const ways = splitNum(row?.iconLink, '&').flatMap((id, i): WayVo[] => {
    const linker = cm.iconLinker[id];
    if (!linker || !checkWayIcon(linker)) return [];
    const open = checkCondition(linker.conditions);
    if (!open && cm.conditions[returnCondition(linker.conditions)]?.conditionType === HIDES) return [];
    return [{ ...linker, condOK: open ? 1 : 0, isShow: i < (row?.bset ?? 0) }];
  });
  return sortWayVo2(sortWayVo(ways));
}
