import type { Feature } from '../../features.ts';
import { ForgePop } from './ForgePop.ts';
import { QStarBuyGailvAlert } from './QStarBuyGailvAlert.ts';
import { QStarBuyNumAlert } from './QStarBuyNumAlert.ts';

export const feature: Feature = { windows: { 513: ForgePop, 710: QStarBuyNumAlert, 715: QStarBuyGailvAlert } };
