// The war spirit that the gallery looks at: the player's first.
import { UIType } from '../../src/ui/uiTypes.ts';
export const opened = { [UIType.bannerTalents]: [[1, 1]], [UIType.bannerDetails]: [[1, 1]] };
