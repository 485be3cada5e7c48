// The battles of the guilds: rewards for points.
import { Fairyisland } from '../../src/net/modules/fairyisland.ts';
import { Wnfc } from '../../src/net/modules/wnfc.ts';
import { claimStage } from '../battles/guildFight.ts';
import { claimStep } from '../battles/race.ts';
import '../battles/territory.ts';
import { answers } from '../game/answers.ts';

export const guildFightAnswers = answers(Wnfc, { claim: claimStage });
export const raceAnswers = answers(Fairyisland, { claim: claimStep });
