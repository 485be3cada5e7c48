// The group whose amplification the gallery looks at.
import { UIType } from '../../src/ui/uiTypes.ts';
export const opened = { [UIType.thunderAmplifying]: [{ group: 1, herotype: 1 }] };
