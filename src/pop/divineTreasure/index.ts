import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ShenbaoPop } from './ShenbaoPop.ts';
import { ShenbaoStore } from './ShenbaoStore.ts';

export const feature: Feature = { windows: { [UIType.treasureShop]: ShenbaoStore, [UIType.divineTreasure]: ShenbaoPop } };
