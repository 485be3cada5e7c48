import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { KFPaimaiPop } from './KFPaimaiPop.ts';
import { JishouPop, PaimaiPop } from './Paimai.ts';
import { PaimaiJingPaiAlert } from './PaimaiJingPaiAlert.ts';
import { PaimaiPutOnAlert2 } from './PaimaiPutOnAlert2.ts';
import { PaimaiXiajiaAlert } from './PaimaiXiajiaAlert.ts';

export const feature: Feature = {
  windows: {
    [UIType.auction]: PaimaiPop,
    [UIType.consignment]: JishouPop,
    [UIType.bid]: PaimaiJingPaiAlert,
    [UIType.sharedAuction]: KFPaimaiPop,
    [UIType.putOnSale]: PaimaiPutOnAlert2,
    [UIType.takeOffSale]: PaimaiXiajiaAlert,
  },
};
