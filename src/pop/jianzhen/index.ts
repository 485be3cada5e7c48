import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { JianZhenAwake } from './JianZhenAwake.ts';
import { JianZhenEquipPop } from './JianZhenEquipPop.ts';
import { AWAKENING, JianZhenEquipUp } from './JianZhenEquipUp.ts';

export const feature: Feature = { windows: { [UIType.swordArray]: JianZhenEquipPop, 600: JianZhenEquipUp, [AWAKENING]: JianZhenAwake } };
