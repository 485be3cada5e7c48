import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.cartRobberies]: { value: '0#3' },
  [GlobalId.valleyExit]: { value: '1' },
  [GlobalId.ladderInstance]: { value: '17701' },
  [GlobalId.magicTowers]: { value: '1#10001&2#10090' },
  [GlobalId.trialTowerClears]: { value: '5' },
  [GlobalId.crystalRewards]: { value: '1#38509|3#38510' },
  [GlobalId.crystalCard]: { value: '1#38506|3#38506' },
  [GlobalId.crystalPairs]: { value: '1#38504|3#38504' },
  [GlobalId.crystalTriples]: { value: '1#38505|3#38505' },
  [GlobalId.crystalChanges]: { value: '2' },
  [GlobalId.crystalChangePrice]: { value: '2#20' },
  [GlobalId.leaderTasksPlain]: { value: '10120' },
};
