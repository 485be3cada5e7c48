import { homes } from '../../maps/halls.ts';
import { SEAL } from '../../roles/divineStars.ts';
import type { Rows } from '../../tables.ts';
import { SEAL_GUARD } from '../../world/beasts.ts';

/** The guard of the sealed star. */
export const rows: Rows<'duplicate'> = {
  [SEAL.trial]: {
    ...{
      id: SEAL.trial,
      mapId: homes[SEAL_GUARD]?.id ?? 0,
      name: '封印守卫',
      duplicateType: 45,
      totalTime: 600,
      monsterId: SEAL_GUARD,
      limitTimes: '0#2',
    },
    tips: '封印期间可挑战封印守卫，击败后掉落突破材料。',
  },
};
