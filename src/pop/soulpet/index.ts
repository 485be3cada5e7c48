import type { Feature } from '../../features.ts';
import { SoulPetPop } from './SoulPetPop.ts';

export const feature: Feature = { windows: { 587: SoulPetPop } };
