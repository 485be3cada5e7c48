import type { Feature } from '../../features.ts';
import { ActivityPop } from './ActivityPop.ts';
import { ActiveButtonsUICtrl } from './bar/ActiveButtonsUICtrl.ts';
import { ActivityLevelAlthletics, ActivityLevelAlthleticsLong } from './LevelRace.ts';

export const feature: Feature = {
  windows: { 217: ActiveButtonsUICtrl, 536: ActivityPop },
  pages: { 2: ActivityLevelAlthletics, 26: ActivityLevelAlthleticsLong },
};
