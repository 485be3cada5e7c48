import type { Feature } from '../features.ts';
import { AlertReliveDialog } from './AlertReliveDialog.ts';
import { RewardPop } from './RewardPop.ts';
import { RulesPop } from './RulesPop.ts';
import { StoreBuyItemAlert } from './StoreBuyItemAlert.ts';
import { ZWayGetDialog } from './ZWayGetDialog.ts';

export const feature: Feature = {
  windows: { 700: RewardPop, 711: StoreBuyItemAlert, 749: RulesPop, 792: ZWayGetDialog, 992: AlertReliveDialog },
};
