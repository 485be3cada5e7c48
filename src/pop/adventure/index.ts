import type { Feature } from '../../features.ts';
import { ActivityJiuzhouAdventure } from './ActivityJiuzhouAdventure.ts';

export const feature: Feature = { windows: { 577: ActivityJiuzhouAdventure } };
