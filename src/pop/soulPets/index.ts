import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { SoulPetPop } from './SoulPetPop.ts';

export const feature: Feature = { windows: { [UIType.soulPets]: SoulPetPop } };
