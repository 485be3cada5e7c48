import type { Feature } from '../../features.ts';
import { ActivityMasterTrialPop } from './ActivityMasterTrialPop.ts';

export const feature: Feature = { windows: { 512: ActivityMasterTrialPop } };
