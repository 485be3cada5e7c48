import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { WeeklyBossReady } from './WeeklyBossReady.ts';
import { WeeklyBossTeam } from './WeeklyBossTeam.ts';

export const feature: Feature = { windows: { [UIType.huntReady]: WeeklyBossReady, [UIType.huntTeam]: WeeklyBossTeam } };
