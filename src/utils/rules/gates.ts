// Which functions and tabs are open to the player.
import { gd } from '../../globals.ts';
import type { ActivityRow } from '../../tables/activities.ts';

export const checkOpenLevel = (_id: number, _tab = 0, _sub = 0, _showErr = false, _isHero = false): boolean => true;
/** 1 when the tab's button is shown; `key` is the window's number, or parent × 100 + parent tab for pages within a page. */
export const checkShowPageBtn = (_key: number, _tab: number): 0 | 1 => 1;
export const isShowKVP = (): boolean => false;
/** The tab place and the row of the running activity that hangs on this tab of a window. */
export const getUnActivitycfg = (_uiType: number, _tab: number): [tab: number, row: ActivityRow] | [undefined, undefined] => [
  undefined,
  undefined,
];
/** The platform's membership level. */
export const getOperLv = (): number => 0;
export const haveHero = (): boolean => !!gd.hero.uid && !gd.hero.uid.isZero();
