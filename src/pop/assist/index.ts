import type { Feature } from '../../features.ts';
import { Assist, AssistTip } from './Assist.ts';

export const feature: Feature = { windows: { 524: Assist, 834: AssistTip } };
