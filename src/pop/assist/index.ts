import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Assist, AssistTip } from './Assist.ts';
import { AssistRewardDialog } from './AssistRewardDialog.ts';

export const feature: Feature = {
  windows: { [UIType.calls]: Assist, [UIType.callForHelp]: AssistTip, [UIType.assistRewards]: AssistRewardDialog },
};
