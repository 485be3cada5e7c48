import type { Feature } from '../features.ts';
import { AlertReliveDialog } from './AlertReliveDialog.ts';
import { RewardPop } from './RewardPop.ts';
import { RulesPop } from './RulesPop.ts';

export const feature: Feature = { windows: { 700: RewardPop, 749: RulesPop, 992: AlertReliveDialog } };
