import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { EightComposeDialog } from './EightComposeDialog.ts';

export const feature: Feature = { windows: { [UIType.trigrams]: EightComposeDialog } };
