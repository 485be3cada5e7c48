// Battles that begin by the clock.
import { CrossTalmor } from '../../src/net/modules/crossTalmor.ts';
import { Shenmo } from '../../src/net/modules/shenmo.ts';
import { Talmon } from '../../src/net/modules/talmon.ts';
import { askRanks, join, keepGodsWars } from '../battles/godsWar.ts';
import { claimStage, enterPalace, tellCastle, tellCross } from '../battles/siege.ts';
import '../battles/startingTown.ts';
import { answers, entering } from '../game/answers.ts';

export const godsWarAnswers = answers(Shenmo, { askRanking: askRanks, join });
export const siegeAnswers = answers(Talmon, { claim: claimStage, enterPalace });
export const crossSiegeAnswers = answers(CrossTalmor, { askCastle: tellCross, claim: claimStage });
export const clockBattlesEntering = entering('features', (player) => {
  keepGodsWars(player.game);
  tellCastle(player);
});
