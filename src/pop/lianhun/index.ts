import type { Feature } from '../../features.ts';
import { LianhunPop } from './LianhunPop.ts';

export const feature: Feature = { windows: { 329: LianhunPop } };
