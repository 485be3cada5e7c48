// Mining.
import { gd, uim } from '../globals.ts';
import { Mining } from '../net/modules/mining.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { control } from './control.ts';

export const miningControl = control(Mining, {
  207002: (mine) => gd.mining.setMiningInfo(mine),
  207005: (bought) => gd.mining.setBuyInfo(bought),
  207007: (rewards) => void uim.show(UIType.rewards, new UIData(rewards, [2])),
});
