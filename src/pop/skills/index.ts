import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { SkillPop } from './SkillPop.ts';

export const feature: Feature = { windows: { [UIType.skills]: SkillPop } };
