import type { Feature } from '../features.ts';
import { RulesPop } from './RulesPop.ts';

export const feature: Feature = { windows: { 749: RulesPop } };
