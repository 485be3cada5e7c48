import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { WarriorPop } from './WarriorPop.ts';

export const feature: Feature = { windows: { [UIType.warriors]: WarriorPop } };
