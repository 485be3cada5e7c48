// Which functions and tabs are open to the player.

import { cm, gd, ncm, platformManager } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../ActivityTimeUtil.ts';
import { splitNum } from '../packed.ts';
import { checkCondition, getDiscontentCondition } from './conditions.ts';
import { platformOpen } from './editions.ts';

/** The trial in the rebirth window: its tab asks what the next rebirth asks. */
export const ReinPopRadio = { zscl: 1 } as const;

/** `showErr` tells the player why it is closed. */
export function checkOpenLevel(id: number, tab = 0, _sub = 0, showErr = false, isHero = false): boolean {
  const refuse = (why: string | undefined) => {
    if (showErr && why) ncm.err(why);
    return false;
  };
  if (id === UIType.rebirth && tab === ReinPopRadio.zscl) {
    const level = cm.rein[isHero ? gd.hero.reinId : gd.player.reinId]?.reinLevel ?? 0;
    const next = cm.reinLv[level]?.[1];
    if (!next) return refuse('已满级');
    if (!checkCondition(next.condition)) return refuse(getDiscontentCondition(next.condition));
  }
  const row = cm.open_level[id]?.[tab];
  if (!row) return true;
  if (platformManager.isCurPlatform(row.platform)) return false;
  return checkCondition(isHero ? row.openCondition1 : row.openCondition) || refuse(isHero ? row.tips1 : row.tips);
}
/** 1 when the tab has a button; `key` is the window's number, or parent × 100 + parent tab for pages within a page. */
export const checkShowPageBtn = (key: number, tab: number): 0 | 1 => (checkCondition(cm.open_level[key]?.[tab]?.showCondition) ? 1 : 0);

/** Platforms with goals of their own in the goal-VIP window. */
export const isShowKVP = (): boolean => platformOpen(cm.global[GlobalId.ownGoalVip]?.value);

/** The tab place and the row of the running activity that hangs on this tab of a window; the last one listed wins. */
export function getUnActivitycfg(uiType: number, tab: number): [place: number, row: ActivityRow] | [undefined, undefined] {
  let found: [number, ActivityRow] | [undefined, undefined] = [undefined, undefined];
  for (const id of splitNum(cm.global[GlobalId.tabActivities]?.value, '#')) {
    const row = cm.activitys[id];
    const [window, button, place] = splitNum(row?.extand, '#');
    if (row?.group === 999 && window === uiType && button === tab && place !== undefined && ActivityTimeUtil.checkActivityState(row))
      found = [place, row];
  }
  return found;
}
/** The level of the platform's own membership. */
export const getOperLv = (): number =>
  [2, 21].includes(Number(gameVars.channel)) ? Number(gameVars.otherneedmsg) || 0 : gd.operData.operLv;

/** The master's trial that runs now. */
export const getMasterid = (): number | undefined =>
  Object.keys(cm.master)
    .map(Number)
    .find((id) => cm.activitys[id] && ActivityTimeUtil.checkActivityState(cm.activitys[id]));
