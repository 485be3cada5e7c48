import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { TimeLimitTaskMain } from './TimeLimitTaskMain.ts';

export const feature: Feature = { windows: { [UIType.timedTasks]: TimeLimitTaskMain } };
