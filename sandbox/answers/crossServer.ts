// What several servers share: their boss, and their battles.

import { CanyonHegemony } from '../../src/net/modules/canyonHegemony.ts';
import { Gamepvp } from '../../src/net/modules/gamepvp.ts';
import { Goldboss } from '../../src/net/modules/goldboss.ts';
import { PvpTalmor } from '../../src/net/modules/pvpTalmor.ts';
import { Stronghold } from '../../src/net/modules/stronghold.ts';
import { Worldrank } from '../../src/net/modules/worldrank.ts';
import { buySeal, tellSeals } from '../crossServer/altar.ts';
import { cancel, choose, match } from '../crossServer/battles.ts';
import { closeMap, lookAtMap } from '../crossServer/canyon.ts';
import { Battle } from '../crossServer/plays.ts';
import { buyFight, closeContest, tellBattles } from '../crossServer/records.ts';
import { buyAttempt, closeDay, strike, tellBoss, tellRanking } from '../crossServer/worldBoss.ts';
import { answers, closing, daily, entering } from '../game/answers.ts';
import { nextAt, weekEnds } from '../game/days.ts';

export const worldBossAnswers = answers(Worldrank, { askRanking: tellRanking, strike, ask: tellBoss, buyStrike: buyAttempt });
export const worldBossClosing = closing('worldBoss', nextAt, closeDay);
/** Also for pages that are open. */
export const worldBossDaily = daily((player) => {
  tellBoss(player);
  tellRanking(player, 1);
});
export const matchAnswers = answers(Gamepvp, {
  match: (player, play) => match(player, play),
  cancel,
  chooseBlessing: choose,
  matchContest: (player) => match(player, Battle.contest, true),
});
export const contestClosing = closing('contest', weekEnds, closeContest);
export const guildWarAnswers = answers(PvpTalmor, { match: (player) => match(player, Battle.guilds) });
export const canyonAnswers = answers(CanyonHegemony, { openMap: lookAtMap, closeMap });
export const strongholdAnswers = answers(Stronghold, { buyFight });
export const altarAnswers = answers(Goldboss, { buyChallenge: buySeal });
export const battlesEntering = entering('features', (player) => {
  tellBattles(player);
  tellSeals(player);
});
