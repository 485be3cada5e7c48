import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { DevourRewardDiglog } from './DevourRewardDiglog.ts';

export const feature: Feature = { windows: { [UIType.devourResult]: DevourRewardDiglog } };
