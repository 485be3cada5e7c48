import type { Feature } from '../../features.ts';
import { ReinLianZhiAlert } from './ReinLianZhiAlert.ts';
import { ReinPop } from './ReinPop.ts';

export const feature: Feature = { windows: { 507: ReinPop, 667: ReinLianZhiAlert } };
