// With what the gallery opens the forge's dialogs: a star whose material has run out.
import { UIType } from '../../src/ui/uiTypes.ts';
import { sampleTables } from '../tables.ts';

const cfg = sampleTables().upStar[1]?.[12];

export const opened = {
  [UIType.starMaterial]: [{ equip: {}, cfg: { ...cfg, cost: '92001#400' }, type: 1, heroType: 1 }],
  [UIType.starChance]: [cfg],
};
