import { itemRows, thing } from '../itemRow.ts';

export const rows = itemRows([
  thing(26, '寻宝钥匙', 'skeleton-key', 4, '开哪扇门都行，只要门后有宝。'),
  thing(72, '许愿灵羽', 'feather', 4, '吹一口气，它就朝宝藏的方向飘。'),
]);
