import type { Feature } from '../../features.ts';
import {
  FightNestResultPop,
  FightTianTiResultPop,
  FightUnionAssistResultPop,
  FightUnionLzResultPop,
  FightXianDaoResultPop,
} from './results.ts';

export const feature: Feature = {
  windows: {
    772: FightTianTiResultPop,
    788: FightXianDaoResultPop,
    790: FightNestResultPop,
    810: FightUnionLzResultPop,
    839: FightUnionAssistResultPop,
  },
};
