// The ladder, the trial tower and the weekly hunt.
import { Tianguan } from '../../src/net/modules/tianguan.ts';
import { Tianti } from '../../src/net/modules/tianti.ts';
import { Weektask } from '../../src/net/modules/weektask.ts';
import {
  acceptStep,
  answer,
  askTeams,
  found,
  invite,
  join,
  joinAny,
  leave,
  remove,
  start,
  tellHunt,
  tellOwnTeam,
} from '../beastHunt/hunt.ts';
import { answers, closing, entering } from '../game/answers.ts';
import { buyAttempt, match, tellLadder, tellLeaders } from '../ladder/ladder.ts';
import { closeSeason, seasonEnds } from '../ladder/season.ts';
import { enterStage, tellTower } from '../towers/towers.ts';

export const ladderAnswers = answers(Tianti, { ask: tellLadder, match, buyAttempt, askLeaders: tellLeaders });
export const seasonClosing = closing('ladder', seasonEnds, closeSeason);
export const trialTowerAnswers = answers(Tianguan, { enter: enterStage });
export const weeklyHuntAnswers = answers(Weektask, {
  accept: acceptStep,
  askTeams,
  join,
  joinAny,
  found,
  invite,
  remove,
  leave,
  start,
  answer,
});
/** Whoever has loaded the page anew is still in the team. */
export const huntTeamEntering = entering('once', tellOwnTeam);
export const contestsEntering = entering('features', (player) => {
  tellLadder(player);
  tellTower(player);
  tellHunt(player);
});
