// With what the gallery opens the activity window: a group.
import { UIType } from '../../src/ui/uiTypes.ts';
export const opened = { [UIType.activities]: [null, 1] };
