import type { Feature } from '../../features.ts';
import { LiveAssist } from './LiveAssist.ts';

export const feature: Feature = { windows: { 544: LiveAssist } };
