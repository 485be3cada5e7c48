// With what the gallery opens the windows of the hub: an escort that arrived.
import { UIType } from '../../src/ui/uiTypes.ts';
export const opened = { [UIType.escortResult]: [{ result: 1, isDouble: 1, type: 2, emsId: 3 }] };
