// Whom the gallery talks to in the windows of those who serve.
import { UIType } from '../../src/ui/uiTypes.ts';
import { people } from '../npcs/people.ts';

const who = (name: string) => people.find((one) => one.little === name);

export const opened = { [UIType.npcFunction]: [who('治疗')], [UIType.npcDeliver]: [who('传送')] };
