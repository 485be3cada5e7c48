import type { Feature } from '../../features.ts';
import { IdentityPop } from './IdentityPop.ts';
import { SecondaryPop } from './SecondaryCode.ts';
import { ServicePop } from './ServicePop.ts';
import { NewShiquTipsDialog } from './SystemSet_sq.ts';
import { SystemSetPop } from './SystemSetPop.ts';

export const feature: Feature = {
  windows: { 516: SecondaryPop, 527: IdentityPop, 579: SystemSetPop, 605: NewShiquTipsDialog, 725: ServicePop, 1007: IdentityPop },
};
