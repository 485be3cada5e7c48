// Two families of ancient equipment: 伏羲 and 主宰. Only the player wears them.
import { record, varint } from '../fields.ts';
import { module } from '../module.ts';
import { wornChanges, wornPieces } from './items.ts';

export const Fuxi = module({
  id: 233,
  name: 'FuxiModel',
  requests: {},
  replies: {
    233001: record({ fightPower: varint, equipList: wornPieces }),
    233002: record({ fightPower: varint, equipChange: wornChanges }),
    233003: record({ equipList: wornPieces }),
    233004: record({ equipChange: wornChanges }),
  },
});
