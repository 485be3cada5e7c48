import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { AegisPop } from './AegisPop.ts';
import { RefineEquipUp } from './RefineEquipUp.ts';

export const feature: Feature = { windows: { [UIType.shields]: AegisPop, [UIType.shieldPicker]: RefineEquipUp } };
