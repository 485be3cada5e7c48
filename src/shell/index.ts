import type { Feature } from '../features.ts';
import { LoadingWindow } from './loading/LoadingWindow.ts';

export const feature: Feature = { windows: { 11: LoadingWindow } };
