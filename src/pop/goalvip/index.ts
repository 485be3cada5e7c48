import type { Feature } from '../../features.ts';
import { GoalVipPop } from './GoalVipPop.ts';
import { MsVipPop } from './MsVipPop.ts';

export const feature: Feature = { windows: { 546: GoalVipPop, 569: MsVipPop } };
