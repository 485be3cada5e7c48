import type { Feature } from '../../features.ts';
import { JunXianPop } from './JunXianPop.ts';

export const feature: Feature = { windows: { 557: JunXianPop } };
