import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { MapPanel } from './MapPanel.ts';

export const feature: Feature = { windows: { [UIType.worldMap]: MapPanel } };
