import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { NpcStore, StoreCailiaoPop, StorePop, StoreReinPop, UnionStore } from './windows.ts';

export const feature: Feature = {
  windows: {
    514: UnionStore,
    520: StorePop,
    [UIType.materialStore]: StoreCailiaoPop,
    [UIType.rebirthStore]: StoreReinPop,
    779: NpcStore,
  },
};
