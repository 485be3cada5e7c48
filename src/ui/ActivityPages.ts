// Which page shows an activity, by its show type: the game fills it with what the features bring.
import { Logic } from '../utils/Logic.ts';
import type { Tab } from './TabHost.ts';
import type { UIBase } from './UIBase.ts';

type Pages = Record<number, (new () => UIBase) | undefined>;
/** `hunt`: the views of the treasure hunt's page. */
export const ActivityPages: { pages: Pages; hunt: Pages } = { pages: {}, hunt: {} };

/** The tab that a running activity adds to another window: `tabs = { 0: …, ...activityTab(546, 1, this.tabKey) }`. */
export function activityTab(uiType: number, index: number, tabKey: number): Record<number, Tab> {
  const [place, row] = Logic.getUnActivitycfg(uiType, index);
  const page = row && ActivityPages.pages[row.showType];
  // Place 0 is always the window's own. A place that isn't open yet has no button, whatever stood there before.
  return place && page ? { [place]: { name: Logic.checkOpenLevel(tabKey, place) ? row.name : '', page, activity: row } } : {};
}
