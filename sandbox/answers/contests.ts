// The ladder, the trial tower and the weekly hunt.
import { Tianguan } from '../../src/net/modules/tianguan.ts';
import { Tianti } from '../../src/net/modules/tianti.ts';
import { Weektask } from '../../src/net/modules/weektask.ts';
import { acceptStep, answer, found, invite, join, joinAny, leave, remove, start, tellHunt, tellTeams } from '../beastHunt/hunt.ts';
import { answers, daily, entering } from '../game/answers.ts';
import { buyAttempt, match, tellLadder, tellLeaders } from '../ladder/ladder.ts';
import { enterStage, tellTower } from '../towers/towers.ts';

export const ladderAnswers = answers(Tianti, { send1: tellLadder, send3: match, send5: buyAttempt, send7: tellLeaders });
export const trialTowerAnswers = answers(Tianguan, { send2: enterStage });
export const weeklyHuntAnswers = answers(Weektask, {
  send1: acceptStep,
  send3: tellTeams,
  send5: join,
  send7: joinAny,
  send8: found,
  send9: invite,
  send10: remove,
  send11: leave,
  send13: start,
  send19: answer,
});
export const contestsDaily = daily((player) => {
  tellLadder(player);
  tellTower(player);
});
export const contestsEntering = entering('features', (player) => {
  tellLadder(player);
  tellTower(player);
  tellHunt(player);
});
