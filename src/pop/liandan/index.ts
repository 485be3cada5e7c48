import type { Feature } from '../../features.ts';
import { NingdanPop } from './NingdanPop.ts';

export const feature: Feature = { windows: { 327: NingdanPop } };
