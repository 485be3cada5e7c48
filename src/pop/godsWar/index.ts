import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ShenMoTime } from './ShenMoTime.ts';

export const feature: Feature = { windows: { [UIType.godsWarCountdown]: ShenMoTime } };
