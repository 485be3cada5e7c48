import { homes } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';
import { beastOf } from '../../world/beasts.ts';
import { ALONE } from '../box/bosses.ts';

/** Leaders whom one fights alone: each takes a token, more for the greater ones. */
export const rows: Rows<'duplicate'> = Object.fromEntries(
  ALONE.map((monsterId, i) => {
    const { look, level = 1 } = beastOf(monsterId) ?? {};
    const id = 43001 + i;
    return [
      id,
      {
        ...{
          id,
          mapId: homes[monsterId]?.id ?? 0,
          name: look?.name ?? '',
          duplicateType: 43,
          totalTime: 600,
          showCondition: '',
          condition: String(10000 + level),
        },
        ...{ monsterId, showRewards: 43001 + i, param: `93901#${1 + Math.floor(i / 2)}`, consume: '93902#1', showText: '' },
      },
    ];
  }),
);
