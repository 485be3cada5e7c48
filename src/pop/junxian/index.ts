import type { Feature } from '../../features.ts';
import { FameYulan } from './FameYulan.ts';
import { JunXianPop } from './JunXianPop.ts';

export const feature: Feature = { windows: { 557: JunXianPop, 760: FameYulan } };
