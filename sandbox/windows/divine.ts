// With what the gallery opens the windows of sacred beasts and divine weapons.
import { UIType } from '../../src/ui/uiTypes.ts';
export const opened = { [UIType.beastStrengthening]: [{ type: 1, group: 7, selgroup: 1 }] };
