import type { Feature } from '../../features.ts';
import { WeeklyBossReady } from './WeeklyBossReady.ts';
import { WeeklyBossTeam } from './WeeklyBossTeam.ts';

export const feature: Feature = { windows: { 647: WeeklyBossReady, 651: WeeklyBossTeam } };
