// The ladder and the trial tower.
import { Tianguan } from '../../src/net/modules/tianguan.ts';
import { Tianti } from '../../src/net/modules/tianti.ts';
import { answers, entering } from '../game/answers.ts';
import { buyAttempt, match, tellLadder, tellLeaders } from '../ladder/ladder.ts';
import { enterStage, tellTower } from '../towers/towers.ts';

export const ladderAnswers = answers(Tianti, { send1: tellLadder, send3: match, send5: buyAttempt, send7: tellLeaders });
export const trialTowerAnswers = answers(Tianguan, { send2: enterStage });
export const contestsEntering = entering('features', (player) => {
  tellLadder(player);
  tellTower(player);
});
