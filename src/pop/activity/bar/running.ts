// Buttons of windows that belong to an activity stand on the bar only while it runs.
import { isOffered } from '../../../data/offered.ts';
import { cm, gd } from '../../../globals.ts';
import { ShowType } from '../../../tables/names/showTypes.ts';
import { UIType } from '../../../ui/uiTypes.ts';
import { Logic } from '../../../utils/Logic.ts';

const anyOf = (showType: number) => () => Object.values(cm.activitys).some((row) => row?.showType === showType && isOffered(row));
const RUNS: Record<number, (group: number) => boolean> = {
  [UIType.activities]: (group) => gd.activity.checkActivityGroupOpen(group),
  [UIType.masterTrial]: () => isOffered(cm.activitys[Logic.getMasterid() ?? 0]),
  [UIType.adventure]: () => gd.activity.checkAdventureOpen(),
  [UIType.sevenDayGifts]: anyOf(ShowType.sevenDayGifts),
  [UIType.oneYuanGift]: anyOf(ShowType.oneYuanGift),
  [UIType.mysteryReward]: anyOf(ShowType.casket),
};
export const runsNow = (uiType: number, group: number): boolean => RUNS[uiType]?.(group) ?? true;
