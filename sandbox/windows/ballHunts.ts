// With what the gallery opens the windows of the hunts.
import { UIType } from '../../src/ui/uiTypes.ts';

const rewards = [3041, 3042, 3044, 3031, 3045, 1].map((itemId, i) => ({ itemId, count: i + 1 }));
export const opened = { [UIType.ballHuntPreview]: [2423, 1], [UIType.dragonBallRewards]: [168], [UIType.ballHuntResult]: [{ rewards }] };
