import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { EightComposeDialog } from './EightComposeDialog.ts';
import { HechengPop } from './HechengPop.ts';

export const feature: Feature = { windows: { [UIType.compound]: HechengPop, [UIType.trigrams]: EightComposeDialog } };
