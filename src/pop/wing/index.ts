import type { Feature } from '../../features.ts';
import { LightRingCaoDialog } from './LightRingCaoDialog.ts';
import { WingPop } from './WingPop.ts';

export const feature: Feature = { windows: { 515: WingPop, 689: LightRingCaoDialog } };
