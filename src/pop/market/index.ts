import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { SmeltPop } from './SmeltPop.ts';

export const feature: Feature = { windows: { [UIType.blackMarket]: SmeltPop } };
