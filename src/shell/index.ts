import type { Feature } from '../features.ts';
import { UIType } from '../ui/uiTypes.ts';
import { LoadingWindow } from './loading/LoadingWindow.ts';

export const feature: Feature = { windows: { [UIType.loading]: LoadingWindow } };
