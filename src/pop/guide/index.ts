import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { DailyPop } from './DailyPop.ts';
import { GuideGzPop } from './GuideGzPop.ts';
import { GuidePop } from './GuidePop.ts';

export const feature: Feature = { windows: { 586: DailyPop, 604: GuidePop, [UIType.guideRules]: GuideGzPop } };
