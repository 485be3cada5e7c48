import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { FuliPop } from './FuliPop.ts';
import { GMChangeCareer } from './GMChangeCareer.ts';
import { InviteCodePop } from './InviteCodePop.ts';

export const feature: Feature = {
  windows: { [UIType.invitationCode]: InviteCodePop, [UIType.welfare]: FuliPop, [UIType.careerChange]: GMChangeCareer },
};
