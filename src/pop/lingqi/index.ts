import type { Feature } from '../../features.ts';
import { LingQiPop } from './LingQi.ts';

export const feature: Feature = { windows: { 588: LingQiPop } };
