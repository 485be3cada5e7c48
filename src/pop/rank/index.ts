import type { Feature } from '../../features.ts';
import { RankPop } from './RankPop.ts';

export const feature: Feature = { windows: { 529: RankPop } };
