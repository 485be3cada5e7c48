import { itemRows, material } from '../itemRow.ts';

export const rows = itemRows([
  material(3000845, '魔塔密匙', 'skeleton-key', 4, '钥匙齿上刻着层数，数到最后一层时，它会自己转动。挑战通天魔塔时使用。'),
]);
