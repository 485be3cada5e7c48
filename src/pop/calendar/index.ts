import type { Feature } from '../../features.ts';
import { BossChallengePop } from './BossChallengePop.ts';

export const feature: Feature = { windows: { 549: BossChallengePop } };
