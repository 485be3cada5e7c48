import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { IdentityPop } from './IdentityPop.ts';
import { SecondaryPop } from './SecondaryCode.ts';
import { ServicePop } from './ServicePop.ts';
import { NewShiquTipsDialog } from './SystemSet_sq.ts';
import { SystemSetPop } from './SystemSetPop.ts';

export const feature: Feature = {
  windows: {
    [UIType.bagLock]: SecondaryPop,
    [UIType.realName]: IdentityPop,
    [UIType.settings]: SystemSetPop,
    [UIType.pickUpDetails]: NewShiquTipsDialog,
    [UIType.customerService]: ServicePop,
    [UIType.identity]: IdentityPop,
  },
};
