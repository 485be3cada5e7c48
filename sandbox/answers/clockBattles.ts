// Battles that begin by the clock.
import { Shenmo } from '../../src/net/modules/shenmo.ts';
import { askRanks, keepGodsWars } from '../battles/godsWar.ts';
import '../battles/startingTown.ts';
import { answers, entering } from '../game/answers.ts';

export const godsWarAnswers = answers(Shenmo, { send2: askRanks });
export const clockBattlesEntering = entering('features', ({ game }) => keepGodsWars(game));
