import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ShenbaoPop } from './ShenbaoPop.ts';
import { ShenbaoStore } from './ShenbaoStore.ts';

export const feature: Feature = { windows: { 548: ShenbaoStore, [UIType.divineTreasure]: ShenbaoPop } };
