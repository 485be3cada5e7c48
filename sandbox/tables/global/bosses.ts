import { GlobalId } from '../../../src/tables/names/global.ts';
import { guardedHall } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.hallBosses]: { value: `${guardedHall.id}&${guardedHall.haunts[0]?.monsterId}` },
  [GlobalId.escortFinishDay]: { value: '7' },
  [GlobalId.escortFinishPrice]: { value: '2#50' },
  [GlobalId.overlordNames]: { value: '1#荒原霸主&2#战场霸主' },
  [GlobalId.overlordConditions]: { value: '1#10001&2#10040' },
  [GlobalId.personalBossAtOnce]: { value: '10040' },
  [GlobalId.leaderMapsFirst]: { value: '2' },
  [GlobalId.frostLandBearers]: { value: '9301#82' },
};
