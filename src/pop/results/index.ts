import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import {
  FightNestResultPop,
  FightTianTiResultPop,
  FightUnionAssistResultPop,
  FightUnionLzResultPop,
  FightXianDaoResultPop,
} from './results.ts';

export const feature: Feature = {
  windows: {
    [UIType.ladderResult]: FightTianTiResultPop,
    [UIType.raceResult]: FightXianDaoResultPop,
    [UIType.lairResult]: FightNestResultPop,
    [UIType.territoryResult]: FightUnionLzResultPop,
    [UIType.assistResult]: FightUnionAssistResultPop,
  },
};
