// What several servers share: their boss.
import { Worldrank } from '../../src/net/modules/worldrank.ts';
import { buyAttempt, strike, tellBoss, tellRanking } from '../crossServer/worldBoss.ts';
import { answers } from '../game/answers.ts';

export const worldBossAnswers = answers(Worldrank, { send1: tellRanking, send6: strike, send7: tellBoss, send8: buyAttempt });
