import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { NpcStore, StoreCailiaoPop, StorePop, StoreReinPop, UnionStore } from './windows.ts';

export const feature: Feature = {
  windows: {
    [UIType.guildStore]: UnionStore,
    [UIType.store]: StorePop,
    [UIType.materialStore]: StoreCailiaoPop,
    [UIType.rebirthStore]: StoreReinPop,
    [UIType.npcStore]: NpcStore,
  },
};
