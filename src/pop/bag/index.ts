import { takeOff } from '../../controls/wearing.ts';
import type { Feature } from '../../features.ts';
import { BAG_ACTIONS } from './actions.ts';
import { BagItemHandldeDialog } from './BagItemHandldeDialog.ts';
import { BagPop } from './BagPop.ts';

const TAKE_OFF = [{ label: '卸 下', fits: () => true, run: takeOff }];

export const feature: Feature = {
  windows: { 541: BagPop, 683: BagItemHandldeDialog },
  tipActions: { 2: BAG_ACTIONS, 8: TAKE_OFF, 9: TAKE_OFF },
};
