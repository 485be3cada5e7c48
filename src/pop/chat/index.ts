import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ChatMaxCtrl } from './ChatMaxCtrl.ts';
import { ChatMinCtrl } from './ChatMinCtrl.ts';
import { ChatPagePanel } from './ChatPagePanel.ts';
import { H5ChatmaxCtrl } from './H5ChatmaxCtrl.ts';
import { PlayerMenu } from './PlayerMenu.ts';

export const feature: Feature = {
  windows: {
    [UIType.chat]: ChatMaxCtrl,
    [UIType.chatLines]: ChatMinCtrl,
    [UIType.touchChat]: H5ChatmaxCtrl,
    [UIType.chatPages]: ChatPagePanel,
    [UIType.playerMenu]: PlayerMenu,
  },
};
