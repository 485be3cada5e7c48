// The super gift is opened with its activity.
import { UIType } from '../../src/ui/uiTypes.ts';
export const opened = { [UIType.superGifts]: [null, 2411] };
