import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { DevourPop, DevourRewardDiglog } from './DevourPop.ts';

export const feature: Feature = { windows: { [UIType.devour]: DevourPop, [UIType.devourResult]: DevourRewardDiglog } };
