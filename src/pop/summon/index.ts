import type { Feature } from '../../features.ts';
import { HeroSummonPop } from './HeroSummonPop.ts';

export const feature: Feature = { windows: { 764: HeroSummonPop } };
