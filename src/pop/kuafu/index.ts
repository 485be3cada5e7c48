import type { Feature } from '../../features.ts';
import { DaKuafuPop } from './DaKuafuPop.ts';

export const feature: Feature = { windows: { 318: DaKuafuPop } };
