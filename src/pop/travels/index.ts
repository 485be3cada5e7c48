import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityJiuzhouAdventure } from './ActivityJiuzhouAdventure.ts';

export const feature: Feature = { windows: { [UIType.adventure]: ActivityJiuzhouAdventure } };
