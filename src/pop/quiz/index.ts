import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { DaTi } from './DaTi.ts';

export const feature: Feature = { windows: { [UIType.quiz]: DaTi } };
