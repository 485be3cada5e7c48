// The game's shared rules under one name; each subject has its file in rules/.

import * as conditions from './rules/conditions.ts';
import * as editions from './rules/editions.ts';
import * as gates from './rules/gates.ts';
import * as itemUse from './rules/itemUse.ts';
import { wearEquipHeroType } from './rules/judging.ts';
import * as links from './rules/links.ts';
import * as models from './rules/models.ts';
import * as payment from './rules/payment.ts';
import * as power from './rules/power.ts';
import * as roles from './rules/roles.ts';
import * as slots from './rules/slots.ts';
import * as tooltips from './rules/tooltips.ts';
import * as ways from './rules/ways.ts';
import * as windows from './rules/windows.ts';
import * as wording from './rules/wording.ts';

export const Logic = {
  ...conditions,
  ...editions,
  ...gates,
  ...itemUse,
  ...links,
  ...models,
  ...payment,
  ...power,
  ...roles,
  ...slots,
  ...tooltips,
  ...ways,
  ...windows,
  ...wording,
  wearEquipHeroType,
};
