import type { Feature } from '../../features.ts';
import { TimeLimitTaskMain } from './TimeLimitTaskMain.ts';

export const feature: Feature = { windows: { 511: TimeLimitTaskMain } };
