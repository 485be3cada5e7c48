import type { Feature } from '../../features.ts';
import { MapPanel } from './MapPanel.ts';

export const feature: Feature = { windows: { 547: MapPanel } };
