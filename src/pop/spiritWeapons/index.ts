import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { LingQiPop } from './LingQi.ts';

export const feature: Feature = { windows: { [UIType.spiritPower]: LingQiPop } };
