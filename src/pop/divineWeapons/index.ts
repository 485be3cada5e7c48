import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ShenbingComposeDialog } from './ShenbingComposeDialog.ts';
import { ShenbingPop } from './ShenbingPop.ts';

export const feature: Feature = { windows: { [UIType.divineWeapons]: ShenbingPop, [UIType.composeWeapons]: ShenbingComposeDialog } };
