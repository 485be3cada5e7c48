import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { GuideGzPop } from './GuideGzPop.ts';
import { GuidePop } from './GuidePop.ts';

export const feature: Feature = { windows: { 604: GuidePop, [UIType.guideRules]: GuideGzPop } };
