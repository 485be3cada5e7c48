import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ChatMaxCtrl } from './ChatMaxCtrl.ts';
import { ChatMinCtrl } from './ChatMinCtrl.ts';
import { ChatPagePanel } from './ChatPagePanel.ts';
import { H5ChatmaxCtrl } from './H5ChatmaxCtrl.ts';
import { PlayerMenu } from './PlayerMenu.ts';

export const feature: Feature = {
  windows: { 204: ChatMaxCtrl, 212: ChatMinCtrl, 302: H5ChatmaxCtrl, 669: ChatPagePanel, [UIType.playerMenu]: PlayerMenu },
};
