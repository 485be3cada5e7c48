import type { Feature } from '../../features.ts';
import { DaTi } from './DaTi.ts';

export const feature: Feature = { windows: { 578: DaTi } };
