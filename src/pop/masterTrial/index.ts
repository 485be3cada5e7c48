import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityMasterTrialPop } from './ActivityMasterTrialPop.ts';

export const feature: Feature = { windows: { [UIType.masterTrial]: ActivityMasterTrialPop } };
