// The game's shared rules under one name; each subject has its file in rules/.
import * as conditions from './rules/conditions.ts';
import * as editions from './rules/editions.ts';
import * as gates from './rules/gates.ts';
import * as links from './rules/links.ts';
import * as payment from './rules/payment.ts';
import * as windows from './rules/windows.ts';
import * as wording from './rules/wording.ts';
export const Logic = { ...conditions, ...editions, ...gates, ...links, ...payment, ...windows, ...wording };
