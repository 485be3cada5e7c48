import type { Feature } from '../../features.ts';
import { ShenMoTime } from './ShenMoTime.ts';

export const feature: Feature = { windows: { 867: ShenMoTime } };
