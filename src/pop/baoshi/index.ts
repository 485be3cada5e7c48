import type { Feature } from '../../features.ts';
import { BaoshiPop } from './BaoshiPop.ts';

export const feature: Feature = { windows: { 646: BaoshiPop } };
