import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import {
  FightNestResultPop,
  FightResultPop,
  FightResultShiLianPop,
  FightTianTiResultPop,
  FightUnionAssistResultPop,
  FightUnionLzResultPop,
  FightXianDaoResultPop,
} from './results.ts';

export const feature: Feature = {
  windows: {
    [UIType.ladderResult]: FightTianTiResultPop,
    [UIType.fightResult]: FightResultPop,
    [UIType.trialResult]: FightResultShiLianPop,
    [UIType.raceResult]: FightXianDaoResultPop,
    [UIType.lairResult]: FightNestResultPop,
    [UIType.territoryResult]: FightUnionLzResultPop,
    [UIType.assistResult]: FightUnionAssistResultPop,
  },
};
