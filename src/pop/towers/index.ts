import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { GmTreasureDialog, GmTreasurePop } from './GmTreasurePop.ts';
import { TianGuanPop } from './TianGuanPop.ts';

export const feature: Feature = {
  windows: { [UIType.magicTowerPrizes]: GmTreasureDialog, [UIType.trialTower]: TianGuanPop, [UIType.magicTower]: GmTreasurePop },
};
