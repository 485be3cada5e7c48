import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { LightRingCaoDialog } from './LightRingCaoDialog.ts';
import { WingPop } from './WingPop.ts';

export const feature: Feature = { windows: { [UIType.formations]: WingPop, [UIType.haloSlots]: LightRingCaoDialog } };
