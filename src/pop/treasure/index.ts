import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { NpcTreasurePanel } from './NpcTreasurePanel.ts';
import { TreasurePop } from './TreasurePop.ts';

export const feature: Feature = { windows: { [UIType.temperedBody]: NpcTreasurePanel, [UIType.treasureHunt]: TreasurePop } };
