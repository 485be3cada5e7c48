import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ForgePop } from './ForgePop.ts';
import { NewCuilianPop } from './NewCuilianPop.ts';
import { NoticeInheritView } from './NoticeInheritView.ts';
import { QStarBuyGailvAlert } from './QStarBuyGailvAlert.ts';
import { QStarBuyNumAlert } from './QStarBuyNumAlert.ts';
import { ZhuHunPop } from './ZhuHunPop.ts';

export const feature: Feature = {
  windows: {
    [UIType.forge]: ForgePop,
    [UIType.casting]: ZhuHunPop,
    [UIType.tempering]: NewCuilianPop,
    [UIType.inheritance]: NoticeInheritView,
    [UIType.starMaterial]: QStarBuyNumAlert,
    [UIType.starChance]: QStarBuyGailvAlert,
  },
};
