// The ladder.
import { Tianti } from '../../src/net/modules/tianti.ts';
import { answers, entering } from '../game/answers.ts';
import { buyAttempt, match, tellLadder, tellLeaders } from '../ladder/ladder.ts';

export const ladderAnswers = answers(Tianti, { send1: tellLadder, send3: match, send5: buyAttempt, send7: tellLeaders });
export const contestsEntering = entering('features', tellLadder);
