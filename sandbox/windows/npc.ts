// Whom the gallery talks to in the windows of those who serve.
import { people } from '../npcs/people.ts';

const who = (name: string) => people.find((one) => one.little === name);

export const opened = { 782: [who('治疗')], 784: [who('传送')] };
