/*
 * Maps three window types to the classes that draw them, in one record through which the sword
 * windows can be registered.
 */
import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { JianZhenAwake } from './JianZhenAwake.ts';
import { JianZhenEquipPop } from './JianZhenEquipPop.ts';
import { JianZhenEquipUp } from './JianZhenEquipUp.ts';

export const feature: Feature = {
  windows: { [UIType.swordArray]: JianZhenEquipPop, [UIType.swordUpgrade]: JianZhenEquipUp, [UIType.swordAwakening]: JianZhenAwake },
};
