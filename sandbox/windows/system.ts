// Of what the gallery lists the filter's single things.
import { UIType } from '../../src/ui/uiTypes.ts';
export const opened = { [UIType.pickUpDetails]: [1] };
