// With what the gallery opens the result of a treasure hunt.
import { UIType } from '../../src/ui/uiTypes.ts';

const rewards = [2010401, 3041, 3045, 3031, 3008, 3042, 3032, 3044, 93401, 410].map((itemId, i) => ({ itemId, itemCount: (i % 4) + 1 }));
export const opened = { [UIType.huntResult]: [{ rewards, convRewards: [] }, 2104, 10] };
