import type { Feature } from '../../features.ts';
import { SmeltPop } from './SmeltPop.ts';

export const feature: Feature = { windows: { 540: SmeltPop } };
