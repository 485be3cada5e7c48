// Helpers of nearly every window: attribute texts, icons of currencies, reward lists, effects; each subject has its file in common/.
import { uim } from '../globals.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import * as attributes from './common/attributes.ts';
import * as effects from './common/effects.ts';
import * as inGamePackage from './common/inGamePackage.ts';
import * as rewards from './common/rewards.ts';
import * as strips from './common/strips.ts';
import * as tunables from './common/tunables.ts';
import { fresh } from './fresh.ts';
import * as gathering from './rules/gathering.ts';
import * as hotkeys from './rules/hotkeys.ts';
import * as instanceButtons from './rules/instanceButtons.ts';
import { judge7, judge8, judge9 } from './rules/judging.ts';
import { getHatModel } from './rules/models.ts';

export const CommonUtils = fresh(() => ({
  ...attributes,
  ...effects,
  ...gathering,
  ...hotkeys,
  ...inGamePackage,
  ...instanceButtons,
  ...rewards,
  ...strips,
  ...tunables,
  judge7,
  judge8,
  judge9,
  getHatModel,

  /** Set while the book of combined skills is open: its cells lead nowhere. */
  isHejiSkillBook: false,
  /** Opens or closes the window that tells how to get an item. */
  quickGetItem(itemId: number): void {
    if (!CommonUtils.isHejiSkillBook) uim.showOrHide(UIType.itemSources, new UIData(undefined, itemId));
  },
}));
