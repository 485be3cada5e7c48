import { UIType } from '../../src/ui/uiTypes.ts';

const data = { type: 1, part: 1 };
export const opened = { [UIType.swordUpgrade]: [data], [UIType.swordAwakening]: [data] };
