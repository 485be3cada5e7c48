import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { LianhunPop } from './LianhunPop.ts';

export const feature: Feature = { windows: { [UIType.soulForging]: LianhunPop } };
