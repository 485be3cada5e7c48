import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { NewTianfuPop } from './NewTianfuPop.ts';

export const feature: Feature = { windows: { [UIType.talentTree]: NewTianfuPop } };
