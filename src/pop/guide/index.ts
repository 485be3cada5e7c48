import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { DailyPop } from './DailyPop.ts';
import { GuideGzPop } from './GuideGzPop.ts';
import { GuidePop } from './GuidePop.ts';
import { NewerBookPop } from './NewerBookPop.ts';

export const feature: Feature = {
  windows: { [UIType.activeness]: DailyPop, [UIType.guide]: GuidePop, [UIType.guideRules]: GuideGzPop, [UIType.handbook]: NewerBookPop },
};
