import type { Feature } from '../../features.ts';
import { BaoshiPop } from './BaoshiPop.ts';
import { BaoshiUpAlert } from './BaoshiUpAlert.ts';

export const feature: Feature = { windows: { 608: BaoshiUpAlert, 646: BaoshiPop } };
